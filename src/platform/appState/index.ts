import { AppState } from 'react-native';

import type { AppStateName, AppStateService } from './types';

const named = (state: string): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

// No twin: in the browser, AppState follows the page's visibility.
export const appState: AppStateService = {
  current: () => named(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(named(state)));
    return () => subscription?.remove();
  },
};
