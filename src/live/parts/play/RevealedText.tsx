import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { AppText } from '@/widgets/AppText';
import { mcqConfig } from '../../rules/mcqConfig';
import type { QuestionTimes } from '../../rules/questionTimes';
import { getShownLetterCount } from '../../rules/reveal';

type Props = { text: string; times: QuestionTimes; style?: StyleProp<TextStyle> };

/** Android takes a colour that is quite clear for none, and draws the letters like those before them. */
const hidden = { color: '#00000001' };

/** Appears letter by letter. What is still missing keeps its place, so that no word jumps. */
export function RevealedText({ text, times, style }: Props) {
  const { every } = useLifetime();
  const [count, setCount] = useState(() => getShownLetterCount(times, serverClock.now()));
  const isWhole = count >= text.length;
  useEffect(() => {
    if (isWhole) return;
    return every(mcqConfig.config.charRevealTimeInMilliSeconds, () =>
      setCount(getShownLetterCount(times, serverClock.now())),
    );
  }, [every, isWhole, times]);
  return (
    <AppText style={style}>
      {text.slice(0, count)}
      <AppText aria-hidden style={hidden}>
        {text.slice(count)}
      </AppText>
    </AppText>
  );
}
