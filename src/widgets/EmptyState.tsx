import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useAppProvider } from '@/core/services/useAppProvider';
import { Picture } from '@/platform/Picture';
import { AppText } from './AppText';
import { useIsLow } from './page/useIsLow';

type Props = {
  text: string;
  /** The searching owl unless another is given. */
  picture?: ImageSourcePropType;
  /** What the player can do about it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  testID?: string;
};

/** A place in which there is nothing to show, and why. */
export function EmptyState({ text, picture, children, style, ...box }: Props) {
  const ownPicture = useEmptyPicture();
  const isLow = useIsLow();
  return (
    <View {...box} style={[styles.box, isLow && styles.lowBox, style]}>
      <Picture
        source={picture ?? ownPicture}
        resizeMode="contain"
        style={[styles.picture, isLow && styles.lowPicture]}
      />
      <AppText style={styles.text}>{text}</AppText>
      {children}
    </View>
  );
}

export function useEmptyPicture(): ImageSourcePropType {
  const { darkMode } = useAppProvider();
  return darkMode ? generalImages.imgEmptyDark : generalImages.imgEmptyLight;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  picture: { width: 250, maxWidth: '100%', height: 150 },
  // The button below it has to be in sight, also under the head of a list.
  lowBox: { gap: 12, padding: 12 },
  lowPicture: { height: 100 },
  text: { maxWidth: 320, fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
