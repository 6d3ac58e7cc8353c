/*
 * Draws one entry of the invite list as a person row with a button in one of three states: open to
 * invite, invited, or already a customer. The state follows from the entry's two flags alone. The
 * row keeps nothing itself: a press goes to the caller, and the look changes when a changed entry
 * comes in.
 */
import { StyleSheet } from 'react-native';

import { PersonRow } from '@/components/customers/PersonRow';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import type { InviteListEntry } from './inviteList';

type Props = { entry: InviteListEntry; onInvite: () => unknown };

export function InviteRow({ entry, onInvite }: Props) {
  const { name, number, isAlreadyCustomer, isInvited } = entry;
  const isOpen = !isAlreadyCustomer && !isInvited;
  // Customer wins over invited, so an entry with both flags reads "Added". While the row is open
  // this value goes unused.
  const settled = isAlreadyCustomer ? 'Added' : 'Invited';
  const word = isOpen ? 'Invite' : settled;

  // Later styles override earlier ones: the word is grey for a customer, green once invited, and
  // white on the green button while open.
  return (
    <PersonRow name={name} nameLines={1} phone={number}>
      <Touchable
        aria-label={`${name || number}: ${word}`}
        disabled={!isOpen}
        onPress={onInvite}
        style={[styles.button, isOpen && styles.open]}
      >
        {isAlreadyCustomer && <GreenTickIcon width={16} height={16} />}
        {isOpen && <Icon name="whatsApp" size={18} color={colors.white} />}
        <Typography
          variant="body_text_2"
          style={[styles.grey, isInvited && styles.green, isOpen && styles.white]}
        >
          {word}
        </Typography>
      </Touchable>
    </PersonRow>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 96,
    height: 40,
    borderRadius: 10,
  },
  open: { backgroundColor: colors.plain_green },
  grey: { color: colors.lightBlack },
  green: { color: colors.plain_green },
  white: { color: colors.white },
});
