import { showAlert } from '@/platform/alert';
import type { PhotoSource } from '@/platform/photos/types';

import { PhotosTexts } from './hindi';

/** Camera or gallery? A tap beside the question ends it without an answer. */
export function askPhotoSource(onAnswer: (source: PhotoSource) => void): void {
  const sources = [
    { text: PhotosTexts.fromCamera, onPress: () => onAnswer('camera') },
    { text: PhotosTexts.fromGallery, onPress: () => onAnswer('gallery') },
  ];
  showAlert('Upload Photo', PhotosTexts.whereFrom, sources, { cancelable: true });
}
