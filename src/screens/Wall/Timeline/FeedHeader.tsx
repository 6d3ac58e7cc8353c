/*
 * Draws the bar above the feed: the drawer button, the title, the bell with its unread mark and
 * the member's own picture. The unread data comes in as a prop, while the member comes from a
 * hook, so the bar works before any feed reply has arrived. While the wall is disabled the bell
 * and the picture stop responding, but the drawer button still works, so the leader can get away
 * from the screen.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { countOf, type WallUnreadData } from '@/api/records/wall';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { defaultMemberPicture } from '@/platform/settings';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { InitialsAvatar } from '../components/InitialsAvatar';
import { profileParamsOf, useOwnMember } from '../member';

type Props = { unread: WallUnreadData | undefined; isDisabled: boolean };

export function FeedHeader({ unread, isDisabled }: Props) {
  const t = useT();
  const { navigate, toggleDrawer } = useAppNavigation();
  const me = useOwnMember();
  // Missing unread data still passes through countOf, and the comparisons with 0 below rely on
  // getting a number back.
  const count = countOf(unread?.notification?.count);

  function openNotifications() {
    trackEvent(TIMELINE_EVENTS.WALL_BELL_CLICKED, {});
    navigate('Notification');
  }

  // Any display type other than 'count', a missing one included, gives the plain dot. The badge is
  // built even for a count of 0, and the check inside the bell keeps it off the screen then.
  const badge =
    unread?.notification?.display_type === 'count' ? (
      <Typography variant="caption_1" style={styles.bubble}>
        {count}
      </Typography>
    ) : (
      <View testID="unread_dot" style={styles.dot} />
    );

  return (
    <View style={styles.bar}>
      <IconButton name="menu" label={t('screens/Wall/labels/menu')} onPress={toggleDrawer} />
      <Typography role="heading" variant="title_20" numberOfLines={1} style={styles.title}>
        {t('screens/Wall/index/community')}
      </Typography>
      <Touchable
        aria-label={t(`screens/Wall/labels/${count > 0 ? 'unread' : 'notifications'}`, { count })}
        disabled={isDisabled}
        onPress={openNotifications}
        style={styles.control}
      >
        <Icon name="bell" size={26} />
        {count > 0 && badge}
      </Touchable>
      <Touchable
        aria-label={t('screens/Wall/labels/ownProfile')}
        disabled={isDisabled}
        onPress={() => navigate('ProfileScreen', profileParamsOf(me))}
        style={styles.control}
      >
        <InitialsAvatar
          username={me.name}
          user_image={me.image || defaultMemberPicture}
          size={32}
        />
      </Touchable>
    </View>
  );
}

/**
 * Shared by the dot and the bubble. The radius of 9 is half the bubble's line height of 18, so a
 * single digit sits in a circle and longer numbers stretch it into a pill.
 */
const mark = { position: 'absolute', borderRadius: 9, backgroundColor: colors.primary } as const;

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    zIndex: 1,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  title: { flex: 1, marginTop: 2 },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { ...mark, top: 8, right: 10, width: 10, height: 10 },
  bubble: {
    ...mark,
    top: 2,
    right: 2,
    minWidth: 18,
    paddingHorizontal: 4,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.white,
  },
});
