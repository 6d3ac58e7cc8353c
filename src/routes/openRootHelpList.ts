import { NavigationService } from './NavigationService';

/** Returns to the open one, if there is one: `navigate` would stop at a deeper list. */
export function openRootHelpList() {
  if (!NavigationService.returnTo((name, { id }) => name === 'SupportTree' && !id)) {
    NavigationService.push('SupportTree');
  }
}
