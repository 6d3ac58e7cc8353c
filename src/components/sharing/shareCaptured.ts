import type { Capturable } from '@/components/ui/pictures/CapturableView';

import { shareOnWhatsapp, type ShareRequest } from './shareOnWhatsapp';

/** Shares a picture of the view. When none can be taken, nothing is shared and nothing shown. */
export async function shareCaptured(view: Capturable, share: ShareRequest): Promise<void> {
  const image = await view.capture().catch(() => '');
  if (image) await shareOnWhatsapp({ ...share, image });
}
