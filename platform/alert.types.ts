import type { TextStyle } from 'react-native';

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

/** The application's typeface, for alerts that the system does not draw. */
export type AlertHostProps = { textStyle?: TextStyle; boldStyle?: TextStyle };

export type Alert = {
  /** Opens the system's dialog above everything else. */
  show(question: AlertQuestion): void;
};
