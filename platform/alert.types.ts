export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertQuestion = {
  title: string;
  message?: string;
  /** One "OK" when absent. */
  buttons?: AlertButton[];
  /** Called when the customer leaves the alert without a button. Without it, only a button closes the alert. */
  onDismiss?: () => void;
};

export type Alert = {
  /** Opens the system's dialog above everything else. */
  show(question: AlertQuestion): void;
};
