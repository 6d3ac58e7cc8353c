/*
 * Names the help screens and builds the stacks that the flow resets to. A reset replaces the whole
 * history with one that begins at home, so going back from a ticket leads through the tickets and
 * the root list.
 */
import type { Id } from '@/api/reply';
import { NavigationService } from '@/routes/NavigationService';

/** The screens on which a walk through the tree takes place. */
export const HELP_SCREENS = ['SupportTree', 'SupportItem'] as const;

const HOME = { name: 'Bottoms' } as const;
const ROOT_LIST = { name: 'SupportTree' } as const;

export const resetToHome = () => NavigationService.reset({ routes: [HOME] });

export const resetToRootList = () => NavigationService.reset({ routes: [HOME, ROOT_LIST] });

export const resetToTicket = (ticketId: Id) =>
  NavigationService.reset({
    routes: [
      HOME,
      ROOT_LIST,
      { name: 'SupportTickets' },
      { name: 'SupportTicket', params: { ticketId } },
    ],
  });
