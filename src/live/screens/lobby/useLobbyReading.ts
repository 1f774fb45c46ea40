import { useRef, useState, type Dispatch } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { within } from '@/core/kit/within';
import { findIn, hasAnswered } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import type { LiveQuiz } from '../../rules/quizRecord';
import { fetchPictures } from '../../services/fetchPictures';
import { loadLiveQuiz, readQuestions } from '../../services/loadLiveQuiz';
import { tellNewStart } from '../../services/tellNewStart';
import type { LobbyEvent } from './changeLobby';
import { useNewestAnswer } from './useNewestAnswer';

/** How long the countdown waits for the quiz and the clock when it has both from before. */
const PATIENCE = 3000;

async function loadRegistrants(mcqId: string) {
  const wanted = { mcqId, page: 1, limit: 25 };
  const { data } = await prizedQuizService.getArenaRegisteredUsers(wanted);
  return data?.registrations?.flatMap(({ userInfo }) => userInfo ?? []);
}

/** Asks the service how things stand, and knows whether it answers. */
export function useLobbyReading(
  mcqId: string,
  known: LiveQuiz | undefined,
  tell: Dispatch<LobbyEvent>,
) {
  const [isLoading, setIsLoading] = useState(true);
  const [isSilent, setIsSilent] = useState(false);
  /** How often the service has answered. */
  const answers = useRef(0);

  const loadQuiz = useNewestAnswer(loadLiveQuiz, hasAnswered);
  const decipher = useNewestRequest(readQuestions);
  const readQuiz = useStableCallback(async (): Promise<LiveQuiz | undefined> => {
    const reply = await loadQuiz(mcqId);
    if (!reply) return undefined;
    const { data: quiz } = reply;
    if (quiz) {
      tellNewStart(known, quiz);
      tell({ event: 'quizLoaded', quiz });
    } else if (findIn(reply).phase === 'gone') tell({ event: 'quizGone' });
    if (hasAnswered(reply)) answers.current += 1;
    setIsSilent(!hasAnswered(reply));
    return quiz;
  });
  const findRegistrants = useNewestAnswer(loadRegistrants, Boolean);
  const readRegistrants = async () => {
    const registeredUser = await findRegistrants(mcqId);
    if (registeredUser) tell({ event: 'registrantsLoaded', registeredUser });
  };
  const readDetail = async () => {
    const quiz = await readQuiz();
    const read = quiz && decipher(quiz);
    void read?.then((whole) => {
      if (!whole) return;
      tell({ event: 'questionsRead', quiz: whole });
      void fetchPictures(whole, 0);
    });
  };

  /** The clock notices sooner than the quiz that the service is not there; or only the call for it fails. */
  const checkLine = useStableCallback(async () => {
    const before = answers.current;
    if (await measureServerClock()) return;
    if (answers.current === before) setIsSilent(true);
    // That answer may have come just before the line was lost.
    else void readQuiz();
  });

  const refresh = useStableCallback(async () => {
    void readRegistrants();
    const detail = readDetail();
    const measured = checkLine();
    // Mostly the start is known from a list, and the clock was measured before.
    await Promise.all([
      known ? within(PATIENCE, detail) : detail,
      serverClock.isMeasured() || within(PATIENCE, measured),
    ]);
    setIsLoading(false);
  });

  return { isLoading, isSilent, readQuiz, refresh, checkLine };
}
