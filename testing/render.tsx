import type { Action } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';

import type { EffectGroup } from '@/effects/handlers';

import { startStore } from './store';

/**
 * A failed expectation prints its element: with all that hangs on it, that takes seconds, so that a
 * wait of a few tries could run out of time. Its type will do.
 */
function printElementsBriefly() {
  Object.getPrototypeOf(screen.UNSAFE_root).toJSON = function (this: typeof screen.UNSAFE_root) {
    return `<${this.type}>`;
  };
}

type Setting = { after?: Action[]; effects?: EffectGroup[] };

/** Draws an element over the real store, `after` the given actions. */
export async function renderWithStore(
  element: ReactElement,
  { after = [], effects = [] }: Setting = {},
) {
  const { store } = await startStore(...effects);
  after.forEach((action) => store.dispatch(action));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  render(element, { wrapper });
  printElementsBriefly();
  return store;
}
