/*
 * The form for asking for a product. The text is held here and sent through `useSendRequest`,
 * which says whether the request was taken. On success the field is emptied, the list of requests
 * is fetched again and the user is led to that list. On failure the screen stays as it is, so the
 * text can be sent again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { TextBox } from '@/components/ui/forms/TextBox';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { fetchRequestForProductRequest } from '@/store/slices/products';
import { colors } from '@/theme/colors';

import { FROM_THE_LIST } from './useOpenRequestForm';
import { useSendRequest } from './useSendRequest';

const TEXTS = 'screens/Search/AddProductRequest';

export function AddProductRequest() {
  const t = useT();
  const dispatch = useDispatch();
  const { goBack, push, isFocused } = useAppNavigation();
  const { fromScreen } = useRouteParams<'AddProductRequest'>();
  const [productToRequest, setProductToRequest] = useState('');
  const send = useSendRequest();

  async function addNewProduct() {
    if (!(await send(productToRequest))) return;
    setProductToRequest('');
    // Comes before the focus check, so the list is brought up to date even when the user has
    // already left the form.
    dispatch(fetchRequestForProductRequest());
    // The user may have gone elsewhere while the request was under way, and must not be moved from
    // there.
    if (!isFocused()) return;
    // When the form was opened from the list, that list still lies below it. Going back shows it,
    // where a push would stack a second one on top.
    if (fromScreen === FROM_THE_LIST) goBack();
    // As the first of its stack: back leads here, and not to the wallet.
    else push('Savlo', { screen: 'ProfileProductRequests', initial: true });
  }

  return (
    <AboveKeyboard style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Typography variant="body_text_1" style={styles.advice}>
          {t(`${TEXTS}/requestItemMsg`)}
        </Typography>
        <TextBox
          selectTextOnFocus
          lines={10}
          testID={TestIds.add_product_request}
          aria-label={t(`${TEXTS}/enterProductNameHere`)}
          placeholder={t(`${TEXTS}/enterProductNameHere`)}
          value={productToRequest}
          onChangeText={setProductToRequest}
        />
        <Button
          testID={TestIds.submit_product_request}
          btnText={t(`${TEXTS}/submit`)}
          buttonWidth="100%"
          borderRadius={24}
          disabled={productToRequest === ''}
          onPress={addNewProduct}
        />
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  form: { gap: 20, padding: 20 },
  advice: { color: colors.mediumBlack },
});
