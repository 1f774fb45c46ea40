/*
 * Turns a quiz into a message and passes it on for sharing; without a quiz, message and url are
 * both undefined.
 */
import { formatFee } from '@/quiz/rules/formatFee';
import { translationFn } from '@/core/services/translation';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { shareService } from '@/widgets/shareService';
import type { LiveQuiz } from '../../rules/quizRecord';

function describe(quiz: LiveQuiz) {
  if (quiz.mcqType !== 'arena') return shareService.getQuizShareMessage(quiz);
  // An undefined amount is formatted as 0.
  const format = (amount = 0) => formatFee(amount, isPaidInZelks(quiz), translationFn);
  // The formatted amounts follow the spread, so they win over fields of the same name.
  return shareService.getArenaShareMessage({
    ...quiz,
    prizePool: format(quiz.currentPrizePoolInInr),
    entryFee: format(quiz.participationFeeInInr),
  });
}

/** Invites others to the quiz whose lobby the player is in. */
export const shareLobby = (quiz: LiveQuiz | undefined) =>
  shareService.shareToApps({ message: quiz && describe(quiz), url: quiz?.feedShareUrl });
