import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { PromotionItem } from '@/api/records/task';

import { mediaTypeOf } from './promotion';
import { runShare, type Share } from './shareSequence';

type Setting = { screen: string; onStarted?(): void; onShared?(item: PromotionItem): void };

const isDownloading = ({ step }: Share) => step === 'download';

/** The running shares of a card or of Home's banner. Each keeps its own post. */
export function usePromotionShares(setting: Setting) {
  const navigation = useNavigation();
  const running = useRef(new Map<string, Share>());
  const [shares, setShares] = useState<Share[]>([]);

  const untilInView = () =>
    new Promise<void>((resolve) => {
      if (navigation.isFocused()) return resolve();
      const stop = navigation.addListener('focus', () => {
        stop();
        resolve();
      });
    });

  async function start(item: PromotionItem, mediaType = mediaTypeOf(item)) {
    const all = running.current;
    const key = `${item.id} ${mediaType}`;
    const isVideo = mediaType === 'Video';
    if (all.has(key) || (isVideo && [...all.values()].some(isDownloading))) return;

    const share: Share = { item, mediaType, step: isVideo ? 'download' : 'media', progress: 0 };
    function update(fields: Partial<Share>) {
      all.set(key, { ...share, ...all.get(key), ...fields });
      setShares([...all.values()]);
    }
    update({});
    await runShare(share, { ...setting, update, untilInView });
    all.delete(key);
    setShares([...all.values()]);
  }

  const progress = shares.find(isDownloading)?.progress ?? 0;
  const showsDownload = progress > 0 && progress < 1;
  return {
    /** While a download's bar shows, a tap shares the picture. */
    share: (item: PromotionItem) => void start(item, showsDownload ? 'Image' : undefined),
    download: showsDownload ? progress : undefined,
    /** A video's share needs the modal only to ask for a tap. */
    inModal:
      shares.find(({ goOn }) => goOn) ?? shares.find(({ mediaType }) => mediaType === 'Image'),
  };
}
