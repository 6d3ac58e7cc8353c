import type { FamilyRoutes } from '@/routes/familyRoutes';

export const contestRoutes: FamilyRoutes = {
  PlContest: async () => (await import('./lists/PlContest')).PlContest,
  PastContest: async () => (await import('./lists/PastContest')).PastContest,
  ContestOverview: async () => (await import('./overview/ContestOverview')).ContestOverview,
  MyCustomers: async () => (await import('./customers/MyCustomers')).MyCustomers,
  OrderedList: async () => (await import('./customers/OrderedList')).OrderedList,
};
