/*
 * Draws the white card of one customer, with a name, a distance that opens the map, a phone button
 * and, where there is one, the address. Whatever the caller passes as children follows below, so
 * the card knows nothing of the tasks in it. Dialling happens here, while the caller is told of
 * the call through a callback and can react in its own way.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RrdCustomer } from '@/api/records/delivery';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { dial } from '@/platform/dialler';
import { mapsApp } from '@/platform/mapsApp';
import { colors, designColors } from '@/theme/colors';

const PHONE_BLUE = '#2195F2';

/**
 * The customer's cx_lat and cx_lng are renamed to the lat and lng that the maps module takes. It
 * answers whether the place could be shown, and a falsy answer becomes an alert, so that the tap
 * doesn't end in silence.
 */
async function showOnMap({ cx_lat: lat, cx_lng: lng }: RrdCustomer) {
  if (!(await mapsApp.showPlace({ lat, lng }))) showAlert("Sorry couldn't open maps");
}

type Props = PropsWithChildren<{ customer: RrdCustomer; pinSize: number; onCall: () => void }>;

/** Who the customer is and where, above what there is to do at that door. */
export function CustomerCard({ customer, pinSize, onCall, children }: Props) {
  const t = useT();
  // The name also opens the labels of both buttons, where a missing one would otherwise be read
  // out as "undefined".
  const name = customer.user_name ?? '';

  // onCall runs right after the dialler is asked to open, without waiting for it. It therefore
  // tells of the press and not of a call that took place.
  function call() {
    dial(customer.phone_number);
    onCall();
  }

  // The address is turned into a boolean before the &&, because an empty string would itself be
  // rendered, and React Native allows no bare text inside a View.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Typography variant="subtitle_16" numberOfLines={2} style={styles.name}>
          {name}
        </Typography>
        <View style={styles.dot} />
        <Touchable
          aria-label={`${name}: ${t('screens/RRD/showOnMap')}`}
          style={styles.place}
          onPress={() => showOnMap(customer)}
        >
          <Typography variant="caption_2" style={styles.grey}>
            {customer.distance}
          </Typography>
          <Icon name="location" size={pinSize} strokeWidth={2.2} color={colors.plain_green} />
        </Touchable>
        <IconButton
          name="phone"
          size={17}
          strokeWidth={2.2}
          color={PHONE_BLUE}
          label={`${name}: ${t('common/call')}`}
          style={styles.phone}
          onPress={call}
        />
      </View>
      {!!customer.address && (
        <Typography variant="caption_2" style={[styles.address, styles.grey]}>
          {customer.address}
        </Typography>
      )}
      {children}
    </View>
  );
}

/**
 * Clipping the overflow keeps the children's own backgrounds, such as a grey entry's, within the
 * rounded corners. In the header the name alone may shrink, so that a long one wraps before it
 * pushes the buttons out, and the automatic margin moves the phone to the far end.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginVertical: 6,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12, paddingTop: 2 },
  // Not as padding, in which half of a third line would show.
  name: { flexShrink: 1, marginVertical: 10, color: colors.mediumBlack },
  dot: { width: 5, height: 5, marginLeft: 8, borderRadius: 3, backgroundColor: designColors.gray3 },
  place: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
  },
  phone: { marginLeft: 'auto' },
  address: { maxWidth: '85%', marginTop: -6, paddingLeft: 12, paddingBottom: 10 },
  grey: { color: colors.lightBlack },
});
