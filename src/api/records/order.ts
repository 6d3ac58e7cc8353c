import type { OpenRecord } from '../reply';

export type Order = OpenRecord;

export type OrderPage = { orders?: Order[]; count?: number };

export type ReturnRequest = OpenRecord;

export type ReturnRequestPage = { data?: ReturnRequest[]; count?: number };
