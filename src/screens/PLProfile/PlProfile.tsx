import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { recordsIn } from '@/api/reply';
import { ProfileProgressBar } from '@/components/profile/ProfileProgressBar';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { SuccessModal } from '@/components/ui/modals/SuccessModal';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { OptionPage } from './OptionPage';
import type { PageProps } from './QuestionPage';
import { TextPage } from './TextPage';
import { useQuestionPages } from './useQuestionPages';
import { WheelPage } from './WheelPage';

function Page(page: PageProps) {
  const { component } = page.question;
  if (component === 'CustomTextInput') return <TextPage {...page} />;
  return component === 'CustomWheelPicker' ? <WheelPage {...page} /> : <OptionPage {...page} />;
}

function Questionnaire({ first, source }: { first?: string; source: string }) {
  const t = useT();
  const { goBack } = useAppNavigation();
  const pager = useRef<PagerHandle>(null);
  const { leader, pages, shown, ...visit } = useQuestionPages(first, source);
  const required = recordsIn(leader.plDropDownOptions).filter((one) => !one.is_skipable).length;

  useEffect(() => pager.current?.goTo(shown), [shown]);

  return (
    <AboveKeyboard style={styles.screen}>
      <View style={styles.bar}>
        {!first && (
          <ProfileProgressBar
            totalItems={required}
            completed={required - pages.length + shown}
            containerStyle={styles.filling}
          />
        )}
        <IconButton
          name="close"
          size={18}
          strokeWidth={2.4}
          label={t('common/close')}
          onPress={goBack}
        />
      </View>
      <Pager ref={pager} swipes={false} style={styles.filling}>
        {pages.map((question, page) => (
          <View key={question.name} aria-hidden={page !== shown} style={styles.filling}>
            {/* The page on view and the one that slides away: the tab key must reach no later one. */}
            {(page === shown || page === shown - 1) && (
              <Page
                question={question}
                stored={leader[question.name]}
                isSaving={visit.isSaving && page === pages.length - 1}
                isOwnNumber={visit.isOwnNumber}
                onSave={(value) => visit.answer(page, question.name, value)}
                onSkip={() => visit.skip(page, question.name)}
              />
            )}
          </View>
        ))}
      </Pager>
      <SuccessModal
        visible={visit.isFinished}
        message={t('screens/PLProfile/index/profileUpdateSuccessfully')}
        onPress={goBack}
      />
    </AboveKeyboard>
  );
}

/** The profile questions that have no answer yet, one on each page. */
export function PlProfile() {
  const { key, source = '' } = useRouteParams<'PlProfile'>();
  return <Questionnaire key={key} first={key} source={source} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: 60,
    paddingLeft: 20,
    paddingRight: 8,
  },
  filling: { flex: 1 },
});
