/*
 * Loads the declaration page for one order, lets the leader tick and submit it, and then leads to
 * the order's details. The outer screen handles the route's parameters, loading and the way back;
 * the inner form exists only once there is a page, so it can read its texts directly. An accepted
 * declaration may bring a message, which is shown before the form gives way to the order.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { FULL_ORDER_RETURN_RTO } from '@/analytics/eventGroups';
import { recordOf } from '@/api/outcome';
import type { CxRtoPage, CxRtoResult } from '@/api/records/returns';
import { type Id, listOf, recordsIn } from '@/api/reply';
import { getRvpCXRTO } from '@/api/returns';
import { useLoad } from '@/behaviour/useLoad';
import { ServiceQuestion } from '@/components/orders/ServiceQuestion';
import { Button } from '@/components/ui/buttons/Button';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { showToast } from '@/platform/toast';
import { isRouteName } from '@/routes/tree';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { declareOnce } from '../returnWrites';
import { useLeaveFor } from '../useLeaveFor';
import { Declaration } from './Declaration';

/**
 * The set result is what opens the message, so clearing it closes the message.
 */
function DeclarationForm({ order_id, page }: { order_id: Id; page: CxRtoPage }) {
  const t = useT();
  const { isFocused } = useAppNavigation();
  const leaveFor = useLeaveFor();
  const [isTicked, setTicked] = useState(false);
  const [result, setResult] = useState<CxRtoResult>();
  const buttons = recordsIn(result?.buttons);

  // Serves both as the direct way on and as the handler that closes the message, so both paths end
  // at the order with the same parameters.
  function showOrder() {
    setResult(undefined);
    leaveFor('OrderDetails', { order_id, fromDeclarationSubmit: true });
  }

  // An accepted declaration can come without a body, when an earlier try turns out to have
  // arrived. There is then no modalInfo, and the order is shown directly.
  async function declare() {
    const accepted = await declareOnce(order_id);
    if (!accepted) return;
    const { user_id, user_name } = page;
    trackEvent(FULL_ORDER_RETURN_RTO.DECLARATION, { order_id: page.order_id, user_id, user_name });
    // The event is tracked before this check, since the declaration counts even if the leader has
    // left meanwhile. Only the message and the navigation depend on the screen still being in
    // front.
    if (!isFocused()) return;
    if (accepted.body?.modalInfo) setResult(accepted.body.modalInfo);
    else showOrder();
  }

  // Until the box is ticked, a press on the button gives the page's warning as a toast instead of
  // declaring. If the result brings no buttons, a single OK takes their place, so the message can
  // still be answered.
  return (
    <>
      <ScrollView>
        <Declaration page={page} isTicked={isTicked} onToggle={() => setTicked(!isTicked)} />
      </ScrollView>
      <Button
        btnText={page.submit_button_text ?? ' '}
        buttonWidth="100%"
        borderRadius={10}
        disabled={!isTicked}
        containerStyle={styles.submit}
        onDisablePress={() => showToast('info', page.submit_warning_text)}
        onPress={declare}
      />
      <ServiceQuestion
        visible={!!result}
        heading={result?.heading}
        message={result?.message}
        buttons={buttons.length > 0 ? buttons : [{ text: t('common/ok'), color: colors.primary }]}
        fontFamily={false}
        headingFontSize={16}
        headingFontWeight="bold"
        messageFontSize={14}
        setShowModal={showOrder}
      />
    </>
  );
}

/** A page without a word to agree to counts as one that didn't come. */
async function askPage(order_id: Id) {
  const page = recordOf(await getRvpCXRTO(order_id));
  // Either a heading or one item is enough. With neither, undefined is returned and the form, with
  // its tick box, is not built.
  const hasWords = !!page.declaration_heading || listOf(page.delclaration_items).length > 0;
  return hasWords ? { data: page } : undefined;
}

/** The leader declares that the customer gave back a whole order at the door. */
export function ReturnCompleteOrder() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const params = useRouteParams<'ReturnCompleteOrder'>();
  const { goBackScreenName } = params;
  const order_id = params.order_id ?? '';
  // Without an order id nothing is asked for, and the empty view below tells the leader so.
  const page = useLoad(() => askPage(order_id), [order_id], { enabled: !!order_id });
  // The name comes from the route's parameters, so it is used only if it is a real route.
  // Otherwise leave is undefined and going back is left to the header.
  const leave = isRouteName(goBackScreenName) ? () => navigate(goBackScreenName) : undefined;

  return (
    <View style={styles.screen}>
      <ScreenHeader
        headertitle={`${t('screens/OrderDetails/index/order')} - ${order_id || '-'}`}
        numberOfLines={1}
        goingBackHandler={leave}
        alwaysEnable={!!leave}
      />
      {!order_id && <EmptyView message={t('screens/OrdersList/index/noOrders')} />}
      <Loaded load={page}>{(data) => <DeclarationForm order_id={order_id} page={data} />}</Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.lineColor },
  submit: { padding: 16 },
});
