// The public entry for routers. The application's own take each member from its own file.
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { hideTabItems, resetStack, tabBarHideFor, topToBottomTransition } from './screen/navigationUtils'
import Scene from './screen/Scene'
import Tabs from './screen/Tabs'

const utils = { getCurrentRoute, tabBarHideFor, hideTabItems, resetStack, topToBottomTransition }

export const NavigationKit = { Tabs, utils, Scene }
