import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BrownLogisticsConfig, Decision } from '@/api/records/brownLogistics';
import { type Amount, rupees } from '@/api/records/money';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';
import { Celebration, type CelebrationHandle } from '@/components/ui/motion/Celebration';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SorryPopup } from './popups';
import { RequestCard } from './RequestCard';
import { useOffers } from './useOffers';

const DECISIONS: Decision[] = ['reject', 'accept'];

type EarningsProps = { amount?: Amount | null; confetti: Ref<CelebrationHandle> };

function EarningsCard({ amount, confetti }: EarningsProps) {
  const t = useT();
  return (
    <View style={styles.earnings}>
      <Icon name="wallet" size={36} strokeWidth={1.5} color={colors.plain_amber} />
      <View>
        <Typography variant="body_text_2" style={styles.amber}>
          {t('screens/BrownLogistics/upcomingEarnings')}
        </Typography>
        <Typography variant="title_20" style={styles.amber}>
          {rupees(amount)}
        </Typography>
      </View>
      <Celebration ref={confetti} size={100} style={styles.confetti} />
    </View>
  );
}

type AnswerProps = { type: Decision; underWay?: Decision; onPress: () => unknown };

function AnswerButton({ type, underWay, onPress }: AnswerProps) {
  const label = useT()(`screens/BrownLogistics/${type}`);
  const isAccept = type === 'accept';
  const color = isAccept ? colors.white : colors.mediumBlack;
  return (
    <Touchable
      aria-label={label}
      aria-busy={underWay === type}
      disabled={!!underWay}
      style={[styles.answer, isAccept && styles.accept]}
      onPress={onPress}
    >
      {underWay === type ? (
        <Spinner size="small" color={color} />
      ) : (
        <>
          <Icon name={isAccept ? 'check' : 'close'} size={18} color={color} />
          <Typography variant="body_text_2" style={{ color }}>
            {label}
          </Typography>
        </>
      )}
    </Touchable>
  );
}

type Props = { config: BrownLogisticsConfig; onRetry?: () => void };

export function AllRequestsTab({ config, onRetry }: Props) {
  const t = useT();
  const confetti = useRef<CelebrationHandle>(null);
  const [isSorry, setIsSorry] = useState(false);
  const { load, actOnRequest, answerUnderWay } = useOffers({
    onAccepted: () => confetti.current?.play(),
    onGone: () => setIsSorry(true),
  });
  const rows = load.data ?? [];
  const titleOf = (isNew: boolean) =>
    t(`screens/BrownLogistics/${isNew ? 'newRequest' : 'allRequest'}`);

  return (
    <>
      <PagedFeed
        paging={{ ...load, rows }}
        keyExtractor={({ request, isNew }) => `${isNew} ${request.order_id}`}
        ListHeaderComponent={
          onRetry ? (
            <FailedLoad compact onRetry={onRetry} />
          ) : (
            <EarningsCard amount={config.total_earnings} confetti={confetti} />
          )
        }
        empty={
          <Typography variant="body_text_1" style={styles.none}>
            {t('screens/BrownLogistics/noRequestPending')}
          </Typography>
        }
        renderItem={({ item: { request, isNew }, index }) => (
          <RequestCard
            request={request}
            isNew={isNew}
            sectionTitle={rows[index - 1]?.isNew === isNew ? undefined : titleOf(isNew)}
          >
            {DECISIONS.map((type) => (
              <AnswerButton
                key={type}
                type={type}
                underWay={answerUnderWay(request)}
                onPress={() => actOnRequest(request, type)}
              />
            ))}
          </RequestCard>
        )}
      />
      <SorryPopup
        visible={isSorry}
        setVisible={setIsSorry}
        message={config.metadata?.logistics_info?.error_popup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  earnings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    margin: 16,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: 'rgba(255, 122, 0, 0.2)',
    backgroundColor: 'rgba(255, 122, 0, 0.05)',
  },
  amber: { color: colors.plain_amber },
  confetti: { position: 'absolute', left: -12, top: -13 },
  none: { margin: 32, textAlign: 'center', color: colors.lightBlack },
  answer: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.silver,
  },
  accept: { borderColor: colors.plain_green, backgroundColor: colors.plain_green },
});
