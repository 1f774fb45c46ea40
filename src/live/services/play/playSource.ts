import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import type { ApiResponse } from '@/core/services/http';
import type { Board } from '@/core/services/records/board';
import type { Answer, Lifeline, QuestionReply } from '@/core/services/records/question';
import { remoteConfig } from '@/core/services/remoteConfig';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { getDeviceReply } from '../../rules/deviceQuestions';
import { SHOWN_ROWS } from '../../rules/leaderboard';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { LatestQuiz } from '../latestQuiz';
import { readQuestions } from '../loadLiveQuiz';
import { firstReply, mcqSocketService, type FirstReply, type McqReply } from '../mcqSocketService';

type Properties = Record<string, unknown>;

/** All that a play asks of the service, which depends on the kind of quiz. */
export type PlaySource = {
  /** Players go through the questions by themselves, not all at once. */
  isOwnPace: boolean;
  /** `first` stays the same for as long as the same question is awaited, or the same answer sent. */
  ask: (
    index: number,
    properties: Properties,
    first: FirstReply<QuestionReply>,
  ) => Promise<McqReply<QuestionReply>>;
  send: (answer: Answer, properties: Properties, first: FirstReply) => Promise<McqReply>;
  /** The standing after the question with this id, or at the end. */
  readBoard: (qid?: string) => Promise<ApiResponse<Board>>;
  /** The key stays the same in each repeat: see `keyHeaders`. */
  redeem: (lifelineOptionToRedeem: Lifeline, key: string) => Promise<ApiResponse>;
};

export type PlayRequest = {
  quiz: LiveQuiz;
  /** Of a league: the play that the player has opened. */
  dailySeriesMcqId?: string;
  participationToken?: string;
  questionCategory?: string;
};

function createLeagueSource(request: PlayRequest, dailySeriesMcqId: string): PlaySource {
  const { quiz, participationToken } = request;
  const mcqId = quiz._id;

  /** Whoever comes back to their play goes on behind their last answer. */
  const askFrom: PlaySource['ask'] = async (questionIndex, properties, first) => {
    const answer = await mcqSocketService.getNextDailySeriesMcqQuestion(
      { mcqId, participationToken, dailySeriesMcqId, questionIndex },
      { ...properties, dailySeriesMcqId },
      first,
    );
    const { hasUserAlreadyRespondedOnQuestion, questionCount = 0 } = answer.reply?.data ?? {};
    return hasUserAlreadyRespondedOnQuestion && questionIndex + 1 < questionCount
      ? askFrom(questionIndex + 1, properties, firstReply())
      : answer;
  };

  return {
    isOwnPace: true,
    ask: askFrom,
    send: (answer, properties, first) =>
      mcqSocketService.postDailySeriesMcqParticipationResponse(
        { ...answer, dailySeriesMcqId },
        { ...properties, dailySeriesMcqId },
        first,
      ),
    readBoard: () =>
      prizedQuizService.getDailySeriesPrizedMcqV2Leaderboard({ mcqId, page: 1, limit: SHOWN_ROWS }),
    redeem: (lifelineOptionToRedeem, key) =>
      prizedQuizService.dailySeriesRedeemLifelineV2(
        { mcqId, lifelineOptionToRedeem, dailySeriesMcqId },
        key,
      ),
  };
}

/** The questions that came with the quiz, by the service's clock. Nothing where they cannot be read. */
async function askDevice(quiz: LiveQuiz): Promise<McqReply<QuestionReply> | undefined> {
  if (!canPlayFromDevice(quiz)) return undefined;
  const hasKey = remoteConfig.getString('aesDecryptionSecretKey') !== '';
  // The question runs: nobody waits for the operators' values now.
  const readable = hasKey ? await readQuestions(quiz) : quiz;
  if (!readable.decryptedQuestions?.length) return undefined;
  const data = getDeviceReply(readable, serverClock.now());
  return { mode: 'device', reply: { code: 200, status: statusString.success, data } };
}

/** An arena's host may change its times, and only the service knows who is still in a knockout. */
const canPlayFromDevice = ({ mcqType, questions }: LiveQuiz) =>
  mcqType !== 'arena' && mcqType !== 'knockout' && Boolean(questions);

function getBoardReader(quiz: LiveQuiz): PlaySource['readBoard'] {
  const wanted = { mcqId: quiz._id, page: 1, limit: SHOWN_ROWS };
  if (quiz.mcqType === 'duel') {
    return (qid) => prizedQuizService.getChallengeLeaderboard({ ...wanted, qid });
  }
  return quiz.mcqType === 'knockout'
    ? (qid) => prizedQuizService.getKnockoutPrizedMcqV2Leaderboard({ ...wanted, qid })
    : (qid) => prizedQuizService.getPrizedQuizLeaderboard({ ...wanted, qid });
}

function createServiceSource(
  { quiz, participationToken }: PlayRequest,
  latest: LatestQuiz,
): PlaySource {
  const mcqId = quiz._id;
  const isKnockout = quiz.mcqType === 'knockout';
  return {
    isOwnPace: false,
    /** The service says what runs now; where operators have switched that off, the device does. */
    async ask(_, properties, first) {
      const isDeviceFirst = !remoteConfig.getBoolean('isSocketAllowedForAllMcqType');
      const own = isDeviceFirst && (await askDevice(latest.get()));
      if (own) return own;
      const answer = await mcqSocketService.getNextMcqQuestion(
        { mcqId, participationToken, isKnockoutFinishedInfoRequired: isKnockout || undefined },
        properties,
        first,
      );
      return answer.reply || isDeviceFirst ? answer : ((await askDevice(latest.get())) ?? answer);
    },
    send: isKnockout
      ? mcqSocketService.postKnockoutMcqParticipationResponse
      : mcqSocketService.postMcqParticipationResponse,
    readBoard: getBoardReader(quiz),
    redeem: (lifelineOptionToRedeem, key) =>
      prizedQuizService.mcqRedeemLifelineV2({ mcqId, lifelineOptionToRedeem }, key),
  };
}

export function createPlaySource(request: PlayRequest, latest: LatestQuiz): PlaySource {
  const { quiz, dailySeriesMcqId } = request;
  return dailySeriesMcqId && quiz.mcqType === 'daily_prized_quiz_series'
    ? createLeagueSource(request, dailySeriesMcqId)
    : createServiceSource(request, latest);
}
