import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { DateLike } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { getTimeLeft, isFewSecondsLeft } from './getTimeLeft';
import { useTimeTo } from './useTimeTo';

type Props = {
  /** Without one nothing is drawn. */
  targetDate: DateLike | null | undefined;
  /** Stands for the whole style, the warning colour included. */
  timerStyles?: StyleProp<TextStyle>;
  testID?: string;
};

export function TimeLeftText({ targetDate, ...look }: Props) {
  const target = new Date(targetDate ?? NaN).getTime();
  // A new target starts its own count.
  return Number.isNaN(target) ? null : <Countdown key={target} target={target} {...look} />;
}

type CountdownProps = Omit<Props, 'targetDate'> & { target: number };

function Countdown({ target, timerStyles, testID }: CountdownProps) {
  const now = useTimeTo(target);
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // A card that came earlier keeps its calm colour to the end.
  const [isLate] = useState(() => isFewSecondsLeft(target));
  const warning = isLate && { color: colors.labelsRed };
  return (
    <AppText testID={testID} style={timerStyles ?? [textStyles(colors).bodyBold, warning]}>
      {getTimeLeft(target, translationFn, now)}
    </AppText>
  );
}
