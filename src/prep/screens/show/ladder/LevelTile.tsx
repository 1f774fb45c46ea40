/*
 * Draws one level as a tile, set left, centre or right in a row. Its look comes from two
 * independent facts: where the level lies from the player's current one, and whether it is locked.
 * The first picks the picture, the tint and the mascot, the second puts a lock in place of the
 * number. The tile only reports a press; the caller decides between opening and buying.
 */
import { StyleSheet, View } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { prepareImages } from '@/assets/images/prepare';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { LevelSide } from '@/quiz/parts/ladder/LevelButton';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  /**
   * Also the end of the tile's test id and what its label reads out, so a locked tile still tells
   * its number there.
   */
  quizLevel: number;
  /** The level that the player is on. */
  currentQuizLevel: number;
  /** Still to be bought. */
  isLocked: boolean;
  side: LevelSide;
  /**
   * Called for locked tiles too. Only a level that is ahead and not locked is disabled: with
   * current level 3 and 5 allowed, tile 4 is dead, while tile 6 can be pressed and so lead to the
   * shop.
   */
  onPress: () => void;
};

/**
 * The sides become flex values along a row, so left and right swap where the phone's layout runs
 * from right to left.
 */
const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** One level of the show. */
export function LevelTile({ quizLevel, currentQuizLevel, isLocked, side, onPress }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const isHere = quizLevel === currentQuizLevel;
  const isPassed = quizLevel < currentQuizLevel;
  // Meant for the plain tile only. The current level has a picture of its own and gets no tint,
  // which would paint over its colours.
  const tint = isPassed
    ? colors.shadesNonAdaptablePumpkinOrange
    : colors.shadesNonAdaptableSlateGray;
  // Dark ink goes on the current and the passed tiles, light ink on the grey ones ahead. The lock
  // takes the same colour as the number.
  const ink = isHere || isPassed ? colors.nonAdaptableDarkText : colors.nonAdaptableLightText;
  return (
    <View style={[styles.row, { justifyContent: sides[side] }]}>
      <Tappable
        testID={`show.level.${quizLevel}`}
        label={`${translationFn(textKeys.level)} ${quizLevel}`}
        disabled={quizLevel > currentQuizLevel && !isLocked}
        aria-current={isHere ? 'step' : undefined}
        onPress={onPress}
        style={styles.tile}
      >
        <Picture
          source={isHere ? prepareImages.imgKbcTileCurrent : prepareImages.imgKbcTile}
          tintColor={isHere ? undefined : tint}
          resizeMode="contain"
          style={styles.ground}
        />
        {isLocked ? (
          <View>
            <Icon name="lock" size={24} color={ink} />
          </View>
        ) : (
          <AppText style={[styles.number, { color: ink }]}>{quizLevel}</AppText>
        )}
        {isHere ? (
          <Picture
            source={practiceGamesImages.imgMascotLevel}
            resizeMode="contain"
            style={styles.mascot}
          />
        ) : null}
      </Tappable>
    </View>
  );
}

/**
 * Shared by the tile and its ground, so that the picture fills the whole tile despite the lower
 * padding. The mascot's numbers rest on it too: 14 from the left plus half of its 70 is 49, the
 * middle of 98, and from -64 its 78 reach 14 into the tile.
 */
const SIZE = { width: 98, height: 77 };

/**
 * The lower padding lifts the number or the lock above the middle of the tile; the ground and the
 * mascot are placed absolutely and do not move with it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '70%', alignSelf: 'center' },
  tile: {
    ...SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 12,
  },
  // A phone would take shares of what lies inside of the padding.
  ground: { position: 'absolute', top: 0, ...SIZE },
  number: { fontFamily: 'Urbanist-Bold', fontSize: 24 },
  // Its feet on the tile's edge: the number below them can be read.
  mascot: { position: 'absolute', top: -64, left: 14, width: 70, height: 78 },
});
