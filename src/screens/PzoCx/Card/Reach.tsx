/*
 * Offers the directions to a customer and a call, in two looks that share the same two actions.
 * Each action records its event first and then hands over to the platform, without waiting for the
 * result. The request alone supplies the place, the phone number and the distance, so no state is
 * kept.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PZO_CX_SCREEN } from '@/analytics/eventGroups';
import type { PzoCxRequest } from '@/api/records/customerRequest';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { mapsApp } from '@/platform/mapsApp';
import { colors } from '@/theme/colors';

const BLUE = '#2195F2';

type Props = { item: PzoCxRequest };

/**
 * A number of exactly 10 characters has no country code and gets +91 in front, making 13; any
 * other length is dialled as it stands. Without a number the press is still recorded, but nothing
 * is dialled.
 */
function callCustomer({ user_phone: phone }: PzoCxRequest) {
  trackEvent(PZO_CX_SCREEN.CALL_BTN_CLICKED);
  if (phone) void dial(phone.length === 10 ? `+91${phone}` : phone);
}

function openDirections(item: PzoCxRequest) {
  trackEvent(PZO_CX_SCREEN.DIST_CLICK);
  void mapsApp.showDirections(item);
}

/** The way there and the call, in words, under the address. */
export function ReachInWords({ item }: Props) {
  // The directions appear only when there is a text for the distance, as that text is all the link
  // would show. The call link is drawn in any case.
  return (
    <View style={styles.row}>
      {!!item.dist_info && (
        <Touchable style={styles.link} onPress={() => openDirections(item)}>
          <Icon name="location" size={18} color={BLUE} />
          <Typography variant="body_text_4" style={styles.blue}>
            {item.dist_info}
          </Typography>
        </Touchable>
      )}
      <Touchable style={styles.link} onPress={() => callCustomer(item)}>
        <Icon name="phone" size={18} color={BLUE} />
        <Typography variant="body_text_4" style={styles.blue}>
          {`+91 ${item.user_phone ?? ''}`}
        </Typography>
      </Touchable>
    </View>
  );
}

/** The same as two discs beside the name. */
export function ReachInIcons({ item }: Props) {
  // Here the directions stay even without a distance, since the disc is there to press. The label
  // names the action for screen readers, because the visible text is only the distance.
  const t = useT();
  return (
    <>
      <Touchable
        aria-label={`${t('screens/PzoCx/directions')} ${item.display_dist ?? ''}`}
        style={styles.link}
        onPress={() => openDirections(item)}
      >
        <Typography variant="caption_2" style={styles.grey}>
          {item.display_dist}
        </Typography>
        <View style={styles.disc}>
          <Icon name="location" size={18} color={BLUE} />
        </View>
      </Touchable>
      <IconButton
        name="phone"
        size={18}
        color={BLUE}
        label={t('common/call')}
        style={styles.disc}
        onPress={() => callCustomer(item)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  link: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 6 },
  blue: { color: BLUE },
  grey: { color: colors.lightBlack },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(33, 149, 242, 0.1)',
  },
});
