import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ProfileQuestion } from '@/api/records/questions';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';

export type PageProps = {
  question: ProfileQuestion;
  /** The answer that the leader's record held when the screen opened. */
  stored: unknown;
  isSaving: boolean;
  /** The number just given is the one that the leader signs in with. */
  isOwnNumber: boolean;
  onSave: (value: unknown) => void;
  onSkip: () => void;
};

type Props = PropsWithChildren<{
  page: PageProps;
  /** What the button saves. Without it the button is off. */
  answer: unknown;
  buttonText?: string;
  aboveButton?: ReactNode;
}>;

/** What all pages share: the question above, the button below. */
export function QuestionPage({ page, answer, buttonText, aboveButton, children }: Props) {
  const t = useT();
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <Typography role="heading" variant="title_20">
          {page.question.heading}
        </Typography>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        {aboveButton}
        <ProceedButton
          text={buttonText ?? t('screens/PLProfile/components/saveButton/save')}
          disabled={answer === undefined}
          loading={page.isSaving}
          onPress={() => page.onSave(answer)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20, paddingHorizontal: 20, paddingVertical: 12 },
  foot: { gap: 4, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
});
