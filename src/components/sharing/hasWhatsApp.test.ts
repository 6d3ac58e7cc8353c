/*
 * Pretends that one app is installed and checks the answer, the alert and its buttons.
 */
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';

import { lastAlert, pressInAlert } from '../../../testing/feedback';
import { hasWhatsAppOrAlert } from './hasWhatsApp';

/**
 * Only the named app counts as installed, so naming the business app leaves WhatsApp itself
 * missing.
 */
const install = (name: string) =>
  jest.spyOn(sharing, 'isInstalled').mockImplementation(async (app) => app === name);

test('with WhatsApp nothing is said', async () => {
  install('whatsapp');
  expect(await hasWhatsAppOrAlert()).toBe(true);
  expect(lastAlert()).toBeUndefined();
});

test('the business app alone is not enough, and the alert leads to the store on request', async () => {
  install('whatsappBusiness');
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();

  expect(await hasWhatsAppOrAlert()).toBe(false);
  // Without the option the close button is the only one, so the rest has to be empty.
  const [close = '', ...others] = lastAlert()?.buttons ?? [];
  expect(others).toEqual([]);
  await pressInAlert(close);

  await hasWhatsAppOrAlert({ offersInstall: true });
  // The label is the Hindi text of the install button, which only the option adds.
  void pressInAlert('इंस्टॉल');
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining('details?id=com.whatsapp'));
});
