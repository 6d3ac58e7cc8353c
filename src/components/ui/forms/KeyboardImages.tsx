import { TextInputWrapper } from 'expo-paste-input';

import type { KeyboardImagesProps } from './KeyboardImages.types';

/** Reports an image that the keyboard or the clipboard inserts into the field inside. */
export function KeyboardImages({ onImage, children }: KeyboardImagesProps) {
  return (
    <TextInputWrapper
      onPaste={(pasted) => {
        const [uri] = pasted.type === 'images' ? pasted.uris : [];
        if (uri) onImage({ uri, name: uri.split('/').pop() });
      }}
    >
      {children}
    </TextInputWrapper>
  );
}
