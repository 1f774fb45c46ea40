import { useEffect } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { socketEvents } from '@/core/config/socketEvents';
import { firstAnswer } from '@/core/kit/firstAnswer';
import { within } from '@/core/kit/within';
import { useIsFocused } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { saysHowItStands, yesWithData, type ApiResponse } from '@/core/services/http';
import type { Answer, QuestionReply } from '@/core/services/records/question';
import { useUser } from '@/core/services/useUser';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { mcqConnection, SOCKET_PATIENCE, type Seat } from './mcqConnection';

type Properties = Record<string, unknown>;

export type QuestionRequest = {
  mcqId: string;
  participationToken?: string;
  isKnockoutFinishedInfoRequired?: boolean;
};
export type LeagueQuestionRequest = QuestionRequest & {
  dailySeriesMcqId: string;
  questionIndex: number;
};

/** What the service answers, if that settles the matter, and the road by which it was asked. */
export type McqReply<Data = unknown> = {
  reply?: ApiResponse<Data>;
  mode: 'socket' | 'api' | 'device';
};

/**
 * The requests for one thing: the first reply to any of them counts, however late, and by whichever road. Whoever
 * asks the same again hands them on.
 */
export const firstReply = <Data = unknown>() =>
  firstAnswer<McqReply<Data>>(({ reply }) => reply !== undefined);
export type FirstReply<Data = unknown> = ReturnType<typeof firstReply<Data>>;

/** A question waits for nobody: whoever hears nothing for so long asks again. */
const PATIENCE = 4_000;

const { dailySeries, knockout, prized, prized_arena_common: common } = socketEvents;
const { MCQ_PARTICIPATION_QUESTION_ATTEMPT, MCQ_PARTICIPATION_QUESTION_GET } =
  mixpanelEvents.prized;

const isAnswer = (reply?: ApiResponse) => Boolean(reply?.status && saysHowItStands(reply));

/** Over the socket; when that is down, or has brought no answer after a while, over HTTP too. */
async function ask<Data>(
  first: FirstReply<Data>,
  askOverSocket: Promise<ApiResponse<Data> | undefined>,
  askOverHttp: () => Promise<ApiResponse<Data>>,
): Promise<McqReply<Data>> {
  const hear = (mode: McqReply['mode']) => (reply?: ApiResponse<Data>) => ({
    reply: isAnswer(reply) ? reply : undefined,
    mode,
  });
  const soon = await within(SOCKET_PATIENCE, first.to(askOverSocket.then(hear('socket'))));
  if (soon?.reply) return soon;
  const reply = await within(PATIENCE, first.to(askOverHttp().then(hear('api'))));
  return reply ?? { mode: 'api' };
}

/** Of an acknowledged question only the question is promised. */
const askForQuestion = async (seat: Seat, event: string, payload: object) => {
  const reply = await mcqConnection.ask<QuestionReply>(seat, event, payload);
  return reply && yesWithData(reply);
};

const track = (event: string, seat: Seat, properties: Properties) =>
  analytics.trackEvent(event, { ...properties, socket: mcqConnection.isConnected(seat) });

/** Quiz and player are known from the handshake: the token is for HTTP only. */
const postAnswer =
  (event: string, postOverHttp: (answer: Answer) => Promise<ApiResponse>) =>
  (answer: Answer, properties: Properties = {}, first: FirstReply = firstReply()) => {
    track(MCQ_PARTICIPATION_QUESTION_ATTEMPT, answer, properties);
    const { participationToken, ...withoutToken } = answer;
    return ask(first, mcqConnection.ask(answer, event, withoutToken), () => postOverHttp(answer));
  };

/** Everything that lobby and play ask of the service over the connection of a live quiz. */
export const mcqSocketService = {
  onEvent: mcqConnection.onEvent,
  getOtherSession: mcqConnection.getOtherSession,
  isConnected: mcqConnection.isConnected,

  /** For whoever leaves the live quiz for good; the lobby keeps it open for the play. */
  disconnectSocket: mcqConnection.close,

  getNextMcqQuestion(
    request: QuestionRequest,
    properties: Properties = {},
    first: FirstReply<QuestionReply> = firstReply(),
  ) {
    track(MCQ_PARTICIPATION_QUESTION_GET, request, properties);
    const { language } = appState.get();
    const { isKnockoutFinishedInfoRequired } = request;
    return ask(
      first,
      askForQuestion(request, common.get_mcq_ongoing_question, {
        language,
        ...(isKnockoutFinishedInfoRequired && { isKnockoutFinishedInfoRequired }),
      }),
      () => prizedQuizService.getMcqV2Question({ ...request, language }),
    );
  },

  getNextDailySeriesMcqQuestion(
    request: LeagueQuestionRequest,
    properties: Properties = {},
    first: FirstReply<QuestionReply> = firstReply(),
  ) {
    track(MCQ_PARTICIPATION_QUESTION_GET, request, properties);
    const { language } = appState.get();
    return ask(
      first,
      askForQuestion(request, dailySeries.get_daily_series_mcq_ongoing_question, {
        language,
        questionIndex: request.questionIndex,
      }),
      () => prizedQuizService.getDailySeriesMcqQuestion({ ...request, language }),
    );
  },

  postMcqParticipationResponse: postAnswer(
    common.add_mcq_question_response,
    prizedQuizService.postMcqV2ParticipationResponse,
  ),
  postDailySeriesMcqParticipationResponse: postAnswer(
    dailySeries.add_daily_series_mcq_question_response,
    prizedQuizService.postDailySeriesMcqParticipationResponse,
  ),
  postKnockoutMcqParticipationResponse: postAnswer(
    knockout.add_knockout_mcq_question_response,
    prizedQuizService.postKnockoutMcqParticipationResponse,
  ),

  // These have no other road: without a connection they are dropped.

  sendNewReaction: (reaction: { flow: string; stickerUrl: string }) =>
    mcqConnection.send(common.send_new_sticker, reaction),

  /** The player goes on here: the other device gets the notice of the same name. */
  endActiveSession: (session: { socketId: string }) =>
    mcqConnection.send(prized.vornelle_end_active_session, session),

  updateArenaMcqInfo: (quiz: { mcqId: string; mcqType: string }) =>
    mcqConnection.send(common.mcq_info_updated, quiz),
};

/**
 * Opens the connection to a live quiz. It stays open when the screen goes: the next screen of the
 * same quiz takes it over, and `disconnectSocket` ends it. Whoever comes back from another quiz, which
 * has had it meanwhile, gets it again. Without an id there is none.
 */
export function useMcqSocketService({ mcqId, dailySeriesMcqId }: Seat) {
  const token = useUser()?.token;
  const isHere = useIsFocused();
  useEffect(() => {
    if (token && mcqId && isHere) mcqConnection.open({ mcqId, dailySeriesMcqId });
  }, [token, mcqId, dailySeriesMcqId, isHere]);
  return mcqSocketService;
}
