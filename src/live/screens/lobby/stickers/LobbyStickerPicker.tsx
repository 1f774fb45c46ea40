/*
 * Shows either a round-cornered button or, once expanded, a panel with two scrolling rows of
 * stickers. It keeps no state: whether it is expanded and which stickers are used come in as
 * props, and presses go out through the two callbacks. A thrown sticker therefore turns pale and
 * dead only when the caller passes its address back in usedStickers.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  /** Addresses of pictures, which also name the stickers. */
  stickers?: readonly string[];
  /**
   * The upper row, shown beside the pass picture. Nothing here checks whether the player has a
   * pass; a press is reported as from the other row.
   */
  proStickers?: readonly string[];
  isStickersExpanded: boolean;
  /** Those that the player has thrown. */
  usedStickers: readonly string[];
  onPressHandler: (stickerUrl: string) => void;
  /**
   * Called by the opening button and by the closing one alike, so the caller has to flip
   * isStickersExpanded and not just set it.
   */
  onStickerExpand: () => void;
};

/** What players throw at each other while they wait: each sticker once. */
export const LobbyStickerPicker = memo(function LobbyStickerPicker(props: Props) {
  const { stickers, proStickers, isStickersExpanded, usedStickers } = props;
  const { onPressHandler, onStickerExpand } = props;
  const colors = useColors();
  const styles = pickerStyles(colors);
  const { bottom } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  // Both lists are needed: if either is missing or empty, not even the button appears. The check
  // stands below the hooks, because React needs them to run in the same order on each render.
  if (!stickers?.length || !proStickers?.length) return null;
  if (!isStickersExpanded) {
    return (
      <Tappable
        testID="lobby.stickers.open"
        label={translationFn(textKeys.stickers)}
        onPress={onStickerExpand}
        style={[styles.button, { bottom }]}
      >
        <Picture source={generalImages.icSticker} style={styles.buttonPicture} />
      </Tappable>
    );
  }
  // Both rows get the same used list, so an address that occurs in both is disabled in both after
  // one throw.
  const row = { usedStickers, onPress: onPressHandler };
  return (
    <View testID="lobby.stickers" style={[styles.panel, { bottom }]}>
      <Row {...row} name={translationFn(textKeys.proStickers)} stickers={proStickers}>
        <View style={styles.pass}>
          <Picture source={generalImages.icPass} resizeMode="contain" style={styles.passPicture} />
          <AppText style={textStyles(colors).caption2Bold}>
            {translationFn(textKeys.proPass)}
          </AppText>
        </View>
      </Row>
      <View style={styles.divider} />
      <View style={styles.lastRow}>
        <Row {...row} name={translationFn(textKeys.stickers)} stickers={stickers} />
        <ImageButton
          testID="lobby.stickers.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          buttonSize={35}
          onPress={onStickerExpand}
          style={styles.close}
        />
      </View>
    </View>
  );
});

type RowProps = {
  /** For screen readers, which tell the stickers apart by their numbers. */
  name: string;
  /**
   * An address may occur only once within a row, as it serves as the React key.
   */
  stickers: readonly string[];
  usedStickers: readonly string[];
  onPress: (stickerUrl: string) => void;
  /**
   * Stands before the scrolling part and so stays in place while the stickers move.
   */
  children?: ReactNode;
};

/**
 * Lays out one line of stickers. The line is 70 high and a picture 50, and each sticker takes 60
 * of the width with its gap of 10.
 */
function Row({ name, stickers, usedStickers, onPress, children }: RowProps) {
  const styles = pickerStyles(useColors());
  return (
    <View style={styles.row}>
      {children}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.stickers}
      >
        {stickers.map((stickerUrl, place) => {
          // Stickers are matched by their whole address, so two addresses of the same picture
          // count as two stickers.
          const isUsed = usedStickers.includes(stickerUrl);
          // The testID keeps just the file name without folder and extension: an address that ends
          // in /smile.png gives lobby.sticker.smile. The spoken label counts from 1, so the
          // sticker at place 0 is read as number 1.
          return (
            <Tappable
              key={stickerUrl}
              testID={`lobby.sticker.${stickerUrl.replace(/^.*\/|\.\w+$/g, '')}`}
              label={`${name} ${place + 1}`}
              disabled={isUsed}
              onPress={() => onPress(stickerUrl)}
              style={isUsed && styles.used}
            >
              <Picture source={{ uri: stickerUrl }} resizeMode="contain" style={styles.sticker} />
            </Tappable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The panel and the button are placed absolutely, so they lie over the lobby and take no room in
 * its layout. Both get their bottom distance at render time from usePageRoom, which is why none is
 * set here.
 */
const pickerStyles = stylesFor((colors) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      left: 16,
      right: 16,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundTertiary,
      boxShadow: '0 6px 24px rgba(0, 0, 0, 0.25)',
    },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', height: 70 },
    lastRow: { flexDirection: 'row', alignItems: 'center' },
    divider: { height: 1, backgroundColor: colors.separatorLessOpaque },
    pass: { width: 66, alignItems: 'center', gap: 2 },
    passPicture: { width: 35, height: 35 },
    stickers: { gap: 10, paddingHorizontal: 10 },
    sticker: { width: 50, height: 50 },
    used: { opacity: 0.2 },
    close: { marginHorizontal: 8 },
    button: {
      position: 'absolute',
      right: 10,
      width: 55,
      height: 55,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundTertiary,
      boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
    },
    buttonPicture: { width: 32, height: 32 },
  }),
);
