/*
 * Draws one question of the quiz as a scrolling page. A card holds the progress ring, the number
 * line and the question's text, and below it a radio group has a row for each answer option. The
 * page keeps no state: the caller says what is chosen and whether choosing is open, and a press
 * hands the whole option back through onChoose.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { EarlyJourneyAnswerOption, EarlyJourneyQuestion } from '@/api/records/questions';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { AnswerRow } from './AnswerRow';
import { QuestionProgressRing } from './QuestionProgressRing';

/** The character after the "$" is the question's number. */
function NumberLine({ text }: { text: string }) {
  // The lazy first group stops at the first "$", and the s flag lets the text hold line breaks.
  // "Question $2 of 5" splits into "Question ", "2" and " of 5". Without a "$" the match is null,
  // so the whole text falls into before and the other two stay undefined.
  const [, before = text, number, after] = /^(.*?)\$(.?)(.*)$/s.exec(text) ?? [];
  return (
    <Typography variant="body_text_2" style={styles.numberLine}>
      {before}
      <Typography variant="body_text_2" style={styles.number}>
        {number}
      </Typography>
      {after}
    </Typography>
  );
}

type Props = {
  item: EarlyJourneyQuestion;
  percentage: number;
  /**
   * Compared by identity with the entries of item.answer, so it has to be the same object and not
   * an equal copy.
   */
  chosen: EarlyJourneyAnswerOption | undefined;
  /** Whether an option can be chosen. */
  isOpen: boolean;
  onChoose: (option: EarlyJourneyAnswerOption) => void;
};

export function QuizPage({ item, percentage, chosen, isOpen, onChoose }: Props) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <QuestionProgressRing
          percentage={percentage}
          afterClickPercentage={item.afterClickPercentage ?? 0}
        />
        <NumberLine text={item.question.numberText ?? ''} />
        <Typography role="heading" variant="title_20" style={styles.question}>
          {item.question.text}
        </Typography>
      </View>
      <View role="radiogroup" style={styles.options}>
        {item.answer.map((option) => (
          <AnswerRow
            key={option.id}
            option={option}
            isChosen={option === chosen}
            disabled={!isOpen}
            onPress={() => onChoose(option)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { alignItems: 'center', padding: 14, borderRadius: 16, backgroundColor: colors.primaryBg },
  numberLine: { marginTop: 6, color: colors.lightBlack },
  number: { color: colors.plain_green },
  question: { textAlign: 'center', color: colors.mediumBlack },
  options: { gap: 10 },
});
