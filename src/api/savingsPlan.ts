import { get, post } from './client';
import type { PcfpSummary } from './records/wallet';
import type { OpenRecord, Page } from './reply';
import type { Withdrawal } from './wallet';

export const getPCFPSummary = () => get<PcfpSummary>('/leader/pcfp/summary');

export const getPCFPLandingInfo = () => get<OpenRecord>('/leader/pcfp/landing-info');

export const getPCFPPassbook = ({ limit = 100, offset = 0 }: Page = {}) =>
  get<OpenRecord[]>('/leader/pcfp/get-all-transactions', { limit, offset });

/** After a lost answer, the fund shows what became of it, as with `withdrawMoney`. */
export const withdrawPFFPMoney = (withdrawal: Withdrawal) =>
  post<OpenRecord>('/leader/pcfp/withdraw', { body: withdrawal, touches: ['wallet'] });
