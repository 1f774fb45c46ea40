import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { DateLike } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { getTimeLeft, isFewSecondsLeft } from './getTimeLeft';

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
  const warning = isFewSecondsLeft(target, now) && { color: colors.shadesRed };
  return (
    <AppText testID={testID} style={timerStyles ?? [textStyles(colors).bodyBold, warning]}>
      {getTimeLeft(target, now)}
    </AppText>
  );
}

/** The time, anew whenever another whole second of the way to the target is over. */
function useTimeTo(target: number) {
  const { after } = useLifetime();
  const [now, setNow] = useState(serverClock.now);
  useEffect(() => {
    const rest = (target - serverClock.now()) % 1000;
    return after((rest > 0 ? rest : rest + 1000) + 1, () => setNow(serverClock.now()));
  }, [after, target, now]);
  return now;
}
