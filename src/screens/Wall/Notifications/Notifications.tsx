import { StyleSheet, View } from 'react-native';

import type { WallNotification } from '@/api/records/wall';
import { recordsIn } from '@/api/reply';
import { getNotifications } from '@/api/wall';
import { usePaging } from '@/behaviour/usePaging';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getEnglishMonthName, readDate } from '@/i18n/dates';
import { colors } from '@/theme/colors';

import { InitialsAvatar } from '../components/InitialsAvatar';
import { TitleBar } from '../components/TitleBar';
import { SIDE_MARGIN, wallStyles } from '../components/wallStyles';
import { WallTexts } from '../hindi';
import { NoNotificationsPicture } from '../pictures';
import { useOpenNotification } from './useOpenNotification';

const idOf = ({ _id }: WallNotification) => String(_id);

/** "March 7", in either language. */
function dayOf(notification: WallNotification | undefined) {
  const date = readDate(Number(notification?.created_at_timestamp ?? Number.NaN));
  return date ? `${getEnglishMonthName(date)} ${date.getDate()}` : '';
}

async function askPage(_offset: number, held: readonly WallNotification[]) {
  const reply = await getNotifications(held.at(-1)?.created_at_timestamp);
  return recordsIn(reply?.data?.results);
}

type RowProps = { notification: WallNotification; before?: WallNotification; onPress: () => void };

function NotificationRow({ notification, before, onPress }: RowProps) {
  const { from_user, title, body, banner } = notification;
  const day = dayOf(notification);

  return (
    <>
      {!!day && day !== dayOf(before) && (
        <Typography role="heading" variant="body_text_4" style={[styles.day, wallStyles.grey]}>
          {day}
        </Typography>
      )}
      <Touchable onPress={onPress} style={[wallStyles.row, wallStyles.ruled]}>
        <InitialsAvatar user_image={from_user?.image} />
        <View style={styles.words}>
          <Typography variant="body_text_3">
            <Typography variant="body_text_4">{from_user?.name}</Typography> {title}
          </Typography>
          {!!body && (
            <Typography variant="body_text_3" style={wallStyles.grey}>
              {body}
            </Typography>
          )}
        </View>
        {!!banner && <CachedImage source={banner} style={styles.banner} />}
      </Touchable>
    </>
  );
}

export function Notifications() {
  const t = useT();
  const paging = usePaging({ askPage, keyOf: idOf, isLast: () => false });
  const open = useOpenNotification();

  return (
    <View style={wallStyles.screen}>
      <TitleBar title={WallTexts.notifications} />
      <PagedList
        paging={paging}
        keyExtractor={idOf}
        renderItem={({ item, index }) => (
          <NotificationRow
            notification={item}
            before={paging.rows[index - 1]}
            onPress={() => open(item)}
          />
        )}
        empty={
          <EmptyView
            picture={<NoNotificationsPicture />}
            title={t('screens/Wall/Notifications/noNotifications')}
          />
        }
        pullsToRefresh
      />
    </View>
  );
}

const styles = StyleSheet.create({
  day: { paddingHorizontal: SIDE_MARGIN, paddingVertical: 6, backgroundColor: colors.primaryBg },
  words: { flex: 1 },
  banner: { width: 50, height: 50, borderRadius: 5 },
});
