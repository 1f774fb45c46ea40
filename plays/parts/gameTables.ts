/*
 * Opens a game level on a phone and returns a table through which a player can answer, buy help or
 * send again at random. Both openers load the first level of the ladder, build the app's own quiz
 * around it and subscribe before they start it, so no change goes by unseen. From each change they
 * tell `seen` what help was used and which questions were answered. `leave` ends the lifetime that
 * was given to the quiz.
 */
import type { Phone } from '../phone';
import { pick, type Random } from '../random';

type LetterQuiz = ReturnType<Phone['app']['createLetterQuiz']>;
export type Lifeline = Parameters<LetterQuiz['help']>[0];
export type LetterGame = 'synonyms' | 'antonyms' | 'guessTheLogo' | 'guessTheMovie';

/** A level that is open before the player. */
export type Table = {
  /** Answers, or goes on to where that can be done. */
  play: () => void;
  buyHelp: () => void;
  sendAgain: () => void;
  getPhase: () => string;
  /** In Zelks, once the service has told it. */
  getPrice: (questionId: string, lifeline: Lifeline) => number | undefined;
  leave: () => void;
};

/** What the player was shown: help that they got, and answers that were taken. */
export type Seen = { help: (use: string) => void; answer: (questionId: string) => void };

/** A level of a game whose answers are spelt. */
export async function openLetters(
  phone: Phone,
  game: LetterGame,
  random: Random,
  seen: Seen,
): Promise<Table> {
  const { app } = phone;
  const family = app[game];
  const { levels } = await phone.read(() => app.loadLadder(family));
  // Expects at least one level; an empty ladder fails here.
  const [{ _id: quizId, quizLevel }] = levels;
  const loaded = await phone.read(() => app.loadLevel(family, levels[0]));
  // The loaded level is put on its shelf before the quiz for it is made.
  app.shelfOfLevel(() => app.nameLevel(family, quizId)).show([loaded]);
  const lifetime = app.createLifetime();
  // Falls on any question from the first to the last: with 10 questions, 0.37 gives index 3.
  const startAt = Math.floor(random() * loaded.questions.length);
  const quiz = app.createLetterQuiz({
    ...{ family, level: { quizId, quizLevel }, startAt, lifetime },
    showAdvert: async () => undefined,
  });
  quiz.play.subscribe(() => {
    const { phase, index, board } = quiz.play.get();
    const { questionId } = loaded.questions[index];
    // The whole list is told at every change, so `seen` hears of the same help many times and has
    // to bear repeats.
    board.used.forEach((lifeline) => seen.help(`${questionId} ${lifeline}`));
    if (phase === 'won') seen.answer(questionId);
  });
  quiz.start();
  return {
    // Three times in four the word is spelt; otherwise the player moves to a neighbouring
    // question.
    play: () =>
      random() < 0.75
        ? spell(quiz, app)
        : pick(random, [quiz.goToNextQuestion, quiz.goToPreviousQuestion])(),
    buyHelp: () =>
      void quiz.help(pick(random, ['hint', 'reveal_letter', 'remove_letters', 'reveal_answer'])),
    sendAgain: quiz.sendAgain,
    getPhase: () => quiz.play.get().phase,
    getPrice: (questionId, lifeline) => app.getPrice(quiz.prices.get(), questionId, lifeline),
    leave: lifetime.end,
  };
}

/** Puts the right tile into each slot. */
function spell({ play, ...quiz }: LetterQuiz, { letterBoard }: Phone['app']) {
  quiz.handleClearAnswer();
  const { placed } = play.get().board;
  // Tiles that clearing leaves in place are skipped: with one of four letters still placed, the
  // loop starts at the second.
  for (const letter of letterBoard.getLetters(play.get().board).slice(placed.length)) {
    // Read anew for each letter, because every choice uses up a tile: the second O of a word must
    // find another tile than the first.
    const { board } = play.get();
    const isWanted = (tile: { letter: string }, at: number) =>
      tile.letter === letter && !letterBoard.isTileGone(board, at);
    quiz.handleCharacterSelect(board.tiles.findIndex(isWanted));
  }
}

/** A level of statements that are true or false. */
export async function openStatements(phone: Phone, random: Random, seen: Seen): Promise<Table> {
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
  // The state before the change, needed because the quiz may already stand at the next question
  // when the subscriber hears of it.
  let last = quiz.play.get();
  quiz.play.subscribe(() => {
    const { questionId } = questions[last.index];
    const next = quiz.play.get();
    next.used.forEach((lifeline) => seen.help(`${questions[next.index].questionId} ${lifeline}`));
    const isEnd = next.phase === 'completed' || next.phase === 'over';
    // Going from index 3 to 4 means that question 3 was answered. The last question has no
    // successor, so there the end of the level counts instead.
    if (next.index > last.index || isEnd) seen.answer(questionId);
    last = next;
  });
  quiz.start();
  return {
    // A coin is tossed, so wrong answers are played as well as right ones.
    play: () => quiz.handleSwipe(random() < 0.5),
    buyHelp: () => void quiz.help(pick(random, ['hint', 'reveal_answer'])),
    sendAgain: quiz.sendAgain,
    getPhase: () => quiz.play.get().phase,
    getPrice: (questionId, lifeline) => app.getPrice(quiz.prices.get(), questionId, lifeline),
    leave: lifetime.end,
  };
}
