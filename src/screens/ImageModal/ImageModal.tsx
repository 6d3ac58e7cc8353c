import { useEffect, useEffectEvent, useState } from 'react';

import type { ReceivedParams } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { ImageViewer } from './ImageViewer';

function readPictures({ imageList, imageIndex, is_remote }: ReceivedParams<'ImageModal'>) {
  const field = is_remote === false ? 'uri' : 'url';
  const pictures = Array.isArray(imageList) ? imageList.map((one) => one?.[field] ?? '') : [];
  const wished = Number(imageIndex);
  return { pictures, firstShown: wished in pictures ? wished : 0 };
}

export function ImageModal() {
  const params = useRouteParams<'ImageModal'>();
  const { goBack } = useAppNavigation();
  const [{ pictures, firstShown }] = useState(() => readPictures(params));
  const { deleteImageCallback } = params;
  const isEmpty = pictures.length === 0;

  // A link can open the viewer, but can't carry pictures.
  const leave = useEffectEvent(() => goBack());
  useEffect(() => {
    if (!isEmpty) return;
    // At a cold start the navigator is ready only after its first screen's effects.
    const timer = setTimeout(() => leave());
    return () => clearTimeout(timer);
  }, [isEmpty]);

  if (isEmpty) return null;
  return (
    <ImageViewer
      pictures={pictures}
      firstShown={firstShown}
      onClose={goBack}
      onDelete={typeof deleteImageCallback === 'function' ? deleteImageCallback : undefined}
    />
  );
}
