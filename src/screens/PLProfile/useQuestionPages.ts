/*
 * Leads a leader through the profile questions one page at a time and saves each answer on the
 * way. An answer before the last page is sent without waiting and the page turns at once, while
 * the last one waits for the service before the visit counts as finished. The leader and the
 * answer sheet are taken once and shared by answer and skip, and a ref holds the first page that
 * may still be answered.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PROFILE_EVENTS } from '@/analytics/eventGroups';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { openAnswerSheet } from './answerSheet';
import { pagesFor } from './pages';

const SAVE_EVENTS = new Map([
  ['gender', PROFILE_EVENTS.PROFILE_GENDER_SAVE],
  ['age', PROFILE_EVENTS.PROFILE_AGE_SAVE],
  ['occupation', PROFILE_EVENTS.PROFILE_OCCUPATION_SAVE],
  ['availability_hours', PROFILE_EVENTS.PROFILE_AVAILABILITY_SAVE],
  ['income', PROFILE_EVENTS.PROFILE_INCOME_SAVE],
  ['source', PROFILE_EVENTS.PROFILE_SOURCE_SAVE],
  ['no_of_family_members', PROFILE_EVENTS.PROFILE_FAMILY_MEMBERS_SAVE],
  ['grocery_spending', PROFILE_EVENTS.PROFILE_GROCERY_SAVE],
  ['vehicle', PROFILE_EVENTS.PROFILE_VEHICLE_SAVE],
  ['alternate_phone', PROFILE_EVENTS.PROFILE_ALTERNATE_PHONE_SAVE],
]);

/** The way through the pages. They are fixed at the opening: a user sync does not shift them. */
export function useQuestionPages(key: string | undefined, source: string) {
  const { goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  const [leader] = useState(useAppSelector(selectUser));
  // Passed uncalled, so that later renders keep the same sheet and the answers in it.
  const [sheet] = useState(openAnswerSheet);
  const { run, isBusy } = useOneAtATime();
  const [shown, setShown] = useState(0);
  const [isFinished, setFinished] = useState(false);
  const [isOwnNumber, setOwnNumber] = useState(false);
  // A second press can come before the page has turned.
  const passed = useRef(0);
  const pages = pagesFor(leader, key);
  const isLast = (page: number) => page === pages.length - 1;

  // The sheet closes as the effect's cleanup, on losing focus or on unmounting. A save still under
  // way then writes its own result when it ends.
  useEffect(() => (isFocused ? sheet.close : undefined), [isFocused, sheet]);

  function pass(page: number, name: string, value: unknown) {
    // Set before anything renders: after page 0 it is 1, so another press on page 0 finds 0 < 1
    // and is dropped.
    passed.current = page + 1;
    void sheet.save(name, value);
    if (isLast(page)) goBack();
    else setShown(page + 1);
  }

  function answer(page: number, name: string, value: unknown) {
    if (page < passed.current) return;
    void run(async () => {
      const event = SAVE_EVENTS.get(name);
      if (event) trackEvent(event, { screen_name: 'PlProfile', [name]: value });
      const isRefused = name === 'alternate_phone' && value === leader.phone_number;
      setOwnNumber(isRefused);
      if (isRefused) return;

      Keyboard.dismiss();
      if (!isLast(page)) return pass(page, name, value);
      // A last answer that is not accepted leaves the page open and passed unchanged, so she can
      // press again.
      if (!(await sheet.save(name, value))) return;
      // She has been told of an earlier answer that failed. It is asked again on her next visit.
      if (!sheet.isComplete()) return goBack();
      setFinished(true);
      trackEvent(`Profile ${name} saved`, { source });
    });
  }

  return {
    leader,
    pages,
    shown,
    isFinished: isFinished || pages.length === 0,
    isOwnNumber,
    isSaving: isBusy,
    answer,
    // A skipped question is saved as null. Skipping the last page goes back without the finished
    // state.
    skip(page: number, name: string) {
      if (page >= passed.current && !isBusy) pass(page, name, null);
    },
  };
}
