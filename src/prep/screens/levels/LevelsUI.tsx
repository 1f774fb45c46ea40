import type { ComponentProps } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { LevelInfo } from '@/core/store/general';
import { OnDark } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { LevelButton } from '@/quiz/parts/ladder/LevelButton';
import { LevelLadder } from '@/quiz/parts/ladder/LevelLadder';
import { PracticeGamesHeader } from '@/quiz/parts/ladder/PracticeGamesHeader';
import { AbsentState } from '@/widgets/AbsentState';
import type { SetType } from '../../services/families';
import type { PrepareLevel } from '../../services/levelInfo';
import { Company } from './Company';
import { SetsBanner } from './SetsBanner';

type Props = {
  setType: SetType;
  levels?: readonly PrepareLevel[];
  phase: LoadedPhase;
  info: LevelInfo;
  header: ComponentProps<typeof PracticeGamesHeader>;
  banner: ImageSourcePropType;
  hasWords?: boolean;
  isBannerSeen: boolean;
  onBannerClose: () => void;
  /** The tile of a level that has been passed. */
  passedTile: ImageSourcePropType;
  onRetry: () => void;
  /** Places count from 1. */
  onLevelPress: (level: PrepareLevel, place: number) => void;
  onBuyPress: () => void;
};

/** The ladder of fastest finger first, and of each paper of an exam. */
export function LevelsUI(props: Props) {
  const { setType, levels, phase, info, header, banner, isBannerSeen, onRetry } = props;
  const { currentQuizLevel } = info;
  return (
    <View style={styles.screen}>
      <PracticeGamesHeader
        {...header}
        headerColor="#1E1E1E"
        showSetBuyButton={levels !== undefined}
        setType={setType}
        onClickBuy={props.onBuyPress}
      />
      {levels && !isBannerSeen ? <SetsBanner {...props} picture={banner} /> : null}
      {levels ? (
        <LevelLadder
          levels={levels}
          startAt={currentQuizLevel}
          renderLevel={(level, place, side) => (
            <Level {...props} level={level} place={place} sideAlignment={side} />
          )}
        />
      ) : (
        <OnDark>
          <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
        </OnDark>
      )}
      {levels ? <Company count={info.userCurrentLevelInfo.participantCount} /> : null}
    </View>
  );
}

type LevelProps = Props &
  Pick<ComponentProps<typeof LevelButton>, 'sideAlignment'> & {
    level: PrepareLevel;
    place: number;
  };

function Level({ info, level, place, sideAlignment, passedTile, onLevelPress }: LevelProps) {
  const { currentQuizLevel, lastSetAllowedToParticipate, userCurrentLevelInfo } = info;
  const isCompleted = place < currentQuizLevel;
  return (
    <LevelButton
      levelNumber={level.quizLevel}
      isCompleted={isCompleted}
      isCurrentLevel={place === currentQuizLevel}
      isLocked={place > currentQuizLevel}
      showLevelLock
      isLevelLocked={place > lastSetAllowedToParticipate}
      correctAnswerCount={userCurrentLevelInfo.correctAnswerCount}
      questionCount={userCurrentLevelInfo.questionCount}
      IcMascotIcon={Mascot}
      levelIcon={isCompleted ? passedTile : practiceGamesImages.lockedLevel}
      sideAlignment={sideAlignment}
      onPress={() => onLevelPress(level, place)}
    />
  );
}

const Mascot = () => (
  <Picture source={practiceGamesImages.imgMascotLevel} resizeMode="contain" style={styles.mascot} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#131F24' },
  absent: { flex: 1 },
  mascot: { width: '100%', height: '100%' },
});
