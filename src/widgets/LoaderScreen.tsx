import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from './AppText';
import { useEmptyPicture } from './EmptyState';
import { LogoLoader } from './LogoLoader';
import { WayOut } from './WayOut';

type Props = {
  /** Once this is false there was nothing to show. */
  isLoading: boolean;
  /** Out of what loads for long; for screens without a bar that leads back. */
  onLeave?: () => void;
  /** Under the text, or in its place. */
  children?: ReactNode;
  isDefaultTextToShow?: boolean;
};

/** Fills its place with a loader, then says that there is nothing. */
export function LoaderScreen(props: Props) {
  const { isLoading, onLeave, children, isDefaultTextToShow = true } = props;
  const styles = loaderScreenStyles(useColors());
  const picture = useEmptyPicture();
  const { translationFn } = useCustomTranslation();
  if (isLoading) {
    return (
      <View testID="loaderScreen.loading" style={styles.screen}>
        <LogoLoader size={70} />
        <WayOut onLeave={onLeave} />
      </View>
    );
  }
  return (
    <View testID="loaderScreen.empty" style={styles.screen}>
      <View style={styles.pictureArea}>
        <Picture source={picture} resizeMode="contain" style={styles.picture} />
      </View>
      {isDefaultTextToShow ? (
        <AppText style={styles.text}>{translationFn(textKeys.contentNotFound)}</AppText>
      ) : null}
      {children}
    </View>
  );
}

const loaderScreenStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.backgroundThemePrimary,
    },
    pictureArea: {
      width: '100%',
      maxHeight: '55%',
      alignItems: 'center',
      justifyContent: 'center',
      paddingBottom: 24,
    },
    // Without `auto` the file's own height counts.
    picture: { width: '85%', maxWidth: 360, height: 'auto', maxHeight: '100%', aspectRatio: 5 / 3 },
    text: { paddingHorizontal: 20, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  }),
);
