/*
 * Draws the options of a reviewed choice question, either as a list of words and sounds or as a
 * grid of pictures. For each option getOptionMark tells whether it is correct and whether the
 * player selected it. That mark is turned into a state for the frame, while the marker and the
 * verdict read it directly. The frame thus also points out a right option that the player missed.
 */
import { View } from 'react-native';
import { animations } from '@/assets/lottie';
import type { Option } from '@/core/services/records/question';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { getOptionMark, hasSeveralAnswers, type OptionMark } from '../../rules/optionMark';
import type { ReviewedQuestion } from '../../rules/responseQuiz';
import { questionResponseStyles } from './questionResponseStyles';

type Props = { question: ReviewedQuestion };

/**
 * The results double as keys into questionResponseStyles and as endings of the testIDs, so a new
 * name has to be changed there too. Being correct comes first: a correct option is 'correct' even
 * if not selected, a selected one that isn't correct is 'wrong', and one that is neither stays
 * 'open'.
 */
const getState = ({ isCorrect, isSelected }: OptionMark) => {
  if (isCorrect) return 'correct';
  return isSelected ? 'wrong' : 'open';
};

/** Options in words or sounds, one below the other. */
export function TextOptionsResponse({ question }: Props) {
  const styles = questionResponseStyles(useColors());
  return (
    <View style={styles.options}>
      {question.options.map((option) => {
        const mark = getOptionMark(question, option);
        const state = getState(mark);
        return (
          <View
            key={option.optionId}
            testID={`response.option.${state}`}
            style={[styles.option, styles[state]]}
          >
            <Marker mark={mark} isOfSeveral={hasSeveralAnswers(question)} />
            <OptionContent option={option} />
            <Verdict mark={mark} />
          </View>
        );
      })}
    </View>
  );
}

function OptionContent({ option: { optionId, optionString, optionAudio } }: { option: Option }) {
  const styles = questionResponseStyles(useColors());
  // Used as the key as well, so that another option gets a fresh player instead of taking over the
  // one before.
  const id = `QuestionResponseUI${optionId}`;
  // A sound wins over words: an option that has both shows only the player.
  return optionAudio?.cfUrl ? (
    <AudioPlayer key={id} id={id} path={optionAudio.cfUrl} style={styles.player} />
  ) : (
    <AppText style={styles.optionText}>{optionString}</AppText>
  );
}

type ImageProps = Props & { openImageViewerModal: (address: string) => void };

/** Pictures, two to a row. */
export function ImageOptionsResponse({ question, openImageViewerModal }: ImageProps) {
  const styles = questionResponseStyles(useColors());
  return (
    <View style={styles.pictures}>
      {question.options.map((option) => {
        const mark = getOptionMark(question, option);
        const state = getState(mark);
        // Without an address the cell keeps its marker but has no picture, no verdict and nothing
        // to press. The viewer is thus opened only with a real address.
        const address = option.optionSupportingMedia?.cfUrl;
        return (
          <View key={option.optionId} style={styles.pictureCell}>
            <Marker mark={mark} isOfSeveral={hasSeveralAnswers(question)} />
            {address ? (
              <Tappable
                testID={`response.option.${state}`}
                label={option.optionString}
                onPress={() => openImageViewerModal(address)}
                style={[styles.pictureOption, styles[state]]}
              >
                <Picture source={{ uri: address }} resizeMode="contain" style={styles.fill} />
                <Verdict mark={mark} />
              </Tappable>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

type MarkerProps = { mark: OptionMark; isOfSeveral: boolean };

/** What the player has ticked. */
function Marker({ mark: { isCorrect, isSelected }, isOfSeveral }: MarkerProps) {
  const { iconsSecondary, shadesGreen, shadesRed } = useColors();
  // Returns before correctness is looked at: a right option that was missed has the same grey
  // marker as any other unticked one, and only its frame gives it away. Boxes stand for several
  // answers, round buttons for a single one.
  if (!isSelected) {
    const name = isOfSeveral ? 'checkBoxOutlineBlank' : 'radioButtonUnchecked';
    return <Icon name={name} size={22} color={iconsSecondary} />;
  }
  const name = isOfSeveral ? 'checkBox' : 'radioButtonChecked';
  // Only ticked options come this far, so one that isn't correct is a mistake and turns red.
  return <Icon name={name} size={22} color={isCorrect ? shadesGreen : shadesRed} />;
}

/** Over the corner of what the player has chosen. */
function Verdict({ mark: { isCorrect, isSelected } }: { mark: OptionMark }) {
  const styles = questionResponseStyles(useColors());
  // Tied to the selection, not to correctness: a right option that the player left out plays no
  // animation.
  return isSelected ? (
    <LottieView source={isCorrect ? animations.correct : animations.wrong} style={styles.verdict} />
  ) : null;
}
