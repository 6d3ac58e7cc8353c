/*
 * Invites the leader to finish the profile questions and shows the progress so far. Both numbers
 * are derived from the user in the store on each render, so the card updates, and finally
 * disappears, as answers arrive there. The button reports the press and opens the profile screen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_PROFILE_EVENTS } from '@/analytics/eventGroups';
import { recordsIn } from '@/api/reply';
import { ProfileProgressBar } from '@/components/profile/ProfileProgressBar';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { cmsStyles } from '../cmsStyles';
import type { WidgetProps } from '../types';
import { FormPicture } from './FormPicture';

/** How much of the questionnaire is answered. Goes when no required answer is missing. */
export function ProfileCompletionCard({ pl_title, pl_subtitle, text_ctx_pl }: WidgetProps) {
  const { navigate } = useAppNavigation();
  const leader = useAppSelector(selectUser);
  // Skippable questions count neither for nor against progress. A question without the flag is
  // treated as required.
  const required = recordsIn(leader.plDropDownOptions).filter(({ is_skipable }) => !is_skipable);
  // Each question's name is also the key of its answer on the user record, and only null marks it
  // as open. With five required questions and two nulls, the bar gets 3 of 5.
  const answered = required.filter(({ name }) => leader[name] !== null);
  // Comparing the counts also covers a leader with no required questions: 0 equals 0, so the card
  // stays away and the bar is not given a total of zero.
  if (answered.length === required.length) return null;

  // The same source goes to the event and to the route, so both name this card as the starting
  // point.
  function openQuestions() {
    trackEvent(PL_PROFILE_EVENTS.COMPLETE_PROFILE_CTA, { source: 'entity' });
    navigate('PlProfile', { source: 'entity' });
  }

  return (
    <LinearGradient
      colors={[colors.profileBlue, colors.profileNavy]}
      start={{ x: 0, y: 0.1 }}
      end={{ x: 0.9, y: 0.4 }}
      style={styles.card}
    >
      <View style={styles.words}>
        <Typography variant="body_text_2" style={styles.text}>
          {pl_title}
        </Typography>
        <Typography variant="caption_2" style={[styles.text, styles.subtitle]}>
          {pl_subtitle}
        </Typography>
        <ProfileProgressBar
          totalItems={required.length}
          completed={answered.length}
          containerStyle={styles.progress}
          progressStyle={styles.track}
          textStyle={[styles.text, styles.percent]}
        />
      </View>
      <View style={styles.action}>
        <FormPicture />
        <Touchable onPress={openQuestions} hitSlop={6} style={styles.button}>
          <Typography variant="body_text_2" style={[styles.text, styles.label]}>
            {text_ctx_pl}
          </Typography>
        </Touchable>
      </View>
    </LinearGradient>
  );
}

/**
 * The button's negative top margin pulls it 22 units up over the lower edge of the 92-unit
 * picture. It is rendered after the picture and so lies on top. The words take the remaining
 * width, since the action column is capped at half the card.
 */
const styles = StyleSheet.create({
  card: {
    ...cmsStyles.entityContainer,
    marginBottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderRadius: 6,
  },
  words: { flex: 1 },
  text: { color: colors.white },
  subtitle: { marginTop: 2, lineHeight: 18 },
  progress: { flexDirection: 'column-reverse', alignItems: 'flex-start' },
  track: { flexGrow: 0, width: '100%', backgroundColor: colors.white },
  percent: { marginTop: 12, fontSize: 20, lineHeight: 28 },
  action: { maxWidth: '50%', alignItems: 'flex-end' },
  button: {
    minWidth: 104,
    maxWidth: '100%',
    minHeight: 36,
    justifyContent: 'center',
    marginTop: -22,
    marginRight: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.primary,
  },
  label: { textAlign: 'center' },
});
