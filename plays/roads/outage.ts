import { playsIn } from '../../service/leagues/league';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';
import { openScreen } from '../parts/duelScreens';

const MINUTE = 60_000;

/** A service that has been down for minutes is asked so often in one of them, whatever the player is at. */
const SELDOM = 12;

const PAPER = 'ssc_cgl_tier_one_general_awareness';

type Scene = {
  /** What the player does when the service has just gone. */
  act?: () => void;
  /** Once it is back, all is well. */
  check?: () => void;
};

/** The service is down for minutes while a player is at something. It is asked more and more rarely, and not for good. */
export const outage: Road = async (stage) => {
  const { random, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  const name = pick(random, Object.keys(scenes));
  tell(name);
  const { act, check } = await scenes[name](stage, phone);
  const service = takeDown(phone);
  tell('--- the service is down');
  act?.();
  await pass((4 + 6 * random()) * MINUTE);
  const before = service.countRequests();
  await pass(MINUTE);
  const count = service.countRequests() - before;
  if (count > SELDOM) complain(`a service that is down is asked ${count} times a minute`);
  service.comeBack();
  tell('--- the service is back');
  await pass(2 * MINUTE);
  check?.();
};

const unavailable = {
  status: 503,
  ok: false,
  headers: { get: () => null },
  text: async () => '{"status":"failure"}',
};

/** A gateway answers in place of the service. */
function takeDown({ line }: Phone) {
  const { carry, losesConnections } = line;
  let count = 0;
  line.carry = async () => {
    count += 1;
    await line.travel();
    return unavailable;
  };
  line.losesConnections = () => true;
  line.breakConnections();
  return {
    countRequests: () => count,
    comeBack: () => void Object.assign(line, { carry, losesConnections }),
  };
}

const scenes: Record<string, (stage: Stage, phone: Phone) => Promise<Scene>> = {
  async 'is back on Home'(_, { app: { navigation } }) {
    navigation.reset([{ name: 'Home' }, { name: 'Settings' }]);
    return { act: navigation.pop };
  },

  async 'looks for an opponent'(stage, phone) {
    const { navigation } = phone.app;
    const search = () => {
      navigation.push('ChallengeSearchController', { data: { category: 'sports' } });
      openScreen({ stage, phone, giveUp: () => undefined });
    };
    if (stage.random() < 0.5) return { act: search };
    search();
    return {};
  },

  async 'plays a quiz'(stage, phone) {
    const quiz = await findPlace(stage, phone, { startsInSeconds: 10 });
    await stage.pass(15_000);
    const { play } = open(phone, { quiz });
    await stage.pass(3_000);
    return { check: () => play.get().outcome ?? stage.complain('the quiz has no end') };
  },

  async 'comes too late for a knockout'(stage, phone) {
    const quiz = await findPlace(stage, phone, { mcqType: 'knockout', startsInSeconds: 5 });
    let seat: ReturnType<typeof open> | undefined;
    return {
      act: () => void (seat = open(phone, { quiz })),
      check() {
        const { stage: end, isCutOff } = seat?.play.get() ?? {};
        if (end !== 'missed') stage.complain(`the knockout is ${end}`);
        if (isCutOff) stage.complain('reads that there is no connection, and there is one');
      },
    };
  },

  async 'plays a league'(stage, phone) {
    await openLeague(stage, phone);
    return {};
  },

  async 'answers in a league, and leaves it'(stage, phone) {
    const { play, lifetime, countAnswers } = await openLeague(stage, phone);
    let isGiven = false;
    return {
      act() {
        const { task, options } = play.get().question ?? {};
        if (task?.kind === 'choice' && options) play.selectOption(options[0].optionId);
        isGiven = play.get().question?.isAnswered === true;
        lifetime.after(1_000, lifetime.end);
      },
      check: () => countAnswers() === Number(isGiven) || stage.complain('the answer is lost'),
    };
  },

  async 'hands in an exam'({ complain }, { app, read }) {
    const [{ _id: quizId, quizLevel }] = await read(() => app.loadLevels(PAPER));
    const level = { quizId, quizLevel, quizType: PAPER };
    const test = await read(() => app.loadTest(level));
    const run = app.createExamRun({ ...test, level, lifetime: app.createLifetime() });
    run.start();
    return {
      act: () => void run.submit(),
      check: () => run.exam.get().phase === 'over' || complain('the exam is not handed in'),
    };
  },
};

/** A quiz in which the player has a place. */
async function findPlace({ service }: Stage, { app, read, wait }: Phone, wish: object) {
  const { mcqId } = service.makeQuiz({ questionCount: 3, allottedTimeInSeconds: 20, ...wish });
  const place = { mcqId, paymentPlatform: 'jx_wallet' };
  await wait(app.prizedQuizService.postQuizRegister(place, app.newRequestKey()));
  return read(() => app.loadLiveQuiz(mcqId));
}

type Request = Parameters<Phone['app']['createLivePlay']>[0];

/** The play, as its screen opens it. */
function open({ app }: Phone, request: Request) {
  const lifetime = app.createLifetime();
  app.mcqConnection.open({ ...request, mcqId: request.quiz._id });
  const play = app.createLivePlay(request, lifetime);
  play.start();
  return { play, lifetime };
}

async function openLeague(stage: Stage, phone: Phone) {
  const quiz = await findPlace(stage, phone, {
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    allowedCategories: ['sports'],
  });
  const { navigation, startLeaguePlay } = phone.app;
  const params = { data: { mcqId: quiz._id } };
  navigation.reset([{ name: 'Home' }, { name: 'leaguesCategorySelection', params }]);
  await phone.wait(startLeaguePlay(quiz as never, 'sports', navigation.getCurrentRoute().key));
  const { data } = navigation.getCurrentRoute().params as { data: Omit<Request, 'quiz'> };
  const seat = open(phone, { ...data, quiz });
  await stage.pass(3_000);
  const countAnswers = () =>
    (stage.service.world.quizzes.entries.get(quiz._id) ?? [])
      .filter(({ userId }) => userId === phone.player().userId)
      .flatMap(playsIn)
      .reduce((sum, { answers }) => sum + answers.length, 0);
  return { ...seat, countAnswers };
}
