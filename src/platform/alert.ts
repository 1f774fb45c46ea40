import { Alert, type AlertButton } from 'react-native';

/** The system's own dialog. Without buttons it has one that closes it. */
export const alert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  Alert.alert(title, message, buttons);
