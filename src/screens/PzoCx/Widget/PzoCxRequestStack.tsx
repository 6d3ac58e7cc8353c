import { StyleSheet, View } from 'react-native';

import type { PzoCxSummary } from '@/api/records/customerRequest';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { AnswerDialogs } from '../AnswerDialogs';
import { PzoCxRequestCard } from '../Card/PzoCxRequestCard';
import { Ground } from '../Ground';
import { PzoCxTexts } from '../hindi';
import { PzoCxCountdown } from '../PzoCxCountdown';
import { CardStack } from './CardStack';
import { idOf, useRequestStack } from './useRequestStack';

/** The requests as cards that the leader answers one by one, on Home. */
export function PzoCxRequestStack({ summary }: { summary: PzoCxSummary }) {
  const { navigate } = useAppNavigation();
  const { load, requests, leaving, onLeft, answering, hasFailedAnswers } = useRequestStack(
    summary.allRequests,
  );
  const meta = load.data?.meta;
  const hasCards = requests.length > 0 || !!leaving;
  if (!hasCards && load.data && !hasFailedAnswers) return null;

  return (
    <Ground downwards style={styles.frame}>
      <View style={styles.header}>
        <Typography variant="body_text_2" style={styles.count}>
          {summary.allRequests ?? 0}
        </Typography>
        <Typography role="heading" variant="subtitle_16" style={styles.title}>
          {PzoCxTexts.newRequests}
        </Typography>
        <IconButton
          name="forward"
          size={18}
          color={colors.white}
          label={PzoCxTexts.newCustomersList}
          style={styles.toList}
          onPress={() => navigate('PzoCx')}
        />
      </View>
      {hasCards ? (
        <CardStack
          items={requests}
          leaving={leaving}
          onLeft={onLeft}
          keyOf={idOf}
          renderItem={(item) => (
            <PzoCxRequestCard home item={item} metaData={meta} {...answering.card} />
          )}
        />
      ) : (
        <View style={styles.waiting}>
          {load.isLoading ? <Spinner /> : <FailedLoad compact onRetry={load.reload} />}
        </View>
      )}
      <PzoCxCountdown
        center
        layout="stack"
        status={summary.status}
        textColor={colors.white}
        time_left={summary.timeLeft}
      />
      <AnswerDialogs answering={answering} meta={meta} />
    </Ground>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 15, marginVertical: 8 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 10,
    marginHorizontal: 4,
  },
  count: {
    minWidth: 28,
    paddingHorizontal: 6,
    lineHeight: 28,
    borderRadius: 14,
    textAlign: 'center',
    backgroundColor: colors.white,
  },
  title: { flex: 1, color: colors.white },
  toList: { width: 36, height: 36, borderRadius: 18, backgroundColor: colors.extraLightBlack },
  waiting: {
    height: 231,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
});
