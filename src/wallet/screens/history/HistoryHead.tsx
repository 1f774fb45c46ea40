import { View } from 'react-native';
import { useInsets } from '@/platform/Insets';

/** The room that the bar with the filters takes of a list. */
export const HistoryHead = () => <View style={{ height: 126 + useInsets().top }} />;
