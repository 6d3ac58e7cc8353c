/*
 * Shows one list of the support tree, or the root list when the route has no id. `useHelpList`
 * brings the node and the tickets together; the node sets the header and feeds `HelpStep`, and the
 * newest ticket is shown on the root only. The ticket payload in the store lasts as long as the
 * root screen does.
 */
import { useEffect, useState } from 'react';

import { useIsInView } from '@/behaviour/useIsInView';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { useDispatch } from '@/store/hooks';
import { resetSupportTicketPayload, ROOT_SUPPORT_LIST } from '@/store/slices/support';

import { HelpStep } from '../flow/HelpStep';
import { useHeaderTitle } from '../useHeaderTitle';
import { loadHelpList } from './helpList';
import { RecentTickets } from './RecentTickets';
import { SupportList } from './SupportList';

/** Loads once the screen is first in view, and again at every return. */
function useHelpList(id: string) {
  const isInView = useIsInView();
  const [wasInView, setWasInView] = useState(isInView);
  // This turns true once and doesn't go back, so a screen that is left again keeps its load
  // enabled.
  if (isInView && !wasInView) setWasInView(true);

  const list = useLoad(async () => ({ data: await loadHelpList(id) }), [id], {
    enabled: wasInView,
    follows: ['tickets'],
  });
  // A load that is still under way is left to finish, as a reload on top of it would ask twice.
  useOnReturn(() => list.isLoading || list.reload());
  return list;
}

export function SupportTree() {
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const { id } = useRouteParams<'SupportTree'>();
  const isRoot = !id;
  const list = useHelpList(id || ROOT_SUPPORT_LIST);
  const shown = list.data?.node;

  // An exit passes undefined, just as a list that hasn't come yet does, so its title isn't used.
  useHeaderTitle(shown && shown.item_type !== 'EXIT' ? (shown.title ?? '') : undefined);
  useBackKey(() => {
    goBack();
    return true;
  });
  useEffect(() => {
    // Only a cleanup is returned: the payload is reset when the root goes, not when it opens.
    // Closing a deeper list leaves the payload alone, so going back one step doesn't lose it.
    if (isRoot) return () => void dispatch(resetSupportTicketPayload());
  }, [isRoot, dispatch]);

  return (
    <HelpStep node={shown}>
      <Loaded load={list}>
        {({ node, tickets: [newest] }) => (
          <SupportList node={node}>
            {isRoot && newest && Array.isArray(node.children) && <RecentTickets ticket={newest} />}
          </SupportList>
        )}
      </Loaded>
    </HelpStep>
  );
}
