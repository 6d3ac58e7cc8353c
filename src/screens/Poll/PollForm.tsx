import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { submitPollFormResponses } from '@/api/polls';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLoad } from '@/behaviour/useLoad';
import { Button } from '@/components/ui/buttons/Button';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { showSnackbar } from '@/store/slices/snackbar';
import { colors } from '@/theme/colors';

import { PollTexts } from './hindi';
import { loadPollForm, type Poll } from './loadPollForm';
import { PollQuestion } from './PollQuestion';

function Questions({ poll: { questions, picture, pictureHeight, thanks } }: { poll: Poll }) {
  const dispatch = useDispatch();
  const { goBack, isFocused } = useAppNavigation();
  const [typed, setTyped] = useState<Record<string, string>>({});

  const answers = questions.flatMap(({ poll_id: pollId }) => {
    const text = typed[pollId];
    return text === undefined ? [] : { pollId, answerId: '', subjectiveAnswer: text.trim() };
  });
  const isComplete =
    answers.length === questions.length && answers.some(({ subjectiveAnswer }) => subjectiveAnswer);

  async function submit() {
    if (!isFocused() || !(await ifAccepted(submitPollFormResponses({ data: answers })))) return;
    goBack();
    dispatch(showSnackbar({ message: thanks, position: 'bottom', bottom: 0, autoHide: true }));
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {!!picture && (
        <CachedImage
          source={{ uri: picture }}
          resizeMode="cover"
          style={{ width: '100%', height: pictureHeight }}
        />
      )}
      <View style={styles.questions}>
        {questions.map((item) => (
          <PollQuestion
            key={item.poll_id}
            item={item}
            text={typed[item.poll_id]}
            onChangeText={(text) => setTyped((all) => ({ ...all, [item.poll_id]: text }))}
          />
        ))}
        <Button
          btnText={PollTexts.submit}
          buttonWidth="100%"
          borderRadius={10}
          disabled={!isComplete}
          buttonStyle={!isComplete && styles.disabled}
          onPress={submit}
        />
      </View>
    </ScrollView>
  );
}

/** A short survey of free-text questions. Only links lead to it. */
export function PollForm() {
  const { pollFormId = 1 } = useRouteParams<'PollForm'>();
  const load = useLoad(async () => ({ data: await loadPollForm(pollFormId) }), [pollFormId], {
    outlastsDay: true,
  });

  return (
    <AboveKeyboard style={styles.page}>
      <ScreenHeader headertitle={load.data?.title} numberOfLines={2} />
      <Loaded load={load}>{(poll) => <Questions poll={poll} />}</Loaded>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  questions: { gap: 16, padding: 16 },
  disabled: { backgroundColor: colors.color_808080 },
});
