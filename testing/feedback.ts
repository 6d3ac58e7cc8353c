/*
 * Catches what the app tells the user, so that a test can read or answer it. Before each test,
 * alerts and both kinds of toast are replaced by recorders, and the list of texts starts empty.
 * The alert helpers look at the latest call alone, so an earlier alert is out of reach once
 * another has opened.
 */
import { act } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { forgetAlerts } from '@/platform/alert';
import { appToastHost } from '@/platform/toast/hosts';
import { systemToast } from '@/platform/toast/system';

let shownToasts: string[] = [];

beforeEach(() => {
  shownToasts = [];
  forgetAlerts();
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.spyOn(systemToast, 'show').mockImplementation((text) => void shownToasts.push(text));
  jest.spyOn(appToastHost, 'send').mockImplementation(({ text1 }) => void shownToasts.push(text1));
});

/** The texts of this test's toasts, the system's and the app's own. */
export const toasts = () => shownToasts;

const lastCall = () => jest.mocked(Alert.alert).mock.lastCall;

export function lastAlert() {
  const call = lastCall();
  if (!call) return undefined;
  const [title, message, buttons = [], options] = call;
  const { cancelable } = options ?? {};
  return { title, message, buttons: buttons.map(({ text }) => text), cancelable };
}

export async function pressInAlert(text: string) {
  const button = lastCall()?.[2]?.find((one) => one.text === text);
  if (!button) throw new Error(`No alert has a button "${text}".`);
  // What the handler returns is dropped, not awaited, so a long job may still be running
  // afterwards.
  await act(async () => void button.onPress?.());
}
