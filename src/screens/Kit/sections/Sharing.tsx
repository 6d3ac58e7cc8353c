/*
 * Puts the app's sharing and permission calls behind triggers, so each can be tried by hand. A
 * press on a sharing trigger runs shareOnWhatsapp through runWithStoragePermission with a sample
 * message and number; a permission trigger asks for its permission and toasts the result.
 */
import { runWithStoragePermission } from '@/components/sharing/runWithStoragePermission';
import { shareOnWhatsapp, type ShareRequest } from '@/components/sharing/shareOnWhatsapp';
import { permissions } from '@/platform/permissions';
import { localOrigin } from '@/platform/settings';
import { showShortToast } from '@/platform/toast';

import { Specimen } from '../Specimen';
import { Trigger } from '../Trigger';
import { useSample } from '../useSample';

/**
 * Two addresses that differ only in their motif. The first also serves alone, for the single
 * picture.
 */
const PICTURES = ['basket', 'gift'].map(
  (motif) => `${localOrigin}/media/picture.webp?motif=${motif}`,
);

export function Sharing() {
  const message = useSample()('offer');
  // Called while rendering, it only builds the press handler; nothing is shared before the press.
  // The request is spread last, so its fields win over the sample ones.
  const share = (request: ShareRequest) => () =>
    runWithStoragePermission(shareOnWhatsapp, { message, phoneNumber: '9876543210', ...request });

  return (
    <>
      <Specimen name="shareOnWhatsapp: see the phone page's outbox" row>
        <Trigger name="Share text" onPress={share({})} />
        <Trigger name="Share picture" onPress={share({ image: PICTURES[0] })} />
        <Trigger name="Share several" onPress={share({ images: PICTURES })} />
      </Specimen>
      <Specimen name="Permissions" row>
        {(['location', 'notifications'] as const).map((permission) => (
          <Trigger
            key={permission}
            name={permission}
            onPress={async () => showShortToast(await permissions.request(permission))}
          />
        ))}
        <Trigger name="Open settings" onPress={permissions.openSettings} />
      </Specimen>
    </>
  );
}
