import { configureStore, type Reducer, type Store, Tuple } from '@reduxjs/toolkit'
import { setAutoFreeze } from 'immer'
import { navigationMiddleware } from '@/navigation/navigationMiddleware'
import type { Router } from '@/navigation/types'
import { encryptedStorage } from '@/platform/encryptedStorage'
import type { AppDispatch, AppMiddleware } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { createMiddlewares } from './middleware/createMiddlewares'
import { createPersistor, type Migrations } from './persistence'
import { onReducerEdit } from './reducerEdits'
import { createRootReducer } from './rootReducer'

type AppStore = Omit<Store<RootState>, 'dispatch'> & { dispatch: AppDispatch }

// A parked confirmation holds the parameters of a route, which may be elements and other things that must not freeze.
setAutoFreeze(false)

/** A change to the shape of `profiles` or `system` adds its step here, under the next version. */
const ownMigrations: Migrations = {}

/** The store with the whole chain, without persistence. `last` stands between the chain and the reducers. */
export function createStore(reducer: Reducer<RootState>, ...last: AppMiddleware[]): AppStore {
  const middleware = () => new Tuple(...createMiddlewares(), navigationMiddleware, ...last)
  // The types of the stages can't say that a request makes `dispatch` return a promise.
  return configureStore({ reducer, middleware, devTools: __DEV__ }) as AppStore
}

type Options = { component: { router: Router }; migrations?: Migrations }

export function storeFactory({ component, migrations = ownMigrations }: Options) {
  const store = createStore(createRootReducer(component))
  if (__DEV__) onReducerEdit.add(() => store.replaceReducer(createRootReducer(component)))
  return { store, persistor: createPersistor(store, encryptedStorage, migrations) }
}
