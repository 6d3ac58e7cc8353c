/*
 * Checks which texts `firstTextsOf` picks: a path named whole, a group cut short by `${`, and
 * those always wanted.
 */
import { firstTextsOf } from './firstTexts';

test('the first texts are those that the code names, whole or by their group', () => {
  const { hi, en } = firstTextsOf('t("common/close"),t(`WhatsAppAlert/${e}`),get("/leader/me")');

  expect(en).toMatchObject({ 'common/close': 'Close', 'WhatsAppAlert/title': 'WhatsApp' });
  expect(hi['components/RateOrderScreen/5']).toBeTruthy();
  expect(en).not.toHaveProperty(['common/search']);
});
