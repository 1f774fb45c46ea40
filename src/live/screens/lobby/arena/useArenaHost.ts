import { statusString } from '@/core/config/statusString';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import type { ApiResponse } from '@/core/services/http';
import { tellRefusal } from '@/core/services/tellRefusal';
import { useUser } from '@/core/services/useUser';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { textKeys } from '@/texts/textKeys';
import type { LiveQuiz } from '../../../rules/quizRecord';
import type { ArenaQuestion } from '../changeLobby';

type Arena = {
  arena?: LiveQuiz;
  readQuiz: () => Promise<LiveQuiz | undefined>;
  askPlayer: (question: ArenaQuestion) => void;
  /** The arena is called off: nothing is left to do here. */
  onCancelled: () => void;
};

const hasRivals = (arena: LiveQuiz | undefined) => (arena?.registrationCount ?? 0) > 1;

const tellTrouble = (reply: ApiResponse) =>
  tellRefusal(reply, textKeys.somethingWentWrongPleaseTryAgain);

/** What the player who has opened the arena may do with it. */
export function useArenaHost({ arena, readQuiz, askPlayer, onCancelled }: Arena) {
  const userId = useUser()?.userId;
  const isHost = userId !== undefined && arena?.createdBy?.userId === userId;
  const mcqId = arena?._id ?? '';

  const [initiateArena] = useOneAtATime(async () => {
    // Somebody may have registered a moment ago.
    const current = hasRivals(arena) ? arena : await readQuiz();
    if (current) askPlayer(hasRivals(current) ? 'startArena' : 'startNotAllowed');
  });

  const [confirm] = useOneAtATime(async (question: ArenaQuestion | undefined) => {
    if (question === 'startArena') {
      const reply = await prizedQuizService.startMcqArena({ mcqQuestionnaireId: mcqId });
      if (reply.status !== statusString.success) tellTrouble(reply);
      // That it starts is told to everybody at once, over the socket. There it may get lost.
      else void readQuiz();
    }
    if (question === 'cancelled') {
      const reply = await prizedQuizService.cancelMcqArena({ mcqId });
      if (reply.status === statusString.success) onCancelled();
      else tellTrouble(reply);
    }
  });

  return {
    isHost,
    initiateArena: () => void initiateArena(),
    onCancelArena: () => askPlayer(hasRivals(arena) ? 'cancelNotAllowed' : 'cancelled'),
    onConfirmingDialog(question: ArenaQuestion | undefined) {
      if (question === 'autoCanceller') onCancelled();
      else if (isHost) void confirm(question);
    },
  };
}
