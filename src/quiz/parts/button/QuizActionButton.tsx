/*
 * Turns a quiz, the player's pass and rating and the current time into one PrimaryButton. The
 * rules in quizAction choose label, look and action; the look then gives the colours, and the
 * label is split into runs of plain text and struck prices. A press hands the action with two
 * fields of the quiz to the caller, who decides what happens, so nothing is navigated or tracked
 * here. Without an action the button is disabled.
 */
import { Fragment } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons';
import { generalImages } from '@/assets/images/general';
import { serverClock } from '@/core/kit/serverClock';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { StruckPrice } from '@/widgets/StruckPrice';
import { getLabelRuns, type LabelRun } from '../../rules/getLabelRuns';
import { getQuizAction, getQuizIcon, type ButtonAction } from '../../rules/quizAction';
import { usePlaysLeft } from '../../services/leaguePlays';
import { getLookColors, type OwnColors } from './quizButtonLooks';
import { usePlayerRules } from './usePlayerRules';

export type QuizButtonPress = { action: ButtonAction } & Pick<
  Partial<League>,
  'mcqType' | 'isPrized'
>;

type CustomOptions = OwnColors & {
  /** Of a button without a prized quiz. */
  btnText?: string;
  /**
   * Shown only in the plain look, and only when the quiz brings no icon of its own.
   */
  btnIcon?: IconName;
  textStyle?: StyleProp<TextStyle>;
  /** Size and shape of the button. */
  gradientStyle?: StyleProp<ViewStyle>;
};

type Props = {
  size?: 'large' | 'small';
  mcqInfo?: Partial<League>;
  onPressHandler: (press: QuizButtonPress) => void;
  customOptions?: CustomOptions;
  testID?: string;
};

/** The one button under every quiz: says what the player can do with it now, and asks for that. */
export function QuizActionButton(props: Props) {
  const { onPressHandler, size = 'small', customOptions = {}, testID } = props;
  const mcqInfo = usePlaysLeft(props.mcqInfo);
  const { translationFn } = useCustomTranslation();
  const player = usePlayerRules();
  // Read once per render, so that action and icon are judged at the same moment even when a quiz
  // is just starting or ending.
  const now = serverClock.now();
  const { label, look, action } = getQuizAction(mcqInfo, player, now);
  const { fill, ink } = getLookColors(look, useColors(), customOptions);
  // A button without a quiz is allowed; both fields are then undefined in the press.
  const { mcqType, isPrized } = mcqInfo ?? {};
  const { btnText, btnIcon, textStyle, gradientStyle } = customOptions;
  const isPlain = look === 'plain';
  // The caller's text replaces the label in the plain look alone, so states such as a locked or
  // running quiz keep their own wording.
  const runs = isPlain && btnText ? [{ text: btnText }] : getLabelRuns(label, translationFn);
  const icon = getQuizIcon(mcqInfo, player, now);
  // Struck runs are left out of the title: with 25 struck and then "₹15", the title is "₹15" while
  // Price draws both. A single run needs no children, as the title already says it all.
  return (
    <PrimaryButton
      testID={testID}
      size={size}
      // Read aloud it is only what is due.
      title={runs.flatMap((run) => ('text' in run ? run.text : [])).join(' ')}
      titleStyle={textStyle}
      color={fill}
      titleColor={ink}
      icon={icon ? icons[icon] : isPlain ? btnIcon : null}
      disabled={!action}
      onPress={() => onPressHandler({ action, mcqType, isPrized })}
      style={gradientStyle}
    >
      {runs.length > 1 ? <Price runs={runs} /> : null}
    </PrimaryButton>
  );
}

/**
 * The keys are the names that getQuizIcon returns. The picture is an element and the others are
 * icon names; PrimaryButton is given either kind.
 */
const icons = {
  pass: <Picture source={generalImages.icPass} style={{ width: 18, height: 18 }} />,
  closed: 'lock',
  comingSoon: 'schedule',
} as const;

/** The full price is struck through, and the player's own follows. */
const Price = ({ runs }: { runs: LabelRun[] }) =>
  runs.map((run, at) => (
    <Fragment key={at}>
      {at > 0 ? ' ' : null}
      {'text' in run ? <AppText>{run.text}</AppText> : <StruckPrice rupees={run.struck} />}
    </Fragment>
  ));
