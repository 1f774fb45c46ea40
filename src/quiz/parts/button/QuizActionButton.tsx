import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { generalImages } from '@/assets/images/general';
import { serverClock } from '@/core/kit/serverClock';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { getLabelRuns, type LabelRun } from '../../rules/getLabelRuns';
import {
  getQuizAction,
  getQuizIcon,
  type ButtonAction,
  type ButtonLabel,
  type QuizIcon,
} from '../../rules/quizAction';
import { getLookColors, type OwnColors } from './quizButtonLooks';
import { usePlayerRules } from './usePlayerRules';

export type QuizButtonPress = { action: ButtonAction } & Pick<
  Partial<League>,
  'mcqType' | 'isPrized'
>;

type CustomOptions = OwnColors & {
  /** Of a button without a prized quiz. */
  btnText?: string;
  btnIcon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  /** Size and shape of the button. */
  gradientStyle?: StyleProp<ViewStyle>;
  /** The row inside it. */
  buttonStyle?: StyleProp<ViewStyle>;
};

type Props = {
  mcqInfo?: Partial<League>;
  onPressHandler: (press: QuizButtonPress) => void;
  customOptions?: CustomOptions;
  testID?: string;
};

/** The one button under every quiz: says what the player can do with it now, and asks for that. */
export function QuizActionButton(props: Props) {
  const { mcqInfo, onPressHandler, customOptions = {}, testID } = props;
  const colors = useColors();
  const player = usePlayerRules();
  const now = serverClock.now();
  const { label, look, action } = getQuizAction(mcqInfo, player, now);
  const { fill, ink } = getLookColors(look, colors, customOptions);
  const { mcqType, isPrized } = mcqInfo ?? {};
  return (
    <Pressable
      role="button"
      testID={testID}
      disabled={!action}
      onPress={() => onPressHandler({ action, mcqType, isPrized })}
      style={({ pressed }) => [
        quizButtonStyles.button,
        fill.length === 1 && { backgroundColor: fill[0] },
        customOptions.gradientStyle,
        pressed && quizButtonStyles.pressed,
      ]}
    >
      {fill.length > 1 && <GradientBackground colors={fill} style={StyleSheet.absoluteFill} />}
      <Content
        label={label}
        icon={getQuizIcon(mcqInfo, player, now)}
        color={ink}
        isPlain={look === 'plain'}
        customOptions={customOptions}
      />
    </Pressable>
  );
}

type ContentProps = {
  label?: ButtonLabel;
  icon?: QuizIcon;
  color: string;
  isPlain: boolean;
  customOptions: CustomOptions;
};

function Content({ label, icon, color, isPlain, customOptions }: ContentProps) {
  const { btnText, btnIcon, textStyle, buttonStyle } = customOptions;
  const { translationFn } = useCustomTranslation();
  const text = [textStyles(useColors()).subHeadlineRegular, textStyle, { color }];
  const { fontSize = 16 } = StyleSheet.flatten(text);
  const runs: LabelRun[] =
    isPlain && btnText ? [{ text: btnText }] : getLabelRuns(label, translationFn);
  return (
    <View style={[quizButtonStyles.row, buttonStyle]}>
      {icon ? <ButtonIcon icon={icon} size={fontSize + 3} color={color} /> : isPlain && btnIcon}
      <View style={quizButtonStyles.label}>
        {runs.map((run) => (
          <AppText key={run.text} style={[text, run.isStruck && quizButtonStyles.struck]}>
            {run.text}
          </AppText>
        ))}
      </View>
    </View>
  );
}

type IconProps = { icon: QuizIcon; size: number; color: string };

function ButtonIcon({ icon, size, color }: IconProps) {
  if (icon === 'pass')
    return <Picture source={generalImages.icPass} style={{ width: size, height: size }} />;
  return <Icon name={icon === 'closed' ? 'lock' : 'schedule'} size={size} color={color} />;
}

const quizButtonStyles = StyleSheet.create({
  button: {
    width: '100%',
    height: 45,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
  },
  pressed: { opacity: 0.6 },
  row: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  struck: { textDecorationLine: 'line-through' },
});
