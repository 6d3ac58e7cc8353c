import type { LocalFile } from '../files/types';
import type { APP_PACKAGES } from './packages';

export type OtherApp = keyof typeof APP_PACKAGES;

export type FileShare = {
  app: 'whatsapp' | 'whatsappBusiness';
  files: LocalFile[];
  message?: string;
  /** Country code and number, without "+". Without one the leader picks the chat. */
  recipient?: string;
};

export type Sharing = {
  /** Never fails. A browser counts as having WhatsApp and nothing else. */
  isInstalled(app: OtherApp): Promise<boolean>;
  /** A browser opens another app only shortly after a tap: true once it is too late. */
  needsTap(): boolean;
  /** A share that the leader cancels counts as finished. */
  shareFiles(share: FileShare): Promise<void>;
};
