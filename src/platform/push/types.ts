export type PushMessage = { title?: string; body?: string; data?: Record<string, string> };

export type NotificationChannel = {
  id: string;
  name: string;
  description: string;
  /** On Android's scale: 4 is high. */
  importance: number;
  showBadge: boolean;
  sound?: string;
};

export type Push = {
  getToken(): Promise<string>;
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Hears messages while the app is in the foreground; returns the way to stop. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  setBackgroundMessageHandler(handler: (message: PushMessage) => void): void;
};
