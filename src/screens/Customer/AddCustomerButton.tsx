/*
 * Draws a round icon button that leads to the 'AddCustomer' route. For a suspended user it is
 * disabled, and for others `canLeaderUseApp` still has the last word at the press. What the form
 * needs to know is taken from the parameters of the 'Customer' route.
 */
import { StyleSheet } from 'react-native';

import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { ADD_PERSON } from './icons';

/** Opens the form for a new customer, which goes on as this screen would have. */
export function AddCustomerButton() {
  const t = useT();
  const { fromCustomer, sku_id } = useRouteParams<'Customer'>();
  const { navigate } = useAppNavigation();
  const { canLeaderUseApp } = useLeaderGate();
  const isSuspended = useAppSelector((state) => !!selectUser(state).is_suspended);

  function openForm() {
    if (!canLeaderUseApp()) return;
    // Only one of the two is handed on. With `fromCustomer` the product is left out, and any text
    // in it, even 'false', becomes a real `true`. Otherwise a missing `sku_id` becomes false,
    // which the form takes as no product to add.
    navigate('AddCustomer', fromCustomer ? { fromCustomer: true } : { sku_id: sku_id || false });
  }

  return (
    <Touchable
      aria-label={t('screens/Customer/AddCustomer/addNewCustomer')}
      disabled={isSuspended}
      onPress={openForm}
      style={[styles.button, isSuspended && styles.disabled]}
    >
      <Icon path={ADD_PERSON} size={22} color={colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    marginRight: 4,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  disabled: { backgroundColor: colors.silver },
});
