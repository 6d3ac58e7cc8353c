/*
 * Turns a pasted image file into an object URL and hands it to `onImage` in place of the browser's
 * own paste.
 */
import type { ClipboardEvent } from 'react';

import type { KeyboardImagesProps } from './KeyboardImages.types';

const WITHOUT_A_BOX = { display: 'contents' };

export function KeyboardImages({ onImage, children }: KeyboardImagesProps) {
  function paste(event: ClipboardEvent) {
    const { clipboardData } = event;
    const file = Array.from(clipboardData.files).find(({ type }) => type.startsWith('image/'));
    // Without an image file the paste keeps its default, so plain text still lands in the field.
    if (!file) return;
    event.preventDefault();
    const link = /^https:\/\/\S+/m.exec(clipboardData.getData('text/uri-list'))?.[0];
    onImage({ uri: URL.createObjectURL(file), name: file.name, type: file.type, link });
  }

  return (
    <div style={WITHOUT_A_BOX} onPaste={paste}>
      {children}
    </div>
  );
}
