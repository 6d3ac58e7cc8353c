import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';
import { APP_PACKAGES } from '@/platform/sharing/packages';

const STORE_PAGE = `https://play.google.com/store/apps/details?id=${APP_PACKAGES.whatsapp}`;

/** The business app doesn't count. Never fails. */
export const hasWhatsApp = () => sharing.isInstalled('whatsapp');

/** Tells the leader when it is missing, on request with a button to its page in the store. */
export async function hasWhatsAppOrAlert({ offersInstall = false } = {}): Promise<boolean> {
  if (await hasWhatsApp()) return true;

  const close = { text: t('WhatsAppAlert/onCloseText') };
  const install = {
    text: t('WhatsAppAlert/onInstallText'),
    onPress: () => void links.openURL(STORE_PAGE).catch(() => {}),
  };
  const buttons = offersInstall ? [close, install] : [close];
  showAlert(t('WhatsAppAlert/title'), t('WhatsAppAlert/message'), buttons, { cancelable: true });
  return false;
}
