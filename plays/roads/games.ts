import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick, type Random } from '../random';

type LetterQuiz = ReturnType<Phone['app']['createLetterQuiz']>;

/** A level that is open before the player. */
type Table = {
  /** Answers, or goes on to where that can be done. */
  play: () => void;
  buyHelp: () => void;
  sendAgain: () => void;
  getPhase: () => string;
  leave: () => void;
};

/** What the player was shown: help that they got, and answers that were taken. */
type Seen = { help: (use: string) => void; answer: (questionId: string) => void };

const letterGames = ['synonyms', 'antonyms', 'guessTheLogo', 'guessTheMovie'] as const;

/** Plays the first level of a game, with letters or statements: with help, and again and again. */
export const games: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const game = random() < 0.5 ? 'trueOrFalse' : pick(random, letterGames);
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  const { userId } = phone.player();
  stage.spoilLines();

  const getRun = () => service.world.games.progress.get(`${userId} ${typeOf[game]}`)?.runs[1];
  const helped = new Set<string>();
  const seen: Seen = {
    help: (use) => void helped.add(use),
    answer(questionId) {
      const counted = game === 'trueOrFalse' ? getRun()?.answered : getRun()?.right;
      if (!counted?.includes(questionId)) complain('an answer is shown as taken, and is lost');
    },
  };
  const sitDown = async () => {
    // Until then the player would be a visitor, whose answers stay on the phone.
    await phone.read(async () => ({ data: phone.app.appState.getUser() ?? undefined }));
    return game === 'trueOrFalse'
      ? openStatements(phone, random, seen)
      : openLetters(phone, game, random, seen);
  };

  let table = await sitDown();
  for (let act = 0; act < 70; act += 1) {
    const chance = random();
    if (table.getPhase() === 'over' || chance < 0.06) {
      tell('leaves the level');
      table.leave();
      table = await sitDown();
    } else if (chance < 0.08) {
      phone.close();
      await phone.open();
      table = await sitDown();
    } else if (chance < 0.2) table.buyHelp();
    else if (chance < 0.3) table.sendAgain();
    else table.play();
    await pass(random() * 3_500);
  }

  await stage.mendLines();
  table.sendAgain();
  await pass(20_000);
  if (/sending|unsent|judged/.test(table.getPhase())) complain('an answer never arrives');
  for (const use of getRun()?.lifelines ?? []) {
    if (!helped.has(use)) complain('help is paid for, and was not given');
  }
  checkZelks(phone, stage);
};

const typeOf = {
  trueOrFalse: 'true_and_false',
  synonyms: 'guess_the_synonym',
  antonyms: 'guess_the_antonym',
  guessTheLogo: 'guess_the_logo',
  guessTheMovie: 'guess_the_movie',
};

/** What the player reads is what the books say. */
export function checkZelks(phone: Phone, { service, complain }: Stage) {
  const book = service.world.money.zelks.get(phone.player().userId) ?? [];
  const balance = book.reduce((sum, { amount }) => sum + amount, 0);
  const { zelkAmount } = phone.app.generalSlice.get();
  if (zelkAmount !== balance) complain(`reads ${zelkAmount} Zelks, and has ${balance}`);
}

async function openLetters(
  phone: Phone,
  game: (typeof letterGames)[number],
  random: Random,
  seen: Seen,
): Promise<Table> {
  const { app } = phone;
  const family = app[game];
  const { levels } = await phone.read(() => app.loadLadder(family));
  const [{ _id: quizId, quizLevel }] = levels;
  const loaded = await phone.read(() => app.loadLevel(family, levels[0]));
  app.shelfOfLevel(() => app.nameLevel(family, quizId)).add([loaded]);
  const lifetime = app.createLifetime();
  const startAt = Math.floor(random() * loaded.questions.length);
  const quiz = app.createLetterQuiz({
    ...{ family, level: { quizId, quizLevel }, startAt, lifetime },
    showAdvert: async () => undefined,
  });
  quiz.play.subscribe(() => {
    const { phase, index, board } = quiz.play.get();
    const { questionId } = loaded.questions[index];
    board.used.forEach((lifeline) => seen.help(`${questionId} ${lifeline}`));
    if (phase === 'won') seen.answer(questionId);
  });
  quiz.start();
  return {
    play: () =>
      random() < 0.75
        ? spell(quiz, app)
        : pick(random, [quiz.goToNextQuestion, quiz.goToPreviousQuestion])(),
    buyHelp: () =>
      void quiz.help(pick(random, ['hint', 'reveal_letter', 'remove_letters', 'reveal_answer'])),
    sendAgain: quiz.sendAgain,
    getPhase: () => quiz.play.get().phase,
    leave: lifetime.end,
  };
}

/** Puts the right tile into each slot. */
function spell({ play, ...quiz }: LetterQuiz, { letterBoard }: Phone['app']) {
  quiz.handleClearAnswer();
  const { placed } = play.get().board;
  for (const letter of letterBoard.getLetters(play.get().board).slice(placed.length)) {
    const { board } = play.get();
    const isWanted = (tile: { letter: string }, at: number) =>
      tile.letter === letter && !letterBoard.isTileGone(board, at);
    quiz.handleCharacterSelect(board.tiles.findIndex(isWanted));
  }
}

async function openStatements(phone: Phone, random: Random, seen: Seen): Promise<Table> {
  const { app } = phone;
  const { levels } = await phone.read(() => app.loadLadder(app.trueOrFalse));
  const [{ _id: quizId, quizLevel }] = levels;
  const level = { quizId, quizLevel };
  const questions = await phone.read(() => app.loadStatements(level));
  const lifetime = app.createLifetime();
  const quiz = app.createStatementQuiz({
    ...{ level, questions, lifetime },
    showAdvert: async () => undefined,
  });
  let last = quiz.play.get();
  quiz.play.subscribe(() => {
    const { questionId } = questions[last.index];
    const next = quiz.play.get();
    next.used.forEach((lifeline) => seen.help(`${questions[next.index].questionId} ${lifeline}`));
    const isEnd = next.phase === 'completed' || next.phase === 'over';
    if (next.index > last.index || isEnd) seen.answer(questionId);
    last = next;
  });
  quiz.start();
  return {
    play: () => quiz.handleSwipe(random() < 0.5),
    buyHelp: () => void quiz.help(pick(random, ['hint', 'reveal_answer'])),
    sendAgain: quiz.sendAgain,
    getPhase: () => quiz.play.get().phase,
    leave: lifetime.end,
  };
}
