import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { cardStyles } from '../cards/cardStyles';

/** The row that opens the wallet's terms, in a sheet that only its cross closes. */
export function TnC({ terms }: { terms: string[] }) {
  const t = useT();
  const [visible, setVisible] = useState(false);

  return (
    <>
      <Touchable onPress={() => setVisible(true)} style={styles.row}>
        <Typography variant="body_text_4" style={cardStyles.words}>
          {t('screens/SavloMoney/TnC')}
        </Typography>
        <ChevronRightIcon />
      </Touchable>
      <BottomSheet
        visible={visible}
        title={t('screens/Wallet/TnC/TnC')}
        onCross={() => setVisible(false)}
        dimColor={colors.lightBlack}
        contentStyle={styles.terms}
      >
        {terms.map((term, index) => (
          <Typography key={index} variant="body_text_3" style={cardStyles.grey}>
            • {term}
          </Typography>
        ))}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 10,
    padding: 16,
    backgroundColor: colors.white,
  },
  terms: { gap: 10 },
});
