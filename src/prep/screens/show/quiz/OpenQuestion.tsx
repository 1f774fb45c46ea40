/*
 * Runs a question from the first tick to the result screen. A show object is created once per
 * mount and owns the play; this component reads its slice, turns the phase into a card face and a
 * board, and passes the player's actions back to it. The same phase drives navigation: when it
 * reaches an end and the screen has focus, leave closes the screens that are done and, where
 * needed, opens the next one.
 */
import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useIsFocused } from '@/core/navigation/useRoute';
import { useSlice } from '@/core/store/useSlice';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { isRight } from '../../../rules/showQuestion';
import { createShowQuestion } from '../../../services/show/showQuestion';
import type { ShowPhase } from '../../../services/show/showRoom';
import { closeScreens } from '../../closeScreens';
import { Countdown } from './Countdown';
import { KbcParticipationUI, type CardFace } from './KbcParticipationUI';
import { Lifelines } from './Lifelines';
import type { QuestionInput } from './questionInput';

const { kbcLevelSelection, kbcPrizeLevel, kbcParticipation, kbcLevelResult } = routes;

/**
 * Phases without an entry fall back to the plain question. 'revealed' is missing on purpose of the
 * lookup below, since its face depends on the verdict. The two end phases keep the face that came
 * before them, so the card does not jump back to the question while the screen closes.
 */
const facesOf: Partial<Record<ShowPhase, CardFace>> = {
  unsent: 'unsent',
  explained: 'explained',
  over: 'explained',
  timeUp: 'timeUp',
  left: 'timeUp',
};

type Props = { input: QuestionInput; onBackPress: () => void };

/** A question that the player answers now. */
export function OpenQuestion({ input, onBackPress }: Props) {
  const lifetime = useLifetime();
  // The initializer runs once, so the play survives renders. A later change of input does not
  // reach the show.
  const [show] = useState(() => {
    const { quizId, quizLevel } = input;
    return createShowQuestion({ ...input, level: { quizId, quizLevel }, lifetime });
  });
  // The arrow passes on what start returns, so a function returned from it would serve as the
  // cleanup of this effect.
  useEffect(() => show.start(), [show]);
  useOnVisit(() => void refreshZelkAmounts());

  const { phase, question, picks, hidden, lifeline } = useSlice(show.play, (play) => play);
  // Calculated in every phase, even before a pick, so it means something only once the answer is
  // in.
  const isWon = isRight(question, picks, lifeline);

  // Handles the end phases and ignores the others. It is kept stable so that the effect below runs
  // on a change of phase or focus, and not whenever a render makes a new closure.
  const leave = useStableCallback((end: ShowPhase) => {
    if (end === 'left') return closeScreens(kbcParticipation);
    // The level list is closed as well and pushed afresh, so the player lands on a new one instead
    // of the old screen.
    if (end === 'refused') {
      closeScreens(kbcParticipation, kbcPrizeLevel, kbcLevelSelection);
      return navigation.push(kbcLevelSelection);
    }
    if (end !== 'over') return;
    // A wrong answer ends the run: the list of levels is loaded anew.
    closeScreens(kbcParticipation, kbcPrizeLevel, ...(isWon ? [] : [kbcLevelSelection]));
    const { quizId, quizLevel, questionCount, prizeAmount, questionIndex } = input;
    navigation.push(kbcLevelResult, {
      data: {
        quizId,
        quizLevel,
        questionCount,
        prizeAmount,
        questionIndex,
        isCorrectAnswered: isWon,
      },
    });
  });
  // A live quiz may lie over the question by then: the way on waits until the player is back.
  const isFocused = useIsFocused();
  useEffect(() => show.follow(isFocused), [isFocused, show]);
  // If the phase turns to 'over' while the screen is covered, nothing happens at first; when focus
  // returns the effect runs again with the same phase and leaves then.
  useEffect(() => {
    if (isFocused) leave(phase);
  }, [isFocused, leave, phase]);

  const verdict = isWon ? 'correct' : 'wrong';
  // Stays true through the explanation and the end, so the right option does not lose its look
  // after the verdict.
  const isRevealed = phase === 'revealed' || phase === 'explained' || phase === 'over';
  return (
    <KbcParticipationUI
      input={input}
      face={phase === 'revealed' ? verdict : (facesOf[phase] ?? 'question')}
      isWon={isWon}
      board={{
        question,
        picks,
        hidden,
        isAnswered: phase !== 'open' && phase !== 'asking',
        isRevealed,
      }}
      isFlipped={lifeline === 'flip_the_question'}
      isSending={phase === 'sending'}
      clock={<Countdown questionIndex={input.questionIndex} seconds={show.seconds} />}
      lifelines={<Lifelines show={show} />}
      onBackPress={onBackPress}
      selectOption={phase === 'open' ? show.selectOption : undefined}
      onSendAgain={show.sendAgain}
      onGoOn={show.goOn}
    />
  );
}
