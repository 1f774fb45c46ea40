import { StyleSheet, View } from 'react-native';
import { prepareImages } from '@/assets/images/prepare';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import type { LevelInfo } from '@/core/store/general';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { LevelLadder } from '@/quiz/parts/ladder/LevelLadder';
import { PracticeGamesHeader } from '@/quiz/parts/ladder/PracticeGamesHeader';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Tappable } from '@/widgets/Tappable';
import type { PrepareLevel } from '../../services/levelInfo';
import { LevelTile } from './LevelTile';

type Props = {
  levels?: readonly PrepareLevel[];
  phase: LoadedPhase;
  info: LevelInfo;
  mute: boolean;
  changeMute: () => void;
  isBannerSeen: boolean;
  onBannerClose: () => void;
  onRetry: () => void;
  onLevelPress: (level: PrepareLevel, quizLevel: number) => void;
  onBuyPress: () => void;
};

export function KbcLevelSelectionUI(props: Props) {
  const { levels, phase, info, mute, changeMute, isBannerSeen } = props;
  const { onRetry, onLevelPress, onBuyPress } = props;
  const styles = levelSelectionStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { currentQuizLevel, lastSetAllowedToParticipate, userCurrentLevelInfo } = info;
  return (
    <View style={styles.screen}>
      <PracticeGamesHeader
        gameName={translationFn(textKeys.kbc)}
        showMuteIcon
        mute={mute}
        changeMute={changeMute}
        showSetBuyButton={levels !== undefined}
        setType="kaun_banega_crorepati"
        onClickBuy={onBuyPress}
      />
      {levels && !isBannerSeen ? <Banner {...props} /> : null}
      {levels ? (
        <LevelLadder
          levels={levels}
          startAt={currentQuizLevel}
          renderLevel={(level, quizLevel, side) => (
            <LevelTile
              quizLevel={quizLevel}
              currentQuizLevel={currentQuizLevel}
              isLocked={quizLevel > lastSetAllowedToParticipate}
              side={side}
              onPress={() => onLevelPress(level, quizLevel)}
            />
          )}
        />
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
      {levels ? <Company count={userCurrentLevelInfo.participantCount} /> : null}
    </View>
  );
}

/** Tells once that there are more levels to be had. */
function Banner({ onBuyPress, onBannerClose }: Props) {
  const colors = useColors();
  const styles = levelSelectionStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.banner}>
      <Tappable testID="show.banner" onPress={onBuyPress} style={styles.bannerPicture}>
        <Picture source={prepareImages.kbcBanner} resizeMode="cover" style={styles.picture} />
        <AppText style={[textStyles(colors).headlineBold, styles.bannerText]}>
          {translationFn(textKeys.unlockMoreSets)}
        </AppText>
      </Tappable>
      <ImageButton
        testID="show.banner.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        buttonSize={32}
        tintColor={colors.nonAdaptableLightText}
        backgroundColor={colors.nonAdaptableBackdrop}
        onPress={onBannerClose}
        style={styles.bannerClose}
      />
    </View>
  );
}

/** How many others have been in the player's level. */
function Company({ count = 0 }: { count?: number }) {
  const colors = useColors();
  const styles = levelSelectionStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  if (count <= 0) return null;
  return (
    <View style={[styles.company, { paddingBottom: 10 + bottom }]}>
      <AppText style={[textStyles(colors).bodySemiBold, styles.companyText]}>
        <AppText style={styles.count}>{`${count}+ `}</AppText>
        {translationFn(textKeys.usersHadPlayedThisLevelAlready)}
      </AppText>
    </View>
  );
}

const levelSelectionStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.shadesNonAdaptableDarkSlateBlue },
    absent: { flex: 1 },
    banner: { width: '90%', maxWidth: 480, alignSelf: 'center', marginVertical: 8 },
    bannerPicture: { height: 96, justifyContent: 'center', borderRadius: 18, overflow: 'hidden' },
    picture: { position: 'absolute', width: '100%', height: '100%' },
    bannerText: { maxWidth: '60%', paddingStart: 18, color: colors.nonAdaptableLightText },
    bannerClose: { position: 'absolute', top: 6, right: 6 },
    company: { paddingTop: 10, paddingHorizontal: 16, backgroundColor: colors.shadesOrange },
    companyText: { textAlign: 'center', color: colors.nonAdaptableDarkText },
    count: { fontFamily: 'Urbanist-ExtraBold' },
  }),
);
