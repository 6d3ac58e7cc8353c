/*
 * Gives the parts of the form a common frame, driven by the standing that the caller worked out
 * for its section.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { KycCommentBox } from '../notices';
import type { Standing } from '../papers';

type Props = PropsWithChildren<{ standing: Standing; heading: string; verifiedText: string }>;

/** The reviewer's comment, the heading with its tick, then the fields. */
export function Section({ standing, heading, verifiedText, children }: Props) {
  // The tick and its text need isVerified, which standingOf sets only for a partly verified
  // record. When the whole record is VERIFIED, the sections are locked but show no tick.
  return (
    <View style={styles.section}>
      <KycCommentBox kycComment={standing.comment} />
      <View role="heading" style={styles.heading}>
        {standing.isVerified && <GreenTickIcon />}
        <Typography variant="subtitle_16" style={styles.title}>
          {heading.trim()}
        </Typography>
        {standing.isVerified && (
          <Typography variant="subtitle_16" style={styles.verified}>
            {verifiedText.trim()}
          </Typography>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * The title may shrink, so a long heading wraps within the row.
 */
const styles = StyleSheet.create({
  section: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
  verified: { color: colors.darkGreen },
});
