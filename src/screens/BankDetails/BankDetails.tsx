import { StyleSheet, View } from 'react-native';

import { BackHeader } from '@/components/ui/headers/BackHeader';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

import { BankAccountCard } from './BankAccountCard';

export function BankDetails() {
  return (
    <View style={styles.screen}>
      <BackHeader headerName="Account Details" />
      <BankAccountCard />
      <View style={styles.picture}>
        <Icon name="bank" size={160} strokeWidth={0.7} color={colors.accountIcon} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.darkBackground },
  picture: { position: 'absolute', bottom: 32, alignSelf: 'center', pointerEvents: 'none' },
});
