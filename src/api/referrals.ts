import { get } from './client';
import type { OpenRecord } from './reply';

export type ReferMessage = { primary?: { normal?: string; bold?: string }; secondary?: string };

export const leaderReferMessage = () => get<ReferMessage>('/leader/refer-message');

export const getReferedCustomers = () => get<OpenRecord>('/leader/get-pl-referred-customers');

export const getReferredCustomersV2 = () => get<OpenRecord>('/leader/get-pl-referred-customers-v2');
