/*
 * Draws one customer of a delivery day: name, call button, address and whatever the list puts
 * beneath them as children. The orders and the returns list share it, and it keeps no state,
 * handing taps and calls back through its callbacks.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DayCustomer } from '@/api/records/deliveryDay';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { normalize } from '@/theme/metrics';

import { CALL_BLUE, look } from '../components/look';
import { PressableCard } from '../components/PressableCard';

type Props = PropsWithChildren<{
  customer: DayCustomer;
  /** On the ribbon of a new customer. */
  newWord: string;
  /** Whether a tap leads anywhere. */
  leadsOn?: boolean;
  /**
   * Runs on a tap even without leadsOn, which only governs the ripple and the pressable name. The
   * returns list relies on this to report taps that open nothing.
   */
  onPress: () => void;
  onCalled: () => void;
}>;

export function CustomerCard({ customer, newWord, leadsOn = false, ...props }: Props) {
  const t = useT();
  const { user_name, user_phone, cx_formatted_address, new_user } = customer;

  // onCalled follows at once, so it marks the press of the button and not a call that took place.
  function call() {
    dial(user_phone);
    props.onCalled();
  }

  const name = (
    <Typography variant="subtitle_16" style={look.strong}>
      {user_name}
    </Typography>
  );

  // The double negations matter: a bare 0 or empty string would itself be rendered, and React
  // Native refuses text outside a Text. The button's label drops a missing name, leaving just the
  // word for calling.
  return (
    <PressableCard ripples={leadsOn} onPress={props.onPress}>
      {!!new_user && <NewCustomerRibbon word={newWord} />}
      <View style={[styles.content, !!new_user && styles.belowRibbon]}>
        <View style={look.row}>
          <View style={look.filling}>
            {leadsOn && user_name ? <Touchable onPress={props.onPress}>{name}</Touchable> : name}
          </View>
          <IconButton
            name="phone"
            size={normalize(17)}
            color={CALL_BLUE}
            label={[user_name, t('common/call')].filter(Boolean).join(': ')}
            style={styles.call}
            onPress={call}
          />
        </View>
        {!!cx_formatted_address && (
          <Typography variant="body_text_3" style={[styles.address, look.label]}>
            {cx_formatted_address}
          </Typography>
        )}
        {props.children}
      </View>
    </PressableCard>
  );
}

/**
 * The negative margins let the call button reach beyond its row without making the row taller.
 * Under a ribbon the top padding grows from 14 to 28.
 */
const styles = StyleSheet.create({
  content: { padding: 14 },
  belowRibbon: { paddingTop: 28 },
  call: { marginVertical: -10, marginRight: -10 },
  address: { maxWidth: '80%' },
});
