import type { Store } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { RootState } from '@/store/rootReducer';

import type { Ledger } from '../../service/ledger';
import type { withLocalService } from '../service';

export const FAULTS = ['twice', 'slow', 'lost', 400, 404, 412, 500, 'offline'] as const;

export type Fault = (typeof FAULTS)[number];
export type Remote = ReturnType<typeof withLocalService>;

/** Something that a leader books, and how it is done on its screen. */
export type Row = {
  /** The write that books it, and that the faults strike. */
  path: string;
  /** Opens the screen and fills it in, up to the last press. */
  open: (remote: Remote) => Promise<Store<RootState>>;
  /** The last press. It does nothing where the screen no longer offers it. */
  send: () => void;
  /** The press leads through the payment page. */
  isPaidOnline?: boolean;
  bookings: (ledger: Ledger) => number;
  showsSuccess: () => boolean;
  /** For a failure that is told on the screen, not in a toast, an alert or the snackbar. */
  failureText?: RegExp;
  /** Whether what was typed or chosen is still there. */
  keepsInput?: () => boolean;
  /** What a failure makes the leader do before the next press. */
  recover?: () => Promise<void> | void;
};

export const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

/** Presses the topmost control of that name, if there is one. */
export function tap(name: string | RegExp) {
  const control = screen.queryAllByRole(/button|radio/, { name }).at(-1);
  if (control) fireEvent.press(control);
}

/** A reply may start the next load only once it has been drawn. */
export async function rest(remote: Remote) {
  for (let load = 0; load < 3; load += 1) await act(remote.quiet);
}
