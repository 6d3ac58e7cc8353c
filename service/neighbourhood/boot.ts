import { defineBook } from '../ledger';

/** Fields that are laid over everyone's boot parameters. */
export const bootOverrides = defineBook<Record<string, unknown>>('bootOverrides', () => ({}));
