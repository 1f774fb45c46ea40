/*
 * Drives one phone through up to seventy random acts at a game's table, then compares what the
 * phone shows with the progress and books in the service's world. What the table reports as seen
 * goes into `helped` or is checked at once against the player's run. `checkZelks` is exported and
 * needs only a signed-in phone and the stage.
 */
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';
import { openLetters, openStatements, type Lifeline, type Seen } from '../parts/gameTables';

const players = ['9000000001', '9000000002'];

const typeOf = {
  trueOrFalse: 'true_and_false',
  synonyms: 'guess_the_synonym',
  antonyms: 'guess_the_antonym',
  guessTheLogo: 'guess_the_logo',
  guessTheMovie: 'guess_the_movie',
};
const letterGames = ['synonyms', 'antonyms', 'guessTheLogo', 'guessTheMovie'] as const;

/** Plays the first level of a game, with letters or statements: with help, and again and again. */
export const games: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const game = random() < 0.5 ? 'trueOrFalse' : pick(random, letterGames);
  const phone = await stage.takePhone('phone');
  await phone.signIn(players[0]);
  stage.spoilLines();

  // The player is looked up at each call, so after another sign-in the same helper points to the
  // other player's progress and help.
  const ofPlayer = (words: string) => `${phone.player().userId} ${words}`;
  const getRun = () => service.world.games.progress.get(ofPlayer(typeOf[game]))?.runs[1];
  const helped = new Set<string>();
  const seen: Seen = {
    help: (use) => void helped.add(ofPlayer(use)),
    answer(questionId) {
      // Statements count once answered, but letter games are looked up among the right answers.
      // Without a run nothing is counted, and that raises the complaint too.
      const counted = game === 'trueOrFalse' ? getRun()?.answered : getRun()?.right;
      if (!counted?.includes(questionId)) complain('an answer is shown as taken, and is lost');
    },
  };
  const sitDown = async () => {
    // Until then the player would be a visitor, whose answers stay on the phone.
    await phone.untilIn();
    return game === 'trueOrFalse'
      ? openStatements(phone, random, seen)
      : openLetters(phone, game, random, seen);
  };

  let table = await sitDown();
  for (let act = 0; act < 70; act += 1) {
    const chance = random();
    // One draw decides the act: 0.07 closes the app, 0.085 changes the player, 0.15 buys help, 0.5
    // plays. A finished level is left whatever the draw.
    if (table.getPhase() === 'over' || chance < 0.06) {
      tell('leaves the level');
      table.leave();
      table = await sitDown();
    } else if (chance < 0.08) {
      phone.close();
      await phone.open();
      table = await sitDown();
    } else if (chance < 0.09) {
      table.leave();
      await phone.signIn(pick(random, players));
      table = await sitDown();
    } else if (chance < 0.2) table.buyHelp();
    else if (chance < 0.3) table.sendAgain();
    else table.play();
    await pass(random() * 3_500);
  }

  await stage.mendLines();
  table.sendAgain();
  await pass(20_000);
  // With the lines mended and twenty seconds gone, no answer may still be waiting.
  if (/sending|unsent|judged/.test(table.getPhase())) complain('an answer never arrives');
  checkZelks(phone, stage);

  table.leave();
  table = await sitDown();
  await pass(5_000);
  const { lifelines = [], answered = [] } = getRun() ?? {};
  for (const use of lifelines) {
    if (!helped.has(ofPlayer(use))) complain('help is paid for, and was not given');
    // A use is the question's id and the lifeline, parted by a space. Answered questions are
    // skipped, as only an open one still has a price to compare.
    const [questionId, lifeline] = use.split(' ');
    const isOpen = !answered.includes(questionId);
    if (isOpen && table.getPrice(questionId, lifeline as Lifeline) !== 0) {
      complain('help that was paid for costs Zelks again');
    }
  }
};

/** What the player reads is what the books say. */
export function checkZelks(phone: Phone, { service, complain }: Stage) {
  const book = service.world.money.zelks.get(phone.player().userId) ?? [];
  const balance = book.reduce((sum, { amount }) => sum + amount, 0);
  const { zelkAmount } = phone.app.generalSlice.get();
  if (zelkAmount !== balance) complain(`reads ${zelkAmount} Zelks, and has ${balance}`);
}
