import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';
import { whatsAppSendLink } from '@/platform/sharing/sendLink';
import type { FileShare } from '@/platform/sharing/types';

// No share reports a failure: the leader sees whether WhatsApp opened.

type Phone = string | null | undefined;

const FILE_NAME = 'test';

/** "91" and the ten digits, or the empty text for no recipient. */
export function toWhatsAppNumber(phone: Phone): string {
  if (phone?.length === 10) return `91${phone}`;
  if (phone?.length === 12) return phone;
  return phone?.length === 13 ? phone.slice(1) : '';
}

export async function shareTextonWhatsApp(message = '', phone?: Phone): Promise<void> {
  try {
    await links.openURL(whatsAppSendLink(message, phone ? `+91${phone}` : undefined));
  } catch {}
}

/** Opens the chat with a ten-digit number. */
export async function openWhatsAppChat(phone: Phone): Promise<void> {
  try {
    await links.openURL(`whatsapp://send?phone=+91${encodeURIComponent(phone ?? '')}`);
  } catch {}
}

/** Settles once the pictures are on the phone; WhatsApp's own screen follows. */
async function sharePictures(images: string[], assumedType: string, to: Omit<FileShare, 'files'>) {
  try {
    const downloads = images.map((image) => files.download(image, FILE_NAME, assumedType));
    sharing.shareFiles({ ...to, files: await Promise.all(downloads) }).catch(() => {});
  } catch {}
}

const imageShareTo =
  (app: FileShare['app']) =>
  (message = '', image = '', phone?: Phone) =>
    sharePictures([image], 'image/png', { app, message, recipient: toWhatsAppNumber(phone) });

export const shareEntityOnWhatsApp = imageShareTo('whatsapp');
export const shareEntityWhatsAppBusiness = imageShareTo('whatsappBusiness');

/** Settles at once. Shares all of the pictures or none of them; without pictures, the message alone. */
export async function shareEntitiesOnWhatsApp(message = '', images: string[] = []): Promise<void> {
  if (images.length > 0) void sharePictures(images, 'image/jpeg', { app: 'whatsapp', message });
  else if (message.trim()) void shareTextonWhatsApp(message);
}
