import { showAlert } from '@/platform/alert';
import type { PhotoSource } from '@/platform/photos/types';

/** Camera or gallery? A tap beside the question ends it without an answer. */
export function askPhotoSource(onAnswer: (source: PhotoSource) => void): void {
  const sources = [
    { text: 'कैमरे से', onPress: () => onAnswer('camera') },
    { text: 'गैलरी से', onPress: () => onAnswer('gallery') },
  ];
  showAlert('Upload Photo', 'आप कहाँ से फ़ोटो चुनना चाहते हैं?', sources, { cancelable: true });
}
