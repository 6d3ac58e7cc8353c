import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { ShopTexts } from '../hindi';
import { shopStyles } from './shopStyles';

/** Says that the company added the customer. Hidden, it keeps its room, so that rows line up. */
export function ConnectedByPZ({ show }: { show?: boolean }) {
  if (!show) return <View style={styles.box} />;
  return (
    <View style={[shopStyles.pill, styles.box]}>
      <Icon name="users" size={12} color={colors.primary} strokeWidth={2.4} />
      <Typography variant="caption_1" style={[shopStyles.pillText, shopStyles.ink]}>
        {ShopTexts.connectedByPelorin}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 105, height: 20 } });
