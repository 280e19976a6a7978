// The public entry for routers. The application's own take each member from its own file.
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { hideTabItems, resetStack, tabBarHideFor, topToBottomTransition } from './navigationUtils'
import Scene from './Scene'
import Tabs from './Tabs'

const utils = { getCurrentRoute, tabBarHideFor, hideTabItems, resetStack, topToBottomTransition }

export const NavigationKit = { Tabs, utils, Scene }
