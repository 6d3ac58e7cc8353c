import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import type { EarlyJourneyAnswerOption, EarlyJourneyQuestion } from '@/api/records/questions';
import { SyncFailedDialog } from '@/components/sync/SyncFailedDialog';
import { display } from '@/platform/display';
import { colors } from '@/theme/colors';

import { ExplanationPanel } from './ExplanationPanel';
import { QuizPage } from './QuizPage';
import { useQuizAnswers } from './useQuizAnswers';

const answerEvent = ({ question }: EarlyJourneyQuestion, option: EarlyJourneyAnswerOption) => ({
  answer_type: option.is_right ? 'True' : 'False',
  option_selected: option.text,
  question: question.text,
  question_sequence: question.numberText?.replace('$', ''),
});

/** One question a page. Only the button under an explanation turns the page. */
export function Quiz({ questions }: { questions: EarlyJourneyQuestion[] }) {
  const { width } = useWindowDimensions();
  const answers = useQuizAnswers();
  const [page, setPage] = useState(0);
  const [turn] = useState(() => new Animated.Value(0));
  const [chosen, setChosen] = useState<EarlyJourneyAnswerOption>();
  const [percentage, setPercentage] = useState(questions[0]?.initialPercentage ?? 0);
  const current = questions[page];
  const isLastPage = page + 1 === questions.length;

  function choose(question: EarlyJourneyQuestion, option: EarlyJourneyAnswerOption) {
    setChosen(option);
    setPercentage(question.afterClickPercentage ?? percentage);
    answers.send({ key: question.key, value: option.text });
    trackEvent(EARLY_JOURNEY.VIDEO_ANSWER_SUBMITTED, answerEvent(question, option));
  }

  function goOn(question: EarlyJourneyQuestion, option: EarlyJourneyAnswerOption) {
    trackEvent(EARLY_JOURNEY.ANSWER_EXPLANATION_MODAL_CLICKED, answerEvent(question, option));
    if (isLastPage) return answers.finish();
    setPage(page + 1);
    setChosen(undefined);
    Animated.timing(turn, {
      toValue: page + 1,
      duration: 300,
      useNativeDriver: display.hasNativeDriver,
    }).start();
  }

  const slide = (place: number) =>
    turn.interpolate({ inputRange: [place, place + 1], outputRange: [0, -width] });

  return (
    <View style={styles.screen}>
      <View style={styles.pages}>
        {questions.map((question, place) => (
          <Animated.View
            key={question.id}
            aria-hidden={place !== page}
            style={[
              StyleSheet.absoluteFill,
              { transform: [{ translateX: slide(place) }] },
              place > page && styles.ahead,
            ]}
          >
            <QuizPage
              item={question}
              percentage={percentage}
              chosen={place === page ? chosen : undefined}
              isOpen={place === page && !chosen}
              onChoose={(option) => choose(question, option)}
            />
          </Animated.View>
        ))}
      </View>
      {current && chosen && (
        <ExplanationPanel
          footer={current.footer}
          isWaiting={isLastPage && answers.isSyncing}
          onNext={() => goOn(current, chosen)}
        />
      )}
      <SyncFailedDialog {...answers.syncFailure} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  pages: { flex: 1 },
  // A page waiting at the right would let a browser scroll the screen sideways.
  ahead: { display: 'none' },
});
