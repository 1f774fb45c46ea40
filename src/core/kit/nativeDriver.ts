import { Platform } from 'react-native';

/** Whether the phone itself runs animations; a browser has nothing of the kind. */
export const nativeDriver = Platform.OS !== 'web';
