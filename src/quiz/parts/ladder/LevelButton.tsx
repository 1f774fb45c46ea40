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

const grey = '#808080';

/** One level of a ladder. */
export function LevelButton(props: Props) {
  const { levelNumber, isCompleted, isCurrentLevel, isLocked, onPress } = props;
  const { IcMascotIcon, levelIcon, sideAlignment = 'left', showLevelLock, isLevelLocked } = props;
  const { translationFn } = useCustomTranslation();
  const isForSale = Boolean(showLevelLock && isLevelLocked);
  const isHere = !isCompleted && isCurrentLevel;
  const hasPadlock = isForSale && !isCompleted && (!isHere || Boolean(IcMascotIcon));
  return (
    <View style={[styles.row, { justifyContent: sides[sideAlignment] }]}>
      <Tappable
        testID={`ladder.level.${levelNumber}`}
        label={`${translationFn(textKeys.level)} ${levelNumber ?? ''}`}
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
        {isHere ? <Progress {...props} isForSale={isForSale} /> : null}
        {isHere && IcMascotIcon ? (
          <View style={styles.mascot}>
            <IcMascotIcon />
          </View>
        ) : null}
      </Tappable>
    </View>
  );
}

function Progress(props: Props & { isForSale: boolean }) {
  const { correctAnswerCount, questionCount, isForSale } = props;
  if (correctAnswerCount === undefined || questionCount === undefined || isForSale) return null;
  return <AppText style={styles.progress}>{`${correctAnswerCount}/${questionCount}`}</AppText>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '70%', alignSelf: 'center' },
  tile: { width: 98, height: 77 },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  number: { position: 'absolute', top: 15, width: '100%', alignItems: 'center' },
  digits: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: grey, textAlign: 'center' },
  passed: { color: '#FFFFFF' },
  progress: {
    position: 'absolute',
    top: 40,
    left: 35,
    fontFamily: 'Urbanist-ExtraBold',
    fontSize: 20,
    color: '#90EE90',
  },
  mascot: { position: 'absolute', top: -60, left: 10, width: 90, height: 100 },
});
