/*
 * Lays a tinted layer over its parent, with a loader and a message on a card in the middle and a
 * way out beside them. The message is also handed to `useAnnouncement`, so it reaches more than
 * the eye.
 */
import { StyleSheet, View } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { LogoLoader } from './LogoLoader';
import { useAnnouncement } from './useAnnouncement';
import { WayOut } from './WayOut';

/**
 * `onLeave` may be null but not left out, so whoever shows the overlay has to decide whether there
 * is a way out.
 */
type Props = {
  message: string;
  /** As the button that it covers; null where the way back stays in sight. */
  onLeave: (() => void) | null;
};

/** Covers its parent while something runs that nothing may disturb. */
export function LoadingOverlay({ message, onLeave }: Props) {
  const colors = useColors();
  const styles = overlayStyles(colors);
  useAnnouncement(message);
  return (
    <View testID="loadingOverlay" style={[StyleSheet.absoluteFill, styles.layer]}>
      <View style={[styles.card, styles.ground]}>
        <LogoLoader />
        <AppText style={textStyles(colors).bodyMedium}>{message}</AppText>
      </View>
      <WayOut onLeave={onLeave} style={styles.ground} />
    </View>
  );
}

/**
 * The layer's `zIndex` lifts it over siblings that come later in the parent but have a lower one.
 * `ground` is apart from `card` because the way out wears it too, and would be hard to see on the
 * tinted layer without it.
 */
const overlayStyles = stylesFor((colors) =>
  StyleSheet.create({
    layer: {
      zIndex: 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.fillPrimary,
    },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      maxWidth: '85%',
      padding: 16,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },
    ground: { backgroundColor: colors.backgroundSecondary },
  }),
);
