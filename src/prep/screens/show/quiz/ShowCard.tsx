/*
 * Shows the question card and swaps its content as the play moves on: question, verdict,
 * explanation, time up or a failed sending. ShowCard builds the frame and places the clock over
 * its upper edge; Face then chooses one content component by the face alone. Whether the answer
 * was right comes from the face during the verdict, but from isWon during the explanation, when
 * the face no longer tells. The content scrolls, so a long explanation cannot push the options
 * away.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { quizImages } from '@/assets/images/quiz';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { useSpokenVerdict } from '@/quiz/parts/useSpokenVerdict';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SpokenText } from '@/widgets/SpokenText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';
import { useTroubleText } from '@/widgets/useTroubleText';
import { useIsLow } from '@/widgets/page/useIsLow';
import { isCorrectOption, type KbcQuestion } from '../../../rules/showQuestion';
import type { ShowProps } from './KbcParticipationUI';

/** The card with the question and what follows it, under the clock. */
export function ShowCard(props: ShowProps) {
  // isFlipped serves as the key of Turning, so a flip mounts the card anew and its growth starts
  // from 0 again. The clock stands outside Turning and after it: it does not turn with the card
  // and is painted on top.
  const { face, board, clock, isFlipped } = props;
  const styles = showCardStyles(useColors());
  return (
    <View style={styles.place}>
      <Turning key={String(isFlipped)} isOn={isFlipped}>
        <View testID={`show.card.${face}`} style={styles.card}>
          <ScrollView contentContainerStyle={styles.content}>
            <Face {...props} question={board.question} />
          </ScrollView>
        </View>
      </Turning>
      <View style={styles.clock}>{clock}</View>
    </View>
  );
}

type TurningProps = { isOn?: boolean; children: React.ReactNode };

/** Turns the card round when the player has flipped the question. */
function Turning({ isOn = false, children }: TurningProps) {
  // A card that was not flipped gets a duration of 0 and no transform at all, so it simply
  // appears.
  const growth = useGrowth(isOn ? 400 : 0);
  // At 90 degrees the card is seen edge-on and cannot be made out; halfway it stands at 45
  // degrees, and at 0 it faces the player. The perspective comes before the rotation to give the
  // turn depth.
  const rotateY = growth.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '0deg'] });
  const turn = isOn ? { transform: [{ perspective: 1000 }, { rotateY }] } : undefined;
  return <Animated.View style={[{ flex: 1 }, turn]}>{children}</Animated.View>;
}

/**
 * The default branch covers 'question', 'answered' and 'unsent', which all keep the question text
 * in view. 'answered' adds the explanation above the media, and 'unsent' puts the retry button
 * where the media would be.
 */
function Face(props: ShowProps & { question: KbcQuestion }) {
  const { face, question, onSendAgain } = props;
  const styles = showCardStyles(useColors());
  switch (face) {
    case 'explained':
      return <Explanation {...props} />;
    case 'timeUp':
      return <TimesUp />;
    case 'correct':
    case 'wrong':
      return <Verdict isRight={face === 'correct'} question={question} />;
    default:
      return (
        <>
          <SpokenText role="heading" style={styles.question}>
            {question.questionString}
          </SpokenText>
          {face === 'answered' ? (
            <AppText style={styles.explanation}>{question.answerExplanation}</AppText>
          ) : null}
          {face === 'unsent' ? <Unsent onSendAgain={onSendAgain} /> : <Media question={question} />}
        </>
      );
  }
}

/** No reply has come, to an answer or to a lifeline. */
function Unsent({ onSendAgain }: Pick<ShowProps, 'onSendAgain'>) {
  // The retry goes through the one callback onSendAgain, whichever request failed; the show has to
  // know what to repeat. The optional call makes a press do nothing when no callback was given.
  const styles = showCardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const trouble = useTroubleText();
  return (
    <>
      <SpokenText style={styles.explanation}>{trouble}</SpokenText>
      <PrimaryButton
        testID="show.sendAgain"
        size="small"
        title={translationFn(textKeys.tryAgain)}
        onPress={() => onSendAgain?.()}
        style={styles.again}
      />
    </>
  );
}

/** Why the answer was right or wrong. */
function Explanation({ question, isWon = false }: ShowProps & { question: KbcQuestion }) {
  const styles = showCardStyles(useColors());
  // On a low screen the smiley shrinks from 110 to 48 and stands beside the verdict instead of
  // above it, which leaves more height for the explanation.
  const isLow = useIsLow();
  return (
    <>
      <View style={[styles.outcome, isLow && styles.lowOutcome]}>
        <Picture
          source={isWon ? quizImages.imgFace4 : quizImages.imgFace1}
          resizeMode="contain"
          style={isLow ? styles.lowSmiley : styles.smiley}
        />
        <VerdictText isRight={isWon} />
      </View>
      <AppText style={styles.explanation}>{question.answerExplanation}</AppText>
    </>
  );
}

/**
 * Shared by the verdict and the explanation, so that wording and colour stay the same from one to
 * the next.
 */
function VerdictText({ isRight }: { isRight: boolean }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const color = isRight ? colors.shadesGreen : colors.shadesSalmonRed;
  return (
    <AppText style={[showCardStyles(colors).verdict, { color }]}>
      {translationFn(isRight ? textKeys.correctAnswer : textKeys.wrongAnswer)}
    </AppText>
  );
}

/**
 * Shows one medium at most: a picture comes before audio, and with neither there is nothing.
 */
function Media({ question }: { question: KbcQuestion }) {
  const colors = useColors();
  const styles = showCardStyles(colors);
  const { questionId, supportingMedias, audio } = question;
  // Just the first supporting medium is looked at. A missing list, an empty list or an empty
  // address falls through to the audio.
  const uri = supportingMedias?.[0]?.cfUrl;
  if (uri) return <Picture source={{ uri }} resizeMode="contain" style={styles.picture} />;
  // The key ties the player to its question, so another question with audio gets a fresh player
  // instead of taking over the old one's state.
  return audio?.cfUrl ? (
    <AudioPlayer
      key={questionId}
      id={`KbcParticipationUI${questionId}`}
      path={audio.cfUrl}
      ink={colors.nonAdaptableLightText}
      style={styles.player}
    />
  ) : null;
}

function TimesUp() {
  const colors = useColors();
  const styles = showCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The same text that is drawn below is handed over as an announcement, because the card changes
  // here without any press by the player.
  useAnnouncement(translationFn(textKeys.timesUp));
  return (
    <>
      <AppText style={[styles.verdict, { color: colors.shadesSalmonRed }]}>
        {translationFn(textKeys.timesUp)}
      </AppText>
      <AppText style={styles.explanation}>{translationFn(textKeys.kbcTimesUpInfo)}</AppText>
    </>
  );
}

/** Players who do not see the green are told which answer was right. */
function Verdict({ isRight, question }: { isRight: boolean; question: KbcQuestion }) {
  const styles = showCardStyles(useColors());
  // More than one option can be right. Two right options, Delhi and Agra, become the spoken
  // solution "Delhi, Agra".
  const right = question.options.filter(({ optionId }) => isCorrectOption(question, optionId));
  const solution = right.map(({ optionString }) => optionString).join(', ');
  useSpokenVerdict(isRight ? 'right' : 'wrong', solution);
  // The growth is used directly as the scale, so sign and text swell together from nothing to full
  // size.
  const scale = useGrowth(500);
  // useIsLow is a hook even though it is called inside the style below. It must run on every
  // render, so it may not be moved into a condition.
  return (
    <Animated.View style={[styles.result, { transform: [{ scale }] }]}>
      <LottieView
        source={isRight ? animations.correct : animations.wrong}
        style={useIsLow() ? styles.lowSign : styles.sign}
      />
      <VerdictText isRight={isRight} />
    </Animated.View>
  );
}

/**
 * The paddingTop of 26 on place is half the clock's height of 52, so the clock sits across the
 * card's upper edge. Its lower half reaches 26 points into the card; a border of 2 and a padding
 * of 28 start the content at 30, which leaves 4 points between them.
 */
const showCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    place: { flex: 1, width: '92%', maxWidth: 480, alignSelf: 'center', paddingTop: 26 },
    clock: { position: 'absolute', top: 0, alignSelf: 'center' },
    card: {
      flex: 1,
      overflow: 'hidden',
      paddingTop: 28,
      borderRadius: 24,
      borderWidth: 2,
      borderColor: colors.shadesNonAdaptableLightYellow,
      backgroundColor: '#0B1F66',
    },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      paddingHorizontal: 14,
      paddingVertical: 10,
    },
    outcome: { alignItems: 'center', gap: 14 },
    lowOutcome: { flexDirection: 'row', gap: 10 },
    smiley: { width: 110, height: 110 },
    lowSmiley: { width: 48, height: 48 },
    question: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 22,
      lineHeight: 29,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    explanation: {
      fontFamily: 'Urbanist-Medium',
      fontSize: 18,
      lineHeight: 25,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    picture: { width: '100%', minHeight: 90, flex: 1 },
    player: { width: '85%' },
    again: { minWidth: 160 },
    result: { alignItems: 'center' },
    sign: { width: 170, height: 170 },
    lowSign: { width: 100, height: 100 },
    verdict: { fontFamily: 'Urbanist-Bold', fontSize: 25, textAlign: 'center' },
  }),
);
