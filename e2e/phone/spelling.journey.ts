import { levelsOf } from '../../service/games/library';
import { journey } from './journey';
import { findDiya, signIn } from './steps';

const [{ questions }] = levelsOf('guess_the_synonym');

journey('a word is spelt as fast as the fingers go', async (phone, service) => {
  await signIn(phone, findDiya(service));
  await phone.press('landing.tab.practice');
  await phone.press('practice.game.synonyms');
  await phone.press('ladder.level.1');
  await phone.press('grid.question.1');
  for (const letter of questions[0].answer) await phone.press(`letters.tile.${letter}`);
  await phone.see('letters.won');
});
