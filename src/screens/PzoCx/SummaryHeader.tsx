/*
 * Shows the summary of the requests on its green ground, with the countdown below. Both draw from
 * the same summary.
 */
import { StyleSheet, View } from 'react-native';

import type { PzoCxSummary } from '@/api/records/customerRequest';

import { Ground } from './Ground';
import { PzoCxTexts } from './hindi';
import { PzoCxCountdown } from './PzoCxCountdown';
import { SummaryRow } from './SummaryRow';

type Props = { summary: PzoCxSummary; onKnowAll: () => void };

export function SummaryHeader({ summary, onKnowAll }: Props) {
  const { status } = summary;
  // With no status yet, no requests or all of them mapped, the header goes entirely. Only rejected
  // requests keep the summary, while the countdown hides itself for that status.
  if (!status || status === 'NO_REQUESTS' || status === 'MAPPED_ALL_REQUESTS') return null;
  return (
    <View style={styles.header}>
      <Ground>
        <SummaryRow
          isOnGreen
          summary={summary}
          layout="default"
          buttonText={PzoCxTexts.knowAll}
          onPress={onKnowAll}
        />
      </Ground>
      <PzoCxCountdown center time_left={summary.timeLeft} status={status} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { padding: 16, paddingBottom: 12 } });
