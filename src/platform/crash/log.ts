/*
 * Keeps lines, user id and attributes in the shared record that the reporter copies into its
 * reports.
 */
import { keepLast, log } from './steps';
import type { CrashLog } from './types';

export const crashLog: CrashLog = {
  log: (line) => keepLast(log.lines, line),
  async setUserId(id) {
    log.userId = id;
  },
  async setAttributes(attributes) {
    log.attributes = attributes;
  },
};
