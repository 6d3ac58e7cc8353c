/*
 * Forwards lines, user id and attributes to one Crashlytics instance. The setters' results are
 * dropped, since CrashLog promises only that they end.
 */
import { getCrashlytics, log, setAttributes, setUserId } from '@react-native-firebase/crashlytics';

import type { CrashLog } from './types';

const crashlytics = getCrashlytics();

export const crashLog: CrashLog = {
  log: (line) => log(crashlytics, line),
  setUserId: async (id) => void (await setUserId(crashlytics, id)),
  setAttributes: async (attributes) => void (await setAttributes(crashlytics, attributes)),
};
