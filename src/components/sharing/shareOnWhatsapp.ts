import { showAlert } from '@/platform/alert';
import { sharing } from '@/platform/sharing';

import { SharingTexts } from './hindi';
import { shareEntitiesOnWhatsApp, shareEntityOnWhatsApp, shareTextonWhatsApp } from './shares';

export const WhatsappContentType = {
  text: 'TEXT',
  singleImg: 'IMAGE',
  multiImg: 'IMAGES',
} as const;

export const InvokeType = {
  both: 'BOTH',
  whatsappBiz: 'WHATSAPP_BIZ',
  whatsapp: 'WHATSAPP',
  none: 'PLEASE_INSTALL',
} as const;

export type ShareRequest = {
  message?: string | null;
  image?: string | null;
  images?: string[] | null;
  phoneNumber?: string | null;
  /** Without it, the installed apps decide. */
  invoke?: (typeof InvokeType)[keyof typeof InvokeType];
};

async function installedApps() {
  const hasBusiness = await sharing.isInstalled('whatsappBusiness');
  const hasWhatsApp = await sharing.isInstalled('whatsapp');
  return { hasBusiness, hasWhatsApp };
}

function askToInstall() {
  showAlert('Whatsapp', SharingTexts.installWhatsApp, [{ text: 'Ok' }], {
    cancelable: true,
  });
}

/** Lets the leader choose where both apps are installed. The business app gets the text alone. */
export async function shareOnWhatsAppOrBiz(message?: string, image?: string | null): Promise<void> {
  const { hasBusiness, hasWhatsApp } = await installedApps();
  const toBusiness = () => void shareTextonWhatsApp(message);
  const toWhatsApp = () =>
    void (image ? shareEntityOnWhatsApp(message, image) : shareTextonWhatsApp(message));

  if (hasBusiness && hasWhatsApp) {
    const choices = [
      { text: 'Whatsapp', onPress: toWhatsApp },
      { text: 'Whatsapp Business', onPress: toBusiness },
    ];
    showAlert('Whatsapp', SharingTexts.whichApp, choices, { cancelable: false });
  } else if (hasBusiness) toBusiness();
  else if (hasWhatsApp) toWhatsApp();
  else askToInstall();
}

function contentTypeOf({ image, images }: ShareRequest) {
  if (images?.length) return WhatsappContentType.multiImg;
  return image ? WhatsappContentType.singleImg : WhatsappContentType.text;
}

/** Settles when the share has been started, and never fails. */
export async function shareOnWhatsapp(request: ShareRequest): Promise<void> {
  const { image, images, phoneNumber, invoke } = request;
  const message = request.message ?? '';
  const content = contentTypeOf(request);
  const { hasBusiness, hasWhatsApp } = await installedApps();
  const byWhatsAppAlone = hasWhatsApp ? InvokeType.whatsapp : InvokeType.none;
  const target = invoke ?? (hasBusiness ? InvokeType.both : byWhatsAppAlone);

  if (target === InvokeType.none) askToInstall();
  else if (target === InvokeType.both) void shareOnWhatsAppOrBiz(message, image);
  else if (content === WhatsappContentType.text) void shareTextonWhatsApp(message, phoneNumber);
  else if (content === WhatsappContentType.multiImg) {
    if (hasWhatsApp || hasBusiness) void shareEntitiesOnWhatsApp(message, images ?? []);
  } else if (target === InvokeType.whatsappBiz) void shareTextonWhatsApp(message);
  else void shareEntityOnWhatsApp(message, image ?? '', phoneNumber);
}
