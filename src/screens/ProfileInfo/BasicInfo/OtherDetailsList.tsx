/*
 * Lists the profile questions marked `show_profile` in one card, each with the leader's answer or
 * an invitation to add one. The questions come from the loaded reply or from the store, but the
 * answers are looked up in the store's user, so a fresh reply can change the rows without changing
 * what was answered. Pressing a row opens `PlProfile` at that question's `name`.
 */
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PROFILE_EVENT_SOURCES, PROFILE_EVENTS } from '@/analytics/eventGroups';
import { getDropDownOptions } from '@/api/account';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { framed } from '../FieldFrame';
import { answerText } from './facts';

type RowProps = { label?: string; answer: string; isLast: boolean; onPress: () => void };

/**
 * An empty `answer` is what `answerText` gives for nothing to show; it brings up the 'add' text in
 * the primary colour.
 */
function OtherDetailsRow({ label, answer, isLast, onPress }: RowProps) {
  const t = useT();
  return (
    <Touchable onPress={onPress} style={[styles.row, !isLast && styles.divided]}>
      <Typography variant="body_text_4" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
      <Typography variant="body_text_3" style={[styles.answer, !answer && styles.add]}>
        {answer || t('components/Profile/BasicInfo/add')}
      </Typography>
      <Icon name="chevronRight" size={18} color={colors.lightBlack} />
    </Touchable>
  );
}

const reportPress = () =>
  trackEvent(PROFILE_EVENTS.PROFILE_EDIT, { section: PROFILE_EVENT_SOURCES.OTHERS });

/** The answers to the profile questions. The store's questions stand in until fresh ones come. */
export function OtherDetailsList() {
  const { navigate } = useAppNavigation();
  const leader = useAppSelector(selectUser);
  // Once `data` is there it replaces the store's questions whole; the two lists are not merged.
  const { plDropDownOptions } = useLoad(() => getDropDownOptions()).data ?? leader;
  const questions = recordsIn(plDropDownOptions).filter(({ show_profile }) => show_profile);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (questions.length === 0) return null;

  // `accessible={false}` keeps the card from being read as a single element, which would hide its
  // rows, and `tabIndex={-1}` takes it out of the tab order. With three questions, rows 0 and 1
  // get a divider and row 2 does not.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={reportPress} style={styles.card}>
      {questions.map((question, index) => (
        <OtherDetailsRow
          key={question.name}
          label={question.label}
          answer={answerText(leader, question)}
          isLast={index === questions.length - 1}
          onPress={() => navigate('PlProfile', { key: question.name, source: 'profile' })}
        />
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...framed, paddingLeft: 16, paddingRight: 12, cursor: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingVertical: 4 },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.lighterBlack },
  label: { flex: 1, color: colors.mediumBlack },
  answer: { maxWidth: '50%', textAlign: 'right', color: colors.lightBlack },
  add: { color: colors.primary },
});
