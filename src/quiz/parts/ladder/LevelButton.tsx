import type { ComponentType } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  levelNumber?: number;
  isCompleted?: boolean;
  isCurrentLevel?: boolean;
  /** Not reached yet: it cannot be pressed, unless it can be bought. */
  isLocked?: boolean;
  /** Of the level that the player is on. */
  correctAnswerCount?: number;
  questionCount?: number;
  onPress?: () => void;
  /** Stands on the level that the player is on. */
  IcMascotIcon?: ComponentType;
  levelIcon?: ImageSourcePropType;
  /** Where in its row the tile stands. */
  sideAlignment?: LevelSide;
  /** Whether the game sells its levels, and this one is still to be bought. */
  showLevelLock?: boolean;
  isLevelLocked?: boolean;
};

export type LevelSide = 'left' | 'center' | 'right';

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** A grey that can be read on the grey of a tile. */
const grey = '#4B4B5C';

/** One level of a ladder. */
export function LevelButton(props: Props) {
  const { levelNumber, isCompleted, isCurrentLevel, isLocked, onPress } = props;
  const { IcMascotIcon, levelIcon, sideAlignment = 'left', showLevelLock, isLevelLocked } = props;
  const { translationFn } = useCustomTranslation();
  const isForSale = Boolean(showLevelLock && isLevelLocked);
  const isHere = !isCompleted && isCurrentLevel;
  const hasPadlock = isForSale && !isCompleted && (!isHere || Boolean(IcMascotIcon));
  const progress = isHere && !isForSale ? getProgress(props) : '';
  const name = `${translationFn(textKeys.level)} ${levelNumber ?? ''}`;
  return (
    <View style={[styles.row, { justifyContent: sides[sideAlignment] }]}>
      <Tappable
        testID={`ladder.level.${levelNumber}`}
        label={progress ? `${name}, ${progress}` : name}
        disabled={isLocked && !isForSale}
        aria-current={isHere ? 'step' : undefined}
        onPress={onPress}
        style={styles.tile}
      >
        {levelIcon === undefined ? null : (
          <Picture source={levelIcon} resizeMode="cover" style={styles.ground} />
        )}
        {hasPadlock ? (
          <View style={styles.number}>
            <Icon name="lock" size={24} color={grey} />
          </View>
        ) : (
          <AppText style={[styles.number, styles.digits, isCompleted && styles.passed]}>
            {levelNumber}
          </AppText>
        )}
        {progress ? (
          <View style={styles.progressPlace}>
            <AppText style={styles.progress}>{progress}</AppText>
          </View>
        ) : null}
        {isHere && IcMascotIcon ? (
          <View style={styles.mascot}>
            <IcMascotIcon />
          </View>
        ) : null}
      </Tappable>
    </View>
  );
}

const getProgress = ({ correctAnswerCount, questionCount }: Props) =>
  correctAnswerCount === undefined || questionCount === undefined
    ? ''
    : `${correctAnswerCount}/${questionCount}`;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '70%', alignSelf: 'center' },
  tile: { width: 98, height: 77 },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  number: { position: 'absolute', top: 15, width: '100%', alignItems: 'center' },
  digits: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: grey, textAlign: 'center' },
  // Some games have light tiles.
  passed: {
    color: '#FFFFFF',
    textShadowColor: '#000000B0',
    // Without it an iPhone draws no shadow.
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 4,
  },
  progressPlace: { position: 'absolute', top: 42, width: '100%', alignItems: 'center' },
  progress: {
    paddingHorizontal: 8,
    borderRadius: 12,
    fontFamily: 'Urbanist-ExtraBold',
    fontSize: 16,
    lineHeight: 22,
    color: '#90EE90',
    backgroundColor: '#1E3328',
  },
  // Its feet on the tile's edge: the number below them can be read.
  mascot: { position: 'absolute', top: -62, left: 14, width: 70, height: 78 },
});
