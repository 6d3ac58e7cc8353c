/*
 * Counts down the time left to add customers and tells the rest of the app when it is over. The
 * outer component checks the time and status, and mounts the running line only if there is
 * something to count. The line splits the seconds into hours, minutes and seconds, and at zero
 * reports that the customers changed.
 */
import { type ComponentRef, Fragment, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { PzoCxSummary } from '@/api/records/customerRequest';
import { useCountdown } from '@/behaviour/useCountdown';
import { Typography } from '@/components/ui/text/Typography';
import { isOnScreen } from '@/platform/isOnScreen';
import { tellChanged } from '@/store/changes';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { PzoCxTexts } from './hindi';

/** The service leaves out what is less than a second, and the count rounds by half of one. */
const SURELY_OVER_MS = 1500;

type Look = { layout?: string; center?: boolean; textColor?: string };

type Props = Look & { time_left?: number | null; status?: PzoCxSummary['status'] };

function Running({ seconds, layout = 'default', center, textColor }: Look & { seconds: number }) {
  const line = useRef<ComponentRef<typeof Typography>>(null);
  // The ref exists for this check: it lets the countdown ask whether the line is on screen.
  const { secondsLeft } = useCountdown(seconds, () => isOnScreen(line.current));
  const isOver = secondsLeft === 0;
  const isDefault = layout === 'default';
  // 3725 seconds give 1 hour, 2 minutes and 5 seconds. The hours are not wrapped at 24, so 90000
  // seconds show as 25 hours.
  const parts = [
    [Math.floor(secondsLeft / 3600), PzoCxTexts.hours],
    [Math.floor(secondsLeft / 60) % 60, PzoCxTexts.minutes],
    [secondsLeft % 60, PzoCxTexts.seconds],
  ] as const;

  // Whoever was offered until now has gone. It is told also when a newer count takes over meanwhile.
  useEffect(() => {
    if (isOver) setTimeout(() => tellChanged('customers'), SURELY_OVER_MS);
  }, [isOver]);

  // In the last second there is nothing to count any more, but somebody still goes.
  if (seconds === 0) return null;
  return (
    <Typography
      ref={line}
      role="timer"
      variant="caption_2"
      style={[styles.line, center && styles.centred, { color: textColor ?? colors.lightBlack }]}
    >
      {isDefault ? (
        <Typography style={styles.urge}>{PzoCxTexts.addSoon}</Typography>
      ) : (
        PzoCxTexts.toAddCustomers
      )}
      {'  '}
      {parts.map(([count, unit]) => (
        <Fragment key={unit}>
          <Typography style={[styles.count, { color: textColor ?? colors.black }]}>
            {count}
          </Typography>
          {isDefault ? ` ${unit} ` : ` ${unit}`}
        </Fragment>
      ))}
      {PzoCxTexts.timeLeft}
    </Typography>
  );
}

export function PzoCxCountdown({ time_left, status, ...look }: Props) {
  // `Number(null)` would be 0 and pass for a count that is over, so a missing time becomes NaN,
  // which fails the comparison below. Parts of a second are dropped: 90.7 counts from 90.
  const seconds = Math.floor(Number(time_left ?? NaN));
  const isOver = status === 'ONLY_REJECTED_REQUESTS' || status === 'MAPPED_ALL_REQUESTS';
  // The key mounts a new line when the time given changes, so the count starts afresh instead of
  // going on from the old one. Zero passes too: the line then draws nothing, but its effect can
  // still report the change.
  return seconds >= 0 && !isOver ? <Running key={seconds} seconds={seconds} {...look} /> : null;
}

const styles = StyleSheet.create({
  line: { marginTop: 8, lineHeight: 24 },
  centred: { textAlign: 'center' },
  urge: { fontFamily: fontFamily.semiBold, color: colors.plain_amber },
  count: { fontFamily: fontFamily.bold, fontSize: 16, fontVariant: ['tabular-nums'] },
});
