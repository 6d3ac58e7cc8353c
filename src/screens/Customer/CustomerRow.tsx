/*
 * Draws one person with a button to order for them or to add them. It holds no state: the flags
 * come from the parent, and the icon, the tint and the button are laid into a shared `PersonRow`.
 */
import { StyleSheet } from 'react-native';

import type { Contact } from '@/api/records/contact';
import { PersonRow } from '@/components/customers/PersonRow';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { CustomerTexts } from './hindi';
import { PHONE_BOOK } from './icons';

type Props = {
  /**
   * Name and phone are enough, so the leader's own row can be drawn from a plain pair without an
   * id.
   */
  data: Pick<Contact, 'user_name' | 'user_phone'>;
  /** Marks a number from the phone book. */
  showIcon?: boolean;
  /**
   * Changes the wording of the button alone. What a press does is up to `orderClick`.
   */
  isAdding?: boolean;
  /** The one whom the leader orders for now. */
  isChosen?: boolean;
  /**
   * Blocks and recolours the button, while the rest of the row looks the same.
   */
  disabled: boolean;
  orderClick: () => unknown;
};

export function CustomerRow({ data, showIcon, isAdding, isChosen, disabled, orderClick }: Props) {
  const action = isAdding ? CustomerTexts.add : CustomerTexts.order;

  // The label read aloud names the person too, since the action alone would be the same on each
  // row. `||` also skips an empty name: '' with the phone 9876500002 gives '9876500002: ' and the
  // action.
  return (
    <PersonRow
      name={data.user_name}
      nameLines={2}
      phone={data.user_phone}
      icon={showIcon && <Icon path={PHONE_BOOK} size={16} color={colors.lightBlack} />}
      style={isChosen && styles.chosen}
    >
      {isChosen && <Icon name="checkCircle" size={20} color={colors.plain_green} />}
      <Touchable
        aria-label={`${data.user_name || data.user_phone || ''}: ${action}`}
        aria-current={isChosen}
        testID={TestIds.Khud_Ke_Liye_Order_Kare}
        disabled={disabled}
        onPress={orderClick}
        style={[styles.button, disabled && styles.disabled]}
      >
        <Typography variant="body_text_2" style={styles.label}>
          {action}
        </Typography>
      </Touchable>
    </PersonRow>
  );
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: colors.rightAnswerTint },
  button: {
    minWidth: 96,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  disabled: { backgroundColor: colors.silver },
  label: { color: colors.white },
});
