import { useState } from 'react';

import { getLeaderDetails } from '@/api/account';
import { bodyOf } from '@/api/outcome';
import type { Id } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { getText, removeData } from '@/platform/storage';
import { useAppSelector } from '@/store/hooks';
import { selectAuth } from '@/store/slices/auth';

/** Each sign-in sets the first, only a sign-up the second. */
const MARKS = ['showPLToPLWelcome', 'showWelcomeTLtoTlToNew'] as const;

async function loadWelcome(referrerId: Id | undefined) {
  if (!referrerId) return undefined;
  const { result } = bodyOf(await getLeaderDetails(referrerId));
  const marks = await Promise.all(MARKS.map((mark) => getText(mark)));
  if (!result || !marks.every(Boolean)) return undefined;
  const { WelcomeCard } = await import('./WelcomeCard');
  return { data: { leaderName: result.name ?? '', WelcomeCard } };
}

/** Greets a new leader, once, in the name of the leader who referred them. */
export function WelcomePLToPL() {
  // A restored session holds only what was stored of it.
  const referrerId = useAppSelector((state) => selectAuth(state).tracking_info?.teamLeaderId);
  const welcome = useLoad(() => loadWelcome(referrerId), [referrerId], {
    outlastsDay: true,
  }).data;
  const [isClosed, setClosed] = useState(false);

  function close() {
    setClosed(true);
    MARKS.forEach((mark) => void removeData(mark));
  }

  if (!welcome || isClosed) return null;
  return <welcome.WelcomeCard leaderName={welcome.leaderName} onClose={close} />;
}
