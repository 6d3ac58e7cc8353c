import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { THANK_YOU_ORDER_DETAILS } from '@/analytics/eventGroups';
import { createScreenTracker } from '@/analytics/screenTracker';
import { roundToPaise, withTwoDecimals } from '@/api/records/money';
import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { backKey } from '@/platform/backKey';
import { NavigationService } from '@/routes/NavigationService';
import { isOn, unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors, designColors } from '@/theme/colors';

import { OrderDetailsSection } from './OrderDetailsSection';

const trackOnPage = createScreenTracker('placeorder');

/** A fresh stack: nothing of the way to this order is left to go back to. */
function leaveToHome() {
  NavigationService.replace('HomeStack');
  return true;
}

export function PlaceOrderSuccess() {
  const t = useT();
  const { navigate, goBack } = useAppNavigation();
  const params = useRouteParams<'PlaceOrderSuccess'>();
  const thankYouPage = useAppSelector((state) => selectPageEntityId(state, 'THANK_YOU_PAGE'));
  const commission = roundToPaise(params.commission);
  const isFromMessage = isOn(params.isFromMessage);

  // Not `useBackKey`: this one also hears while other screens stand above.
  useEffect(() => (isFromMessage ? undefined : backKey.subscribe(leaveToHome)), [isFromMessage]);
  // An earlier order's page may lie below, and would take the press.
  useBackKey(() => {
    goBack();
    return true;
  }, isFromMessage);

  function goToOrdersList() {
    trackEvent(THANK_YOU_ORDER_DETAILS, { order_id: params.orderId ?? '' });
    if (isOn(params.inventoryOrder)) navigate('OtherOrdersList', { fromInventoryOrder: true });
    else navigate('OrdersList', { fromShop: false });
  }

  return (
    <View style={styles.page}>
      <ScrollView>
        <View style={styles.band}>
          <IconButton
            testID="leave-to-home"
            name="close"
            label={t('common/close')}
            onPress={isFromMessage ? goBack : leaveToHome}
            style={styles.leave}
          />
          <CheckCircleIcon />
          <Typography role="heading" variant="subtitle_16" style={styles.message}>
            {t('screens/PlaceOrderSuccess/PlaceOrderSuccess/orderPlacedMsg')}
          </Typography>
          {commission > 0 && (
            <Typography variant="title_20" style={styles.commission}>
              {`₹${withTwoDecimals(commission)} ${t('screens/PlaceOrderSuccess/PlaceOrderSuccess/commissionEarned')}`}
            </Typography>
          )}
        </View>
        <OrderDetailsSection
          splitOrders={unlessText(params.splitOrders)}
          billingDetails={unlessText(params.billingDetails)}
          goToOrdersList={goToOrdersList}
        />
        {!!thankYouPage && (
          <CmsEntityLoader id={thankYouPage} type="PAGE" trackEvent={trackOnPage} />
        )}
      </ScrollView>
      <SelectedCustomerStrip screen="Thank You Page" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  band: { alignItems: 'center', padding: 24, backgroundColor: designColors.green3 },
  leave: { position: 'absolute', top: 6, left: 6 },
  message: { marginTop: 12, textAlign: 'center', color: colors.mediumBlack },
  commission: { marginTop: 2, textAlign: 'center', color: colors.darkGreen },
});
