/*
 * Maps each support route to a loader that imports its screen's module when called, so that no
 * screen is loaded along with this table.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const supportRoutes: FamilyRoutes = {
  SupportTree: async () => (await import('./SupportList/SupportTree')).SupportTree,
  SupportItem: async () => (await import('./SupportItem/SupportItem')).SupportItem,
  SupportTickets: async () => (await import('./SupportTickets/SupportTickets')).SupportTickets,
  SupportTicket: async () => (await import('./SupportTicket/SupportTicket')).SupportTicket,
};
