import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VacationDetails } from '@/api/records/vacation';
import { useFollow } from '@/behaviour/useFollow';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { RingSpinner } from '@/components/ui/feedback/RingSpinner';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  getVacationDetails,
  selectVacationDetails,
  selectVacationRequest,
} from '@/store/slices/vacation';
import { colors } from '@/theme/colors';

import { type BalanceHint, useBalanceHint } from './useBalanceHint';

const LEAVE = ['leave'] as const;

export type LeaveProps = { details: VacationDetails; hint: BalanceHint };

type Props = {
  /** Asks for the record at every opening, not only while it lacks something. */
  opensAfresh?: boolean;
  children: (props: LeaveProps) => ReactNode;
};

/** The frame of the overview and the calendar: neither is drawn without the leave record. */
export function LeaveScreen({ opensAfresh = false, children }: Props) {
  const t = useT();
  const dispatch = useDispatch();
  const details = useAppSelector(selectVacationDetails);
  const { pending, askedAt } = useAppSelector(selectVacationRequest);
  // A sign-out may have ended the load that still counts as pending.
  const [isDue, setDue] = useState(opensAfresh || !details);
  const hint = useBalanceHint();

  function reload() {
    setDue(false);
    dispatch(getVacationDetails.pending());
  }
  useFollow(LEAVE, reload, { askedAt, isDue: isDue || askedAt === undefined });

  if (!details && pending) {
    return (
      <View style={[styles.screen, styles.waiting]}>
        <RingSpinner />
      </View>
    );
  }

  return (
    // A mouse sends no touch events.
    <View style={styles.screen} onTouchStart={hint.beginTouch} onPointerDown={hint.beginTouch}>
      <ScreenHeader
        headertitle={details?.vacation_title || t('screens/Vacation/index/markLeave')}
      />
      {details ? children({ details, hint }) : <FailedLoad onRetry={reload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryBg },
  waiting: { alignItems: 'center', justifyContent: 'center' },
});
