import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { PollData } from '@/api/records/wall';
import type { Id } from '@/api/reply';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { usePollVote } from './usePollVote';
import { SIDE_MARGIN, wallStyles } from './wallStyles';

const GROWTH_MS = 400;

type RowProps = {
  answer?: string | null;
  /** In per cent; nothing while the results are hidden. */
  share?: number;
  isChosen: boolean;
  isLocked: boolean;
  onPress: () => void;
};

function AnswerRow({ answer, share, isChosen, isLocked, onPress }: RowProps) {
  const toValue = share ?? 0;
  const [drawn] = useState(() => new Animated.Value(toValue));
  const width = drawn.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });

  useEffect(() => {
    const growth = Animated.timing(drawn, { toValue, duration: GROWTH_MS, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [drawn, toValue]);

  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={isLocked}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isChosen && styles.chosenRow, pressed && styles.pressed]}
    >
      <Animated.View style={[styles.bar, isChosen && styles.chosenBar, { width }]} />
      <Typography variant="body_text_4" style={styles.answer}>
        {answer}
      </Typography>
      {share !== undefined && (
        <Typography variant="caption_1" style={styles.share}>{`${share} %`}</Typography>
      )}
    </Pressable>
  );
}

export function PollBody({ pollId, stored }: { pollId: Id; stored: PollData }) {
  const t = useT();
  const { rows, total, hasVoted, vote } = usePollVote(pollId, stored);
  const question = stored.poll?.question;
  const totalWord = t('screens/Wall/components/PollComponent/total');
  const voteWord = t('screens/Wall/components/PollComponent/vote');

  return (
    <View role="radiogroup" aria-label={question ?? undefined} style={styles.body}>
      {!!question && <Typography variant="subtitle_16">{question}</Typography>}
      {rows.map(({ id, ...row }) => (
        <AnswerRow key={id} {...row} isLocked={hasVoted} onPress={() => vote(id)} />
      ))}
      <Typography variant="caption_2" style={wallStyles.grey}>
        {` ${totalWord} : ${total} ${voteWord} ${hasVoted ? ' • ' : ''}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8, padding: SIDE_MARGIN, borderTopWidth: 1, borderColor: colors.shadow },
  row: {
    minHeight: 40,
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lighterBlack,
  },
  chosenRow: { borderColor: colors.orange },
  pressed: { backgroundColor: colors.paleYellow },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: colors.shadow },
  chosenBar: { backgroundColor: colors.lightOrange },
  answer: { paddingHorizontal: 52, textAlign: 'center', color: colors.mediumBlack },
  share: { position: 'absolute', right: 10, color: colors.mediumBlack },
});
