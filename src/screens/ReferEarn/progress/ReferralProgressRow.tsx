/*
 * Draws the card of one referred person: initial, name and number, a reminder button, the reward
 * and the steps. Two values derived from the record steer it. `isPaid` colours the reward and
 * turns the reminder off, while an unpaid reward is grey under a padlock. `amount` appears on the
 * reward and goes to `ReferralSteps` as well, which puts it into the step names.
 */
import { StyleSheet, View } from 'react-native';

import { type Amount, rupeesAsSent } from '@/api/records/money';
import type { ReferredCustomer } from '@/api/referrals';
import { recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import {
  ReferralPhoneIcon,
  ReferralRowIcon,
  RewardIllustration,
  RewardIllustrationGrey,
} from './progressDrawings';
import { ReferralSteps } from './ReferralSteps';

/**
 * `remember` gets the number as it stands in the record, without the +91 that the card shows
 * before it.
 */
type Props = { customer: ReferredCustomer; remember: (phoneNumber: string) => unknown };

/**
 * While the button is enabled, `faded` is undefined: the phone icon then takes its own default
 * colour and the label falls back to medium black. When disabled, one light colour goes to both
 * icons and the label.
 */
function RemindButton({ disabled, onPress }: { disabled: boolean; onPress: () => unknown }) {
  const t = useT();
  const faded = disabled ? colors.lighterBlack : undefined;
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.remind}>
      <ReferralPhoneIcon color={faded} />
      <Typography variant="body_text_4" style={{ color: faded ?? colors.mediumBlack }}>
        {`${t('screens/ReferEarn/remindThem')} `}
      </Typography>
      <ChevronRightIcon strokeColor={faded} />
    </Touchable>
  );
}

/**
 * The amount and the padlock each fill the tile absolutely and centre their content, so they lie
 * on top of it in that order. `locked` follows `amount` in the style list, so its fainter colour
 * wins for an unpaid reward.
 */
function Reward({ amount, isPaid }: { amount: Amount; isPaid: boolean }) {
  return (
    <View>
      {isPaid ? <RewardIllustration /> : <RewardIllustrationGrey />}
      <View style={styles.centred}>
        <Typography variant="title_20" style={[styles.amount, !isPaid && styles.locked]}>
          {rupeesAsSent(amount)}
        </Typography>
      </View>
      {!isPaid && (
        <View style={styles.centred}>
          <ReferralRowIcon />
        </View>
      )}
    </View>
  );
}

/**
 * The reminder is off once the reward is paid or when there is no number to call. The check inside
 * `onPress` also assures the compiler that `phone` is a string.
 */
export function ReferralProgressRow({ customer, remember }: Props) {
  const { user_name: name, user_phone: phone } = customer;
  // A missing amount is shown as 0, on the reward as well as in the step names.
  const amount = customer.amount ?? 0;
  // A missing, null, false or 0 value counts as unpaid.
  const isPaid = !!customer.referral_commission_processed;
  // Destructuring a string takes its first whole character, so "Ravi" gives "R" and a leading
  // emoji is not cut in half. An empty or missing name gives undefined, which leaves the avatar
  // blank.
  const [initial] = String(name ?? '');

  return (
    <View style={styles.card}>
      <View style={styles.upper}>
        <View style={styles.left}>
          <View style={styles.person}>
            <View style={styles.avatar}>
              <Typography variant="title_18" style={styles.initial}>
                {initial}
              </Typography>
            </View>
            <View style={styles.names}>
              <Typography variant="body_text_2" numberOfLines={2}>
                {name}
              </Typography>
              <Typography variant="caption_2" style={styles.phone}>
                {!!phone && `+91 ${phone}`}
              </Typography>
            </View>
          </View>
          <RemindButton disabled={isPaid || !phone} onPress={() => phone && remember(phone)} />
        </View>
        <Reward amount={amount} isPaid={isPaid} />
      </View>
      <ReferralSteps steps={recordsIn(customer.steps)} amount={amount} />
    </View>
  );
}

/**
 * Without `as const` the values would widen to plain strings, which the style types do not accept
 * after spreading.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  card: { marginTop: 8, paddingTop: 16, paddingBottom: 12, backgroundColor: colors.white },
  upper: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16 },
  left: { flex: 1, gap: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { ...middle, width: 40, height: 40, borderRadius: 20, backgroundColor: colors.primary },
  initial: { color: colors.white },
  names: { flex: 1 },
  phone: { color: colors.lightBlack },
  remind: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.lighterBlack,
    borderRadius: 10,
  },
  centred: { ...StyleSheet.absoluteFill, ...middle },
  amount: { color: 'rgb(65, 65, 65)' },
  locked: { color: 'rgba(65, 65, 65, 0.2)' },
});
