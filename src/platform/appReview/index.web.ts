import type { AppReview } from './types';

export const appReview: AppReview = {
  isAvailable: async () => false,
  request: () => Promise.reject(new Error('A browser has no app store to review in.')),
};
