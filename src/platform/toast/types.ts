export type SystemToast = {
  show(text: string, length: 'short' | 'long', place?: 'top' | 'center' | 'bottom'): void;
};
