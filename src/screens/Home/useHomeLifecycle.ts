import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { NavigationService } from '@/routes/NavigationService';
import { STATE_STATUS } from '@/store/actionTypes';
import { useDispatch } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';
import { setHomeMounted, setHomeUnMounted } from '@/store/slices/misc';
import { store } from '@/store/store';

import { armPopUp } from './BannerPopUp/dueBanners';

function isOrderRatingDue() {
  const { status, checkPlOrderRating } = selectConfig(store.getState());
  return status === STATE_STATUS.FETCHED && checkPlOrderRating === true;
}

/** After help, Home is created beneath the ticket that she opens: the form must not cover it. */
function openOrderRating() {
  if (!NavigationService.isOnView('Home')) return;
  NavigationService.navigate('RateOrder', { for_order: false, modal: true, delivered_at: true });
}

/** What happens when Home is created, and when it comes into view or leaves it. */
export function useHomeLifecycle() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();

  // A layout effect: the pop-up is a child, and would look for the mark before an ordinary one.
  useLayoutEffect(() => void armPopUp(), []);

  useEffect(() => {
    dispatch(setHomeMounted());
    return () => void dispatch(setHomeUnMounted());
  }, [dispatch]);

  useEffect(() => {
    if (!isOrderRatingDue()) return;
    // The navigators around Home may be mounting with it, and hear nothing before they have.
    const timer = setTimeout(openOrderRating);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isFocused) return;
    dispatch(setHomeMounted());
    return () => void dispatch(setHomeUnMounted());
  }, [dispatch, isFocused]);
}
