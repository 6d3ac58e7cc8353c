import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { LeaderUser } from '@/api/records/leader';
import type { AddressValues } from '@/components/address/addressRules';
import { readPoint } from '@/components/address/coordinates';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { LoadingScreen } from '@/components/ui/feedback/LoadingScreen';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { TestIds } from '@/components/ui/TestIds';
import type { ReceivedParams } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { AddressFields } from './AddressFields';
import { TLAddressTexts } from './hindi';
import { LocatedPlace } from './LocatedPlace';
import { useAddressForm } from './useAddressForm';

const EMPTY: AddressValues = { address1: '', address2: '', landmark: '', pincode: '', city: '' };

/** What the opener says goes before the leader's record. */
function startOf(params: ReceivedParams<'TLAddress'>, leader: LeaderUser) {
  const city = (params.city || leader.city || '').trim();
  const pincode = String(params.pincode || leader.pincode || '').trim();
  const lines = { address1: leader.address1 ?? '', address2: leader.address2 ?? '' };
  return {
    point: readPoint(params.lat ?? leader.lat, params.lng ?? leader.lng),
    prefill: city && pincode ? { ...EMPTY, ...lines, city, pincode } : EMPTY,
  };
}

/** The form for the address that the shop's goods are delivered to. */
export function TLAddress() {
  const params = useRouteParams<'TLAddress'>();
  const leader = useAppSelector(selectUser);
  const [{ point, prefill }] = useState(() => startOf(params, leader));
  const form = useAddressForm(prefill);

  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <LocatedPlace point={point} />
        <AddressFields form={form} isCityLocked={prefill.city !== ''} />
      </ScrollView>
      <ProceedButton
        testID={TestIds.Save_Address}
        text={TLAddressTexts.saveAndGoOn}
        buttonStyle={styles.save}
        debounceRate={0}
        disabled={!form.canSave}
        onPress={form.save}
      />
      <LoadingScreen visible={form.isSaving} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  save: { margin: 15, marginTop: 8 },
});
