/*
 * Plays the part of whichever duel screen lies on top, by driving the app's own services with
 * chance instead of fingers. `openScreen` picks the hands by route name and gives them a lifetime;
 * what they start is tied to it, so `close` ends it all. The path leads from the search over the
 * opponent to the duel and its result, and each step is taken by the app's navigation, after which
 * the new top screen has to be opened in its turn. On the way, what the player sees is held
 * against the service's own records, and `complain` reports a difference.
 */
import type { Phone } from '../phone';
import type { Stage } from '../play';
import { pick } from '../random';

/** What a player has before them, and does with it each second. */
export type DuelScreen = {
  key: string;
  /** Of a duel that is not decided yet, as far as the player has seen. */
  duelId?: string;
  act: () => void;
  close: () => void;
};

/**
 * `giveUp` reports that the player walks out of a running duel; it is called before `leaveDuel`,
 * while the duel is still the one at hand.
 */
type Parts = { stage: Stage; phone: Phone; giveUp: (duelId: string) => void };
type Lifetime = ReturnType<Phone['app']['createLifetime']>;
type Room = Parts & { lifetime: Lifetime; data: { mcqId: string; category: string } };
type Hands = Pick<DuelScreen, 'duelId' | 'act'>;

/** Stands in for the screen on top: the same services, no drawing. */
export function openScreen(parts: Parts): DuelScreen {
  const { navigation, createLifetime } = parts.phone.app;
  const { key, name, params } = navigation.getCurrentRoute();
  const lifetime = createLifetime();
  const room = { ...parts, lifetime, data: params.data as Room['data'] };
  // One route serves both ends of a duel: with `flow` in its data it shows the result, without it
  // the opponent.
  const isOver = params.data && 'flow' in params.data;
  const hands: Partial<Record<typeof name, (room: Room) => Hands>> = {
    ChallengeSearchController: search,
    ChallengeMatchedController: isOver ? readResult : lookAtOpponent,
    ChallengeParticipationController: play,
  };
  // A route without hands still gives a screen, whose `act` does nothing and which names no duel.
  const { act, duelId } = hands[name]?.(room) ?? { act: () => undefined };
  return { key, duelId, act, close: lifetime.end };
}

function search({ stage, phone, lifetime, data }: Room): Hands {
  const { navigation, createOpponentSearch } = phone.app;
  const { key } = navigation.getCurrentRoute();
  const leave = () => navigation.dismiss(key);
  const searching = createOpponentSearch(data.category, lifetime, leave);
  lifetime.on(searching.start());
  return {
    act() {
      const isUnmatched = searching.get().phase === 'unmatched';
      // Patience runs out sooner once nobody was found: after about 5 acts on average at 0.2,
      // against about 200 at 0.005.
      if (stage.random() < (isUnmatched ? 0.2 : 0.005)) leave();
    },
  };
}

/** Until the duel begins. */
function lookAtOpponent({ stage, phone, lifetime, data, giveUp }: Room): Hands {
  const { navigation, normalizeArrayData, quizzesSlice, serverClock } = phone.app;
  const { askAgain, loadLiveQuiz, leaveDuel } = phone.app;
  const { mcqId } = data;
  void askAgain(() => loadLiveQuiz(mcqId), {
    isWanted: () => !lifetime.isOver(),
    isAnswer: (reply) => reply.data !== undefined,
  }).then((reply) => {
    const quiz = reply?.data;
    // Asking can end without a quiz, for example when the screen was left; then nothing is
    // scheduled.
    if (!quiz) return;
    lifetime.every(200, () => {
      // Judged by the server's clock, not the phone's, and held back as long as that clock reports
      // a jump.
      if (serverClock.hasJumped() || serverClock.now() < Date.parse(quiz.startDate)) return;
      // Must come before the next screen, since `play` reads the quiz from this slice by its id.
      quizzesSlice.setChallengesList(normalizeArrayData([quiz as never]));
      navigation.replace('ChallengeParticipationController', { data: { mcqId } });
    });
  });
  return {
    duelId: mcqId,
    act() {
      if (stage.random() > 0.003) return;
      giveUp(mcqId);
      leaveDuel();
    },
  };
}

function play({ stage, phone, lifetime, data, giveUp }: Room): Hands {
  const { random, service, complain } = stage;
  const { mcqId } = data;
  const { app } = phone;
  const quiz = app.quizzesSlice.get().quizById[mcqId] as Parameters<typeof app.createDuelResult>[0];
  app.mcqConnection.open({ mcqId });
  // Tied to the lifetime, so the connection closes however the screen comes to its end.
  lifetime.on(() => app.mcqConnection.close({ mcqId }));
  const live = app.createLivePlay({ quiz } as never, lifetime);
  live.start();
  const outcome = app.createDuelResult(quiz);
  lifetime.on(outcome.listen());
  // `act` comes again and again while the duel stands at its end; this keeps the look-up to one.
  let isLookingUp = false;
  return {
    duelId: mcqId,
    act() {
      const { stage: where, question, session } = live.get();
      const { result } = outcome.get();
      // Looked at before anything else, so no answer or walkout follows once a result is there.
      if (result) {
        // A result may only show once the service has settled the duel.
        const isDecided = service.world.quizzes.byId.get(mcqId)?.isSettled;
        if (!isDecided) complain(`${phone.name}: a duel that still runs gives way to a result`);
        return app.openResult(result);
      }
      if (!isLookingUp && (where === 'ended' || where === 'missed')) {
        isLookingUp = true;
        lifetime.on(outcome.lookUp());
      }
      if (session.phase === 'contested') live.continueParticipationOnNewDevice();
      if (question?.answerPhase === 'open' && random() < 0.2) {
        // Any option will do, right or wrong: at 0.2 an open question waits about five acts for
        // its answer.
        live.selectOption(pick(random, question.options).optionId);
      }
      if (random() > 0.001) return;
      giveUp(mcqId);
      app.leaveDuel();
    },
  };
}

/** It is what the service has decided last. */
function readResult({ stage, phone, data }: Room): Hands {
  const { random, service, complain, tell } = stage;
  const { generalSlice, leaveDuel } = phone.app;
  const { userId } = phone.player();
  const { mcqInfo: result } = data as unknown as { mcqInfo: Result };
  // The last one in the order in which the service holds its quizzes, not by the time of the
  // decision.
  const decided = [...service.world.quizzes.byId.values()]
    .filter(({ kind, isSettled }) => kind === 'duel' && isSettled)
    .flatMap(({ _id }) => service.world.quizzes.entries.get(_id) ?? [])
    .findLast((entry) => entry.userId === userId)?.outcome;
  const { isUserWinner, newVnr } = result;
  tell(`${phone.name}: has ${isUserWinner ? 'won' : 'not won'}, ${newVnr}`);
  // Without a decided outcome the rating is compared with undefined, which already differs, so
  // `decided.rank` is read only when there is one.
  if (newVnr !== decided?.ratingAfter || isUserWinner !== (decided.rank === 1))
    complain(`${phone.name}: reads another result than the service's`);
  generalSlice.updateVNRRating(newVnr);
  return { act: () => random() < 0.2 && leaveDuel() };
}

type Result = { isUserWinner: boolean; newVnr: number };
