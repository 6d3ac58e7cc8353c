import { noteCaptured } from './captured';
import type { ViewCapture } from './types';

export const viewCapture: ViewCapture = {
  async capture(view, { quality, result }) {
    const { drawElement } = await import('./drawElement');
    const canvas = await drawElement(view as unknown as HTMLElement);
    const address = canvas.toDataURL('image/jpeg', quality);
    return result === 'base64' ? address.slice(address.indexOf(',') + 1) : noteCaptured(address);
  },
};
