export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** Only a `cancelable` alert closes with the back key or a tap outside, and then says `onDismiss`. */
export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/** At most three buttons, "OK" without any. A new alert takes the place of an open one. */
export type ShowAlert = (
  title?: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

export type AlertRequest = AlertOptions & {
  title?: string;
  message?: string;
  buttons: AlertButton[];
};
