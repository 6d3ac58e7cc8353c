import { configureStore, type Middleware } from '@reduxjs/toolkit';
import persistReducer from 'redux-persist/lib/persistReducer';
import persistStore from 'redux-persist/lib/persistStore';
import createSagaMiddleware, { type Saga } from 'redux-saga';

import { forgetAlerts } from '@/platform/alert';

import { tellChanged } from './changes';
import { forgetLeader } from './leaderMemory';
import { persistence } from './persistence';
import { reduceRoot } from './rootReducer';
import { refetchOrderDetails } from './slices/misc';
import { holdStore } from './store';
import { leaderChanged, resetRedux } from './storeActions';

/** Some actions also concern what lies outside the store: lists load again, a former leader's data goes. */
const passOn: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (refetchOrderDetails.match(action)) tellChanged('orders');
  if (leaderChanged.match(action)) forgetLeader();
  if (resetRedux.match(action)) forgetAlerts();
  return result;
};

/** Makes the store, starts its effects, then restores the session. It becomes the one `store`. */
export function createAppStore(rootEffect: Saga) {
  const effectRunner = createSagaMiddleware();

  // A phone switched off right after a sign-out must not wake up signed in.
  const flushAfterReset: Middleware = () => (next) => (action) => {
    const result = next(action);
    if (resetRedux.match(action)) void persistor.flush();
    return result;
  };

  const store = configureStore({
    reducer: persistReducer(persistence, reduceRoot),
    middleware: (defaults) =>
      defaults({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(
        effectRunner,
        flushAfterReset,
        passOn,
      ),
    devTools: __DEV__,
  });
  holdStore(store);
  const effects = effectRunner.run(rootEffect);
  const persistor = persistStore(store);

  return { store, persistor, effects, runEffect: effectRunner.run };
}
