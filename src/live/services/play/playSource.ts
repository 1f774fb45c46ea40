import { serverClock } from '@/core/kit/serverClock';
import type { Answer, QuestionReply } from '@/core/services/records/question';
import { remoteConfig } from '@/core/services/remoteConfig';
import { storageService } from '@/core/services/storage';
import { getDeviceReply } from '../../rules/deviceQuestions';
import type { LiveQuiz } from '../../rules/quizRecord';
import { mcqSocketService, type McqReply } from '../mcqSocketService';

type Properties = Record<string, unknown>;

/** Where questions come from and answers go. */
export type PlaySource = {
  /** Players go through the questions by themselves, not all at once. */
  isOwnPace: boolean;
  ask: (index: number, properties: Properties) => Promise<McqReply<QuestionReply>>;
  send: (answer: Answer, properties: Properties) => Promise<McqReply>;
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
  return {
    isOwnPace: true,
    ask: (questionIndex, properties) =>
      mcqSocketService.getNextDailySeriesMcqQuestion(
        { mcqId: quiz._id, participationToken, dailySeriesMcqId, questionIndex },
        { ...properties, dailySeriesMcqId },
      ),
    send: (answer, properties) =>
      mcqSocketService.postDailySeriesMcqParticipationResponse(
        { ...answer, dailySeriesMcqId },
        { ...properties, dailySeriesMcqId },
      ),
  };
}

/** The questions that came with the quiz, by the service's clock. Answers go their usual way. */
function createDeviceSource(quiz: LiveQuiz, send: PlaySource['send']): PlaySource {
  return {
    isOwnPace: false,
    send,
    async ask() {
      const last = await storageService.getDataFromUserActionBasedInfo('lastLifeline', undefined);
      const data = getDeviceReply(quiz, serverClock.now(), last);
      return { mode: 'device', reply: { code: 200, status: 'success', data } };
    },
  };
}

/** Their times hold, and what else a reply says is not needed to go on. */
const canPlayFromDevice = ({ mcqType, decryptedQuestions }: LiveQuiz) =>
  mcqType !== 'arena' && mcqType !== 'knockout' && Boolean(decryptedQuestions?.length);

function createServiceSource({ quiz, participationToken }: PlayRequest): PlaySource {
  const isKnockout = quiz.mcqType === 'knockout';
  const send = isKnockout
    ? mcqSocketService.postKnockoutMcqParticipationResponse
    : mcqSocketService.postMcqParticipationResponse;
  const device = createDeviceSource(quiz, send);
  return {
    isOwnPace: false,
    send,
    async ask(index, properties) {
      const answer = await mcqSocketService.getNextMcqQuestion(
        { mcqId: quiz._id, participationToken, isKnockoutFinishedInfoRequired: isKnockout },
        properties,
      );
      return answer.reply || !canPlayFromDevice(quiz) ? answer : device.ask(index, properties);
    },
  };
}

/** The service says what runs now; where operators have switched that off, the device does. */
export function createPlaySource(request: PlayRequest): PlaySource {
  const { quiz, dailySeriesMcqId } = request;
  if (dailySeriesMcqId && quiz.mcqType === 'daily_prized_quiz_series') {
    return createLeagueSource(request, dailySeriesMcqId);
  }
  const source = createServiceSource(request);
  return remoteConfig.getBoolean('isSocketAllowedForAllMcqType')
    ? source
    : createDeviceSource(quiz, source.send);
}
