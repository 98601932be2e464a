import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { FLUSH, PERSIST, persistReducer, persistStore, REHYDRATE } from 'redux-persist';

import { accountMiddleware } from './accountMiddleware';
import { followTabs, persistConfig } from './persistence';
import { rootReducer, type RootState } from './rootReducer';

export const store = configureStore({
  // The types of `persistReducer` lose the state's own.
  reducer: persistReducer(persistConfig, rootReducer) as unknown as typeof rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({
      immutableCheck: { warnAfter: 500 },
      serializableCheck: { ignoredActions: [FLUSH, PERSIST, REHYDRATE], warnAfter: 500 },
    }).prepend(accountMiddleware),
});

/** Restoring starts at once; the first screen waits for it. */
export const persistor = persistStore(store, null, () => followTabs(store, () => persistor.flush()));

export type { RootState };
export type AppDispatch = typeof store.dispatch;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
