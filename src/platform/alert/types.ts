export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** Only a `cancelable` alert closes with the back key or a tap outside, and then says `onDismiss`. */
export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

export type AlertRequest = AlertOptions & {
  title: string;
  message?: string;
  buttons: AlertButton[];
};

/** The system's own, which draws one at a time: a new one takes the place of an open one. */
export type SystemAlert = { show(alert: AlertRequest): void };
