export type ToastLength = 'short' | 'long';
export type ToastPlace = 'top' | 'center' | 'bottom';

export type SystemToast = {
  show(text: string, length: ToastLength, place?: ToastPlace): void;
};

export type SystemToastRequest = { text: string; length: ToastLength; place: ToastPlace };

export type ToastType = 'info' | 'success' | 'success2';

export type AppToast = {
  type: ToastType;
  text1: string;
  visibilityTime: number;
  position: 'top' | 'bottom';
  /** The height that it leaves free at its edge, for a button that must not lie beneath it. */
  clearance: number;
};
