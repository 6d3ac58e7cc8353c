import type { FamilyRoutes } from '@/routes/familyRoutes';

export const vacationRoutes: FamilyRoutes = {
  Vacation: async () => (await import('./Overview/Vacation')).Vacation,
  VacationCalendar: async () => (await import('./Calendar/VacationCalendar')).VacationCalendar,
  VacationOrdersList: async () =>
    (await import('./VacationOrdersList/VacationOrdersList')).VacationOrdersList,
  VacationTnC: async () => (await import('./VacationTnC')).VacationTnC,
};
