import { Fragment, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { noteNewView } from '@/components/ui/press/lastPress';
import { useT } from '@/i18n';
import { metrics } from '@/theme/metrics';

import { useEnding } from '../useEnding';
import { useQuestionnaire } from '../useQuestionnaire';
import { ChatBubbleRow } from './ChatBubbleRow';
import { ChatCard } from './ChatCard';
import { QuestionControl } from './QuestionControl';

const SCROLL_DELAY_MS = 500;

export function MessageBox() {
  const t = useT();
  const scroller = useRef<ScrollView>(null);
  const { load, leader, chat, answer, canFinish, complete, hasRunOut } = useQuestionnaire();
  const { finish, skip } = useEnding();

  useEffect(() => {
    const timer = setTimeout(() => {
      scroller.current?.scrollToEnd();
      // The next question slides in as a new screen does.
      noteNewView();
    }, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [leader, load.data, canFinish]);

  if (chat.length === 0 && load.isLoading) return <Spinner size="small" style={styles.spinner} />;
  if (chat.length === 0 && load.hasFailed) return <FailedLoad onRetry={load.reload} />;

  const finishButton = (isEnabled: boolean) => (
    <ArrowButton
      btnText={t('screens/PLFlow/components/MessageBox/moveNext')}
      disabled={!isEnabled}
      onPress={async () => (await complete()) && finish()}
      containerStyle={styles.finish}
    />
  );

  return (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.chat}
    >
      {chat.length > 0 && (
        <ChatBubbleRow wrap>
          <ChatCard heading={t('screens/PLFlow/components/MessageBox/completeApplication')} />
        </ChatBubbleRow>
      )}
      {chat.map((question, place) => (
        <Fragment key={`${place} ${question.name} ${question.heading}`}>
          <QuestionControl
            item={question}
            value={leader[question.name]}
            onAnswer={answer}
            onSkip={() => skip(question.name)}
          />
          {question.isLast && finishButton(canFinish)}
        </Fragment>
      ))}
      {hasRunOut && finishButton(true)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  chat: { gap: 14, padding: metrics.mainContainerPadding },
  finish: { marginVertical: 8 },
});
