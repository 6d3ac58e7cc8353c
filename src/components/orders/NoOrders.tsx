/*
 * Fills the place of an empty order list, either with a plain message or with an invitation that
 * leads to the customers.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { width } from '@/theme/metrics';

import { OrdersTexts } from './hindi';

export function NoOrders({ invitesToOrder }: { invitesToOrder: boolean }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  if (!invitesToOrder) {
    return <EmptyView message={t('screens/Vacation/index/noOrder')} style={styles.ground} />;
  }

  // The whole area is the button; the bar only looks like one, so a press on the message works as
  // well.
  return (
    <Touchable style={styles.ground} onPress={() => navigate('Customers')}>
      <EmptyView message={OrdersTexts.noOrders}>
        <View style={styles.bar}>
          <Typography variant="title_18" style={styles.label}>
            {OrdersTexts.order}
          </Typography>
        </View>
      </EmptyView>
    </Touchable>
  );
}

/**
 * flexGrow lets the ground take the free height, and in the invitation that is the area which can
 * be pressed.
 */
const styles = StyleSheet.create({
  ground: { flexGrow: 1, backgroundColor: colors.white },
  bar: { width: width * 0.9, padding: 10, borderRadius: 10, backgroundColor: colors.primary },
  label: { textAlign: 'center', color: colors.white },
});
