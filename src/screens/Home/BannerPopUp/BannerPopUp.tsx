/*
 * Takes the offers from loading to a tap. loadPopUp fetches the banners, useTurnToOpen waits until
 * a modal may open, and withinDailyCap then counts them and leaves those still due. The pager
 * draws that list and hands taps to follow.
 */
import { useState } from 'react';

import type { PopUpBanner } from '@/api/records/popUp';
import { useLoad } from '@/behaviour/useLoad';
import { fillTemplate } from '@/components/sharing/fillTemplate';
import { useTurnToOpen } from '@/components/ui/modals/modalHold';
import { openOutside } from '@/routes/openLink';
import { isRouteName } from '@/routes/tree';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectIsSuspensionOpen, selectUser } from '@/store/slices/auth';

import { disarmPopUp, offeredBanners, withinDailyCap } from './dueBanners';

/**
 * The pager's code is imported only when there is something to show.
 */
async function loadPopUp() {
  const banners = await offeredBanners();
  if (banners.length === 0) return undefined;
  return { data: { banners, BannerPager: (await import('./BannerPager')).BannerPager } };
}

/** The day's offers. Looks for them when it is created, and never again once it was closed. */
export function BannerPopUp() {
  const { navigate } = useAppNavigation();
  const leader = useAppSelector(selectUser);
  const popUp = useLoad(loadPopUp, [], { outlastsDay: true }).data;
  // Banners count as shown, so only once nothing keeps the pop-up from opening.
  const hasTurn = useTurnToOpen(!!popUp);
  const due = useLoad(async () => ({ data: await withinDailyCap(popUp?.banners ?? []) }), [], {
    enabled: hasTurn,
    outlastsDay: true,
  }).data;
  const [isClosed, setClosed] = useState(false);
  const isSuspensionOpen = useAppSelector(selectIsSuspensionOpen);

  function close() {
    setClosed(true);
    void disarmPopUp();
  }

  // An internal offer without a screen does nothing and leaves the pop-up open. One with an
  // unknown screen name closes it and stays on Home.
  function follow({ options }: PopUpBanner) {
    const { screen, payload, isDynamic, linking_template, linking_link } = options?.params ?? {};
    if (options?.type === 'internal' && screen) {
      close();
      if (isRouteName(screen)) navigate(screen, payload ?? {});
    } else if (options?.type === 'external') {
      // A dynamic offer that has no template falls back to its plain link.
      const address =
        isDynamic && linking_template ? fillTemplate(linking_template, leader) : linking_link;
      // An offer for an app that this phone doesn't have leads nowhere.
      if (address) openOutside(address).catch(() => {});
      close();
    }
  }

  // A suspension only hides the offers: isClosed stays false, so they return when it ends.
  if (!popUp || !due?.length || isClosed || isSuspensionOpen) return null;
  return <popUp.BannerPager images={due} handleBannersClick={follow} closeModal={close} />;
}
