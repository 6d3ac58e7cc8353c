import { defineBook } from '../ledger';

/** Any text switches an experiment on, "false" too; the empty text switches it off. */
export const remoteSettings = defineBook<Record<string, string>>('remoteSettings', () => ({
  ab_self_order: 'true',
}));
