/*
 * Shows a card that invites the leader to refer others and leads to the referral screen. The
 * sentence and the small print come from the service, the leader's details from the store. The
 * card waits for neither: until the words arrive, or if they do not, it stands with its button and
 * picture, and the button works.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CLICK_REFER_LINK } from '@/analytics/eventConstants';
import { leaderReferMessage } from '@/api/referrals';
import { useLoad } from '@/behaviour/useLoad';
import { Button } from '@/components/ui/buttons/Button';
import { Icon } from '@/components/ui/icons/Icon';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import type { WidgetProps } from '../types';
import { GiftPicture } from './GiftPicture';

/**
 * Of the widget props none is read here. `NamedWidget` passes nothing at all, so there the card is
 * raised by default.
 */
type Props = WidgetProps & { shouldShowElevation?: boolean };

/** Invites the leader to bring new leaders, in the service's words. */
export function LeaderReferLink({ shouldShowElevation = true }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { id, name, phone_number } = useAppSelector(selectUser);
  const { primary, secondary } = useLoad(leaderReferMessage).data ?? {};

  // The event is sent before the screen changes. Details the store lacks go out as empty strings,
  // so the three fields are present each time.
  function refer() {
    trackEvent(CLICK_REFER_LINK, {
      leader_id: id ?? '',
      leader_name: name ?? '',
      leader_phone: phone_number ?? '',
    });
    navigate('ReferEarnScreen');
  }

  // The picture is drawn first, so the words lie over it. The bold part is nested in the sentence
  // to flow on in the same line, and brings its own leading space because nothing else separates
  // the two.
  return (
    <View style={[styles.card, shouldShowElevation && styles.raised]}>
      <View style={styles.corner}>
        <GiftPicture />
      </View>
      <View style={styles.words}>
        <AppText fontType="content1" style={styles.sentence}>
          {primary?.normal}
          {!!primary?.bold && <AppText bold fontType="head3">{` ${primary.bold}`}</AppText>}
        </AppText>
        <Button
          btnText={t('components/Profile/LeaderReferLink/refer')}
          buttonWidth={150}
          height={40}
          borderRadius={10}
          iconForStdBtn={<Icon name="users" size={20} color={colors.white} />}
          buttonStyle={styles.button}
          onPress={refer}
        />
        <AppText fontType="content3" style={styles.terms}>
          {secondary}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The right margin of `terms` keeps the small print off the picture, which is 104 wide. In a card
 * 360 wide the text ends at 248 and the picture begins at 256.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    marginVertical: 6,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  raised: { boxShadow: `0 1px 5px ${colors.lighterBlack}, 0 0 1px ${colors.lighterBlack}` },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    overflow: 'hidden',
    borderBottomRightRadius: 10,
  },
  words: { width: '90%', gap: 10, padding: 4 },
  sentence: { color: colors.mediumBlack },
  button: { paddingHorizontal: 16 },
  terms: { marginRight: 64, color: colors.black, opacity: 0.5 },
});
