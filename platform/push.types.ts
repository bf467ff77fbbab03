export type PushMessage = {
  notification?: {
    title?: string;
    body?: string;
    data?: { action?: string };
    _data?: { action?: string };
  };
  data?: { action?: string };
};

type RemoveListener = () => void;

/** What returns a promise rejects when the phone or the push service fails; the others never throw. */
export type Push = {
  /** 1 when the customer allows notifications. */
  getPermission(): Promise<number>;
  requestPermission(): Promise<number>;
  registerDevice(): Promise<void>;
  isRegistered(): boolean;
  unregisterDevice(): Promise<void>;
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): RemoveListener;
  subscribeTopic(topic: string): Promise<void>;
  unsubscribeTopic(topic: string): Promise<void>;
  /** Messages that arrive while the application is in the foreground. */
  onMessage(listener: (message: PushMessage) => void): RemoveListener;
  /** Notifications that the customer opens while the application is in the background. */
  onOpened(listener: (message: PushMessage) => void): RemoveListener;
  /** The notification that started the application. */
  getInitial(): Promise<PushMessage | null>;
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
};
