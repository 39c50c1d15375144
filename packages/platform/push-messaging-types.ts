export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

export type TappedNotification = {
  /** The same however often the tap is told. */
  id: string;
  title?: string | null;
  subtitle?: string | null;
  body?: string | null;
  /** As the sender has written it. */
  data: unknown;
};

export type PushMessaging = {
  /** Rejects when the service or the device has none. */
  getToken(): Promise<string>;
  getPermission(): Promise<PermissionStatus>;
  requestPermission(): Promise<PermissionStatus>;
  /** Messages that arrive while no screen is open. */
  setBackgroundMessageHandler(handler: (message: unknown) => void): void;
  /** Whose tap has started the app. */
  getLaunchNotification(): Promise<TappedNotification | undefined>;
  /** For taps while the app runs. Returns what ends it. */
  addTapListener(onTap: (notification: TappedNotification) => void): () => void;
};
