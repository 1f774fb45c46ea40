/*
 * Draws a headed box that plays a list of videos one at a time, with a chip above the player for
 * each title and, for the lifeline type, an offer with a button below. `Films` holds the index of
 * the current video. A pressed chip and the end of a film both pass through `choose`, which sets
 * that index or restarts the film, and then `bringUp` scrolls the row to the chip. The scroll
 * view, the chip positions and the player sit in refs, because handlers alone use them.
 */
import { memo, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { VideoHandle } from '@/platform/VideoView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { fingers, mayGlide } from '@/widgets/fingers';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { CachedVideoPlayer } from './CachedVideoPlayer';

/**
 * The `videoUrl` is also the React key of the chip, so it has to be unique within one list.
 */
export type LobbyInfoVideo = { title: string; videoUrl: string };

type Props = {
  lobbyInfoVideoData?: readonly LobbyInfoVideo[];
  /**
   * Picks the heading and the testID, and decides whether the offer with its button is drawn.
   */
  type: 'lifeline' | 'question';
  /** Opens the lifeline packs. */
  onActionTaken?: () => void;
};

const headings = {
  lifeline: textKeys.whatDifferenceDoesLifelineMakes,
  question: textKeys.typeOfQuestions,
};

/** Short silent films, one after the other, with a chip for each. */
export const LobbyInfoMedia = memo(function LobbyInfoMedia(props: Props) {
  const { lobbyInfoVideoData: videos, type, onActionTaken } = props;
  const colors = useColors();
  const styles = infoMediaStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Covers a missing list as well as an empty one. `Films` relies on this, since it reads
  // `videos[0]` on its first render. The hooks stand above this return because React needs them in
  // the same order on every render.
  if (!videos?.length) return null;
  return (
    <View testID={`lobby.media.${type}`} style={styles.section}>
      <AppText role="heading" style={textStyles(colors).bodyBold}>
        {translationFn(headings[type]).toUpperCase()}
      </AppText>
      <View style={styles.box}>
        <Films videos={videos} />
        {type === 'lifeline' ? (
          <View style={styles.offer}>
            <AppText style={styles.offerText}>
              {translationFn(textKeys.boostWinningWithLifelinePack)}
            </AppText>
            <PrimaryButton
              testID="lobby.media.getNow"
              title={translationFn(textKeys.getNow)}
              color={colors.nonAdaptableDarkText}
              titleColor={colors.nonAdaptableLightText}
              onPress={() => onActionTaken?.()}
              style={styles.offerButton}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
});

function Films({ videos }: { videos: readonly LobbyInfoVideo[] }) {
  const styles = infoMediaStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [chosen, setChosen] = useState(0);
  const chips = useRef<ComponentRef<typeof ScrollView>>(null);
  // The x of the chips within the row, written by their `onLayout`. A ref serves here, as a new
  // position needs no redraw.
  const chipPlaces = useRef<number[]>([]);
  const player = useRef<VideoHandle>(null);
  const choose = (at: number) => {
    // Setting the same index again changes neither state nor url, so the player has to be told to
    // start over. This happens when the chosen chip is pressed, and when a lone film ends: (0 + 1)
    // % 1 is 0 again.
    if (at === chosen) player.current?.playFrom(0);
    setChosen(at);
  };
  // A chip that has not been laid out yet has no position, and the row then goes to its start.
  const bringUp = (at: number) =>
    chips.current?.scrollTo({ x: chipPlaces.current[at] ?? 0, animated: mayGlide });
  return (
    <>
      <ScrollView
        ref={chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.chipRow}
        contentContainerStyle={styles.chips}
      >
        {videos.map(({ title, videoUrl }, at) => (
          <Tappable
            key={videoUrl}
            role="tab"
            aria-selected={at === chosen}
            onLayout={({ nativeEvent }) => (chipPlaces.current[at] = nativeEvent.layout.x)}
            onPress={() => {
              choose(at);
              bringUp(at);
            }}
            style={[styles.chip, at === chosen && styles.chosenChip]}
          >
            <AppText style={at === chosen ? styles.chosenText : styles.chipText}>{title}</AppText>
          </Tappable>
        ))}
      </ScrollView>
      <CachedVideoPlayer
        ref={player}
        url={videos[chosen].videoUrl}
        loadingText={translationFn(textKeys.loadingVideo)}
        volume={0}
        onEnd={() => {
          // Wraps round after the last film: of three, index 2 is followed by (2 + 1) % 3 = 0.
          const next = (chosen + 1) % videos.length;
          choose(next);
          // The film moves on by itself, so the row stays put while fingers are down instead of
          // sliding away under them. A press on a chip scrolls without this check.
          if (!fingers.areDown()) bringUp(next);
        }}
        style={styles.film}
      />
    </>
  );
}

const infoMediaStyles = stylesFor((colors) =>
  StyleSheet.create({
    section: { gap: 10 },
    box: {
      overflow: 'hidden',
      borderRadius: 18,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    chipRow: { flexGrow: 0 },
    chips: { gap: 8, padding: 10 },
    chip: {
      paddingHorizontal: 14,
      paddingVertical: 7,
      borderRadius: 16,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },
    chosenChip: { borderColor: colors.shadesViolet, backgroundColor: colors.shadesViolet },
    chipText: { fontFamily: 'Urbanist-SemiBold', fontSize: 13 },
    chosenText: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 13,
      color: colors.nonAdaptableLightText,
    },
    film: { width: '100%', aspectRatio: 1.77 },
    offer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      backgroundColor: colors.shadesSaffron,
    },
    offerText: {
      flex: 1,
      fontFamily: 'Urbanist-Bold',
      fontSize: 14,
      color: colors.nonAdaptableDarkText,
    },
    offerButton: { minHeight: 40 },
  }),
);
