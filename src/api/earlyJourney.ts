import { get, post } from './client';
import type { EarlyJourneyQuestion } from './records/questions';

export const getEarlyJourneyQuestionaire = () =>
  get<EarlyJourneyQuestion[]>('/leader/early-journey-questions');

export const answerEarlyJourneyQuestionaire = (answer: { key: string; value: string | boolean }) =>
  post('/leader/early-journey-questions/answer', { body: answer, touches: [] });

export const earlyJourneyUpdateShopName = (body: { shopName: string }) =>
  post<{ success?: boolean }>('/leader/early-journey-update-shop-name', { body, touches: [] });
