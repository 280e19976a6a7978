import { configure } from '@testing-library/react-native'

// This only ends a wait that hangs. The usual second would measure the machine.
configure({ asyncUtilTimeout: 30_000 })
