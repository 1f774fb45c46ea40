/*
 * Runs one question from reading time to its end. It creates a play, starts it, and turns its
 * phase and picks into what FffQuizUI may show and do. Player input goes to the play's methods,
 * and the changed state comes back through the slice. When the phase is over and the screen has
 * focus, the caller is told to move on.
 */
import { useEffect, useState } from 'react';
import { formatString } from '@/core/kit/text';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { textKeys } from '@/texts/textKeys';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { nameOptions, type FffQuestion } from '../../../rules/fingerQuestion';
import { ANSWER_TIME, createFingerPlay } from '../../../services/finger/fingerPlay';
import type { LevelRef } from '../../../services/kbcService';
import { FffQuizUI } from './FffQuizUI';
import { FingerCard } from './FingerCard';
import { ReadingTime } from './ReadingTime';

type Props = { question: FffQuestion; level: LevelRef; onClose: () => void; onOver: () => void };

/** A question whose options the player puts in order, against the clock. */
export function OpenQuestion({ question, level, onClose, onOver }: Props) {
  const lifetime = useLifetime();
  // The initialiser runs once per mount, so redraws keep the same play. A changed question prop
  // would not reach it, which is why the parent has to key this component by question.
  const [finger] = useState(() => createFingerPlay({ level, question, lifetime }));
  useEffect(() => finger.start(), [finger]);
  const { phase, picks } = useSlice(finger.play, (play) => play);
  // The parent's onOver is a new function at each of its renders. Listed directly below, it would
  // run the effect again while the phase is over, and could skip a question.
  const leave = useStableCallback(onOver);
  // While a live quiz lies over the question, all that comes next waits until the player is back.
  const isFocused = useIsFocused();
  useEffect(() => finger.follow(isFocused), [finger, isFocused]);
  useEffect(() => {
    // If the play ends without focus, nothing happens yet. The return of focus runs the effect
    // again and leaves then.
    if (phase === 'over' && isFocused) leave();
  }, [isFocused, leave, phase]);
  const isOpen = phase === 'open';
  const { translationFn } = useCustomTranslation();
  const time = formatString(translationFn(textKeys.seconds), { count: ANSWER_TIME });
  // The clock starts in the same moment.
  useAnnouncement(isOpen ? [time, ...nameOptions(question)].join(', ') : undefined);
  return (
    <FffQuizUI
      quizLevel={level.quizLevel}
      question={question}
      picks={picks}
      card={<FingerCard question={question} finger={finger} />}
      waiting={phase === 'reading' ? <ReadingTime seconds={finger.readingSeconds} /> : undefined}
      onClose={onClose}
      onPick={isOpen ? finger.pick : undefined}
      onClear={isOpen && picks.length > 0 ? finger.clear : undefined}
      onConfirm={isOpen && picks.length === question.options.length ? finger.confirm : undefined}
    />
  );
}
