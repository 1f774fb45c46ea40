/*
 * Lays out the poster shared by the pages before and after a duel: a title, a category, two
 * players with a mark between them, and at the foot whatever the caller passes as children. The
 * players and the mark move by themselves when they are mounted, and the caller supplies just the
 * data. All of it is wrapped in `OnDark`, and the parts below read their colours with `useColors`.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { OnDark, useColors } from '@/core/theme/useColors';
import { PlayerPhoto } from '@/live/parts/play/PlayerPhoto';
import { Picture } from '@/platform/Picture';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { useGrowth } from '@/widgets/useGrowth';
import { ArenaGround } from './ArenaGround';

export type Poster = {
  own: Contestant;
  other: Contestant;
  /** The service's own picture, where it has one. */
  backgroundUrl?: string;
  /**
   * The value from the record, not the shown word: `useCategoryName` gives the function that turns
   * it into a name. Without it the label is left out.
   */
  category?: string;
};

type Contestant = {
  name: string;
  photo?: string;
  /**
   * Undefined means unknown and hides the chip. A rating of 0 is still shown, which a plain truth
   * test would prevent.
   */
  rating?: number;
  /** Under the rating. */
  note?: ReactNode;
};

type Props = Poster & { title: string; onClose: () => void; children: ReactNode };

/** Two players under a large word, each coming in from their own side. */
export const DuelPoster = (props: Props) => (
  <OnDark>
    <PosterUI {...props} />
  </OnDark>
);

/**
 * Apart from `DuelPoster` because a hook reads only what is provided above its own component:
 * called up there, `useColors` would miss `OnDark`.
 */
function PosterUI(props: Props) {
  const { own, other, backgroundUrl, category, title, onClose, children } = props;
  const colors = useColors();
  const styles = posterStyles(colors);
  const nameOf = useCategoryName();
  // The order is also the depth: the ground, the service's picture over it, then the content. The
  // close button comes last and outside the scroll, so it stays on top and in place. The empty
  // `besideClose` and the gap after it, 38 and 20, keep the title below that button.
  return (
    <Page testID="duel.poster" style={styles.screen}>
      <ArenaGround />
      {backgroundUrl ? (
        <Picture source={{ uri: backgroundUrl }} style={StyleSheet.absoluteFill} />
      ) : null}
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.besideClose} />
        <View style={styles.head}>
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          {category ? <AppText style={styles.category}>{nameOf(category)}</AppText> : null}
        </View>
        <View style={styles.players}>
          <Player {...own} ring={colors.shadesSunsetGold} from={-1} />
          <Versus />
          <Player {...other} ring={colors.shadesNonAdaptableSkyBlueColor} from={1} />
        </View>
        <View style={styles.foot}>{children}</View>
      </PageScroll>
      <CloseButton onClose={onClose} />
    </Page>
  );
}

function CloseButton({ onClose }: Pick<Props, 'onClose'>) {
  const colors = useColors();
  // Being placed absolutely, the button is not moved by the content around it and needs its
  // distance from the top given here.
  const { top } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <ImageButton
      testID="duel.close"
      label={translationFn(textKeys.close)}
      buttonSize={40}
      iconSizePercent={60}
      imageSource={<Icon name="close" />}
      tintColor={colors.nonAdaptableLightText}
      backgroundColor={colors.nonAdaptableMidnightBlue}
      onPress={onClose}
      style={{ position: 'absolute', left: 16, top }}
    />
  );
}

/**
 * `from` is the side a player comes in from: -1 is the left and 1 the right. It must match the
 * order in the row, or the two would cross.
 */
function Player({
  name,
  photo,
  rating,
  note,
  ring,
  from,
}: Contestant & { ring: string; from: 1 | -1 }) {
  const colors = useColors();
  const styles = posterStyles(colors);
  const arrival = useGrowth(500);
  // Turns the growth from 0 to 1 into a shift from 200 units to none. For the left player it
  // starts at -200 and is -100 at 0.5. A transform leaves the layout alone, so the neighbours do
  // not move along.
  const translateX = arrival.interpolate({ inputRange: [0, 1], outputRange: [from * 200, 0] });
  return (
    <Animated.View style={[styles.player, { transform: [{ translateX }] }]}>
      <PlayerPhoto photo={photo} size={104} ring={ring} />
      <AppText numberOfLines={2} style={styles.name}>
        {name}
      </AppText>
      {rating === undefined ? null : (
        <VNRRatingChip rating={rating} vnrBadge={getBadgeForRating(rating)} />
      )}
      {note}
    </Animated.View>
  );
}

function Versus() {
  const styles = posterStyles(useColors());
  // Used directly as the scale, without a range of its own: at 0.5 the mark is drawn 28 wide
  // instead of 56.
  const scale = useGrowth(500, undefined, 350);
  return (
    <Animated.View style={[styles.versus, { transform: [{ scale }] }]}>
      <AppText style={styles.versusText}>VS</AppText>
    </Animated.View>
  );
}

/**
 * Several sizes depend on each other. A name keeps 44, two lines of 22, so that both ratings stand
 * level when just one name wraps. The mark's margin of 24 and half its height of 56 make 52, the
 * middle of the photo of 104, and its radius of 28 makes it a circle. Change one of them and the
 * others must follow.
 */
const posterStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { backgroundColor: colors.shadesNonAdaptableDeepNavy },
    content: { gap: 20 },
    besideClose: { height: 38 },
    // Both take what is left, so that the players stand in the middle.
    head: { flexGrow: 1, flexBasis: 0, alignItems: 'center', gap: 10 },
    foot: { flexGrow: 1, flexBasis: 0, justifyContent: 'flex-end', gap: 12 },
    title: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 38,
      lineHeight: 50,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    category: {
      paddingHorizontal: 14,
      paddingVertical: 5,
      overflow: 'hidden',
      borderRadius: 14,
      fontFamily: 'Urbanist-Bold',
      fontSize: 15,
      color: colors.nonAdaptableDarkText,
      backgroundColor: colors.shadesGoldYellow,
    },
    players: { flexDirection: 'row', alignItems: 'flex-start' },
    player: { flex: 1, alignItems: 'center', gap: 10 },
    name: {
      minHeight: 44,
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 18,
      lineHeight: 22,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    versus: {
      width: 56,
      height: 56,
      marginTop: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 28,
      borderWidth: 3,
      borderColor: colors.shadesGoldYellow,
      backgroundColor: colors.shadesNonAdaptableDeepNavy,
    },
    versusText: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 22,
      lineHeight: 30,
      color: colors.shadesSalmonRed,
    },
  }),
);
