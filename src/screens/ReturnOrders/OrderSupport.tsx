/*
 * Takes a complaint about one ordered product and sends it as a return or a replacement. The route
 * params and the selected order choose the product and the kind, and a `kind` record carries
 * everything in which the two differ, so the form itself has no branches for them. The order's
 * details are loaded alongside and handed to `requestOnce` with the complaint. Only an accepted
 * request is tracked and confirmed, and closing the confirmation leads to `SelectProduct`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { type Id, recordsIn } from '@/api/reply';
import { getRvpOrderDetails, replaceRequest, returnRequest } from '@/api/returns';
import { useLoad } from '@/behaviour/useLoad';
import { ImageUploadGrid } from '@/components/photos/ImageUploadGrid';
import { Label } from '@/components/photos/Label';
import { Button } from '@/components/ui/buttons/Button';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { TextBox } from '@/components/ui/forms/TextBox';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { SuccessModal } from '@/components/ui/modals/SuccessModal';
import { useT } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';
import { selectSelectedOrder } from '@/store/slices/orders';
import { colors } from '@/theme/colors';

import { entryOf, requestOnce } from './returnWrites';

/**
 * `reasons` serves twice: as the config key of the reason list and as the `kind` in what
 * `requestOnce` receives. `as const` keeps it a literal, which the typed lookup in the config
 * needs.
 */
const RETURN = {
  reasons: 'ReturnReasons',
  request: returnRequest,
  event: ORDER_FLOW_EVENTS.RETURN_REQUESTED,
  confirmation: 'screens/OrderDetails/OrderSupport/returnCnfmMsg',
} as const;

/**
 * Must keep the same fields as `RETURN`, since the form reads either one through the same names.
 */
const REPLACEMENT = {
  reasons: 'ReplaceReasons',
  request: replaceRequest,
  event: ORDER_FLOW_EVENTS.REPLACEMENT_REQUESTED,
  confirmation: 'screens/OrderDetails/OrderSupport/replaceCnfmMsg',
} as const;

type Props = {
  kind: typeof RETURN | typeof REPLACEMENT;
  orderId: Id;
  itemId?: Id;
  quantity?: number;
};

function ComplaintForm({ kind, orderId, itemId, quantity }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const reasons = recordsIn(useAppSelector((state) => selectConfig(state)[kind.reasons]));
  // Undefined means that no option was picked, which differs from an option whose value is
  // missing: that one gives ''.
  const [reason, setReason] = useState<Id>();
  const [description, setDescription] = useState<string>();
  const [image, setImage] = useState<string[]>([]);
  // Blocks Submit while photos upload, so that a complaint does not leave without their addresses.
  const [isUploading, setUploading] = useState(false);
  const [isAccepted, setAccepted] = useState(false);
  // Only against the product's earlier state can a request without an answer be found.
  const before = useLoad(() => getRvpOrderDetails(orderId), [], {
    enabled: !!orderId,
    outlastsDay: true,
  });
  // `isReturnable` is also false while the details are loading or when they hold no entry for this
  // item.
  const product = { orderId, itemId, isReturnable: !!entryOf(before.data, itemId)?.enable_return };
  const question = t('screens/OrderDetails/OrderSupport/writeAboutIssue');

  async function submit() {
    const told = reason || description;
    // The button lets an option without a value through, because '' is not undefined. With no
    // description either, `told` is empty and the press ends here with a toast.
    if (!told) return showShortToast(t('screens/OrderDetails/OrderSupport/pleaseFillTheForm'));
    const complaint = { reason, description, orderId, itemId, image, quantity };
    const input = { kind: kind.reasons, complaint };
    // The request is passed as a function, so it starts only when `requestOnce` calls it. A falsy
    // result leaves the form filled in, without event or confirmation.
    if (!(await requestOnce(product, input, () => kind.request(complaint)))) return;
    trackEvent(kind.event, { order_id: orderId, sku_id: itemId, reason: told });
    setAccepted(true);
  }

  // The dialog is closed as well as left, so a form that stays mounted behind the next screen does
  // not show it again.
  function leave() {
    navigate('SelectProduct');
    setAccepted(false);
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <RadioOptionList
          radioOptions={reasons.map(({ value, label }) => ({
            key: value ?? '',
            text: label ?? '',
          }))}
          setSelectedOption={setReason}
        />
        <View style={styles.field}>
          <Label label={question} />
          <TextBox
            lines={3}
            aria-label={question}
            placeholder={t('screens/OrderDetails/EditText/typeHere')}
            submitBehavior="blurAndSubmit"
            value={description ?? ''}
            onChangeText={setDescription}
          />
        </View>
        <ImageUploadGrid
          formItem={{ label: t('screens/OrderDetails/OrderSupport/uploadPhoto') }}
          onSubmit={setImage}
          onUploadingChange={setUploading}
        />
        <Button
          btnText={t('screens/OrderDetails/OrderSupport/submit')}
          buttonWidth="100%"
          borderRadius={10}
          disabled={(reason === undefined && !description) || isUploading}
          onPress={submit}
        />
      </ScrollView>
      <SuccessModal visible={isAccepted} message={t(kind.confirmation)} onPress={leave} />
    </>
  );
}

/** The plain form for a return or a replacement. Only a link opens it. */
export function OrderSupport() {
  const t = useT();
  // `quantity` may be text: '2' becomes 2, while '0', 'abc' and a missing value become undefined.
  // An `isFrom` other than 'return' opens the replacement form. Kind, order and item together form
  // the key, so a change in any of them starts an empty form and loads that order's details.
  const { isFrom, itemId, quantity } = useRouteParams<'OrderSupport'>();
  const orderId = useAppSelector(selectSelectedOrder);

  return (
    <AboveKeyboard style={styles.screen}>
      <ScreenHeader headertitle={t('screens/OrderDetails/OrderSupport/explain')} />
      <ComplaintForm
        key={`${isFrom} ${orderId} ${itemId}`}
        kind={isFrom === 'return' ? RETURN : REPLACEMENT}
        orderId={orderId}
        itemId={itemId}
        quantity={Number(quantity) || undefined}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { gap: 20, padding: 16, paddingTop: 8 },
  field: { gap: 8 },
});
