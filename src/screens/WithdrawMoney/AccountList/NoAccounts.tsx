/*
 * Fills an empty account tab with a drawing and a button for adding an account. isUpi changes only
 * the button's text and its plus icon; where the press leads is up to onAdd.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { TransferringMoney } from '../TransferringMoney';

export function NoAccounts({ isUpi, onAdd }: { isUpi: boolean; onAdd: () => void }) {
  const t = useT();
  return (
    <View style={styles.view}>
      <View style={styles.picture}>
        <TransferringMoney />
      </View>
      <Button
        btnText={t(`screens/WithdrawMoney/Content/${isUpi ? 'addUPIID' : 'addBankAcc'}`)}
        iconForStdBtn={!isUpi && <Icon name="plus" color={colors.white} strokeWidth={2.5} />}
        buttonWidth="100%"
        borderRadius={10}
        buttonStyle={styles.button}
        onPress={onAdd}
      />
    </View>
  );
}

/**
 * Both grow, so the picture takes the spare height and the button sits at the end.
 */
const styles = StyleSheet.create({
  view: { flexGrow: 1, gap: 16 },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  button: { paddingHorizontal: 16 },
});
