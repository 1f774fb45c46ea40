import { levelsOf } from '../../service/games/library';
import { journey } from './journey';
import { findDiya, goTo, signIn } from './steps';

/** As long as the banners on Home take to turn. */
const TURN = 4_000;
/** Until a film in the lobby has given way to the next. */
const FILM = 1_500;

journey('whatever a finger lies on gets it', async (phone, service) => {
  const [{ questions }] = levelsOf('true_and_false');
  await signIn(phone, findDiya(service));
  await phone.press('home.feature.challenge', undefined, TURN);
  await phone.see('duelHome');
  phone.goBack();
  await phone.press('landing.tab.practice');
  await phone.press('practice.game.trueOrFalse');
  await phone.press('ladder.level.1');
  await phone.press(`statements.${questions[0].answer.toLowerCase()}`);
  await phone.see('statements.right');
});

journey(
  'a film that ends takes no finger, and a slider can be taken wherever it is seen',
  async (phone, service) => {
    const diya = findDiya(service);
    const wish = { startsInSeconds: 250, questionCount: 1, kinds: ['slider'] };
    const { mcqId } = service.makeQuiz({ ...wish, players: [diya.userId] });
    await signIn(phone, diya);
    await phone.press(`quizCard.${mcqId}.button`, 'Join lobby');
    await phone.press('lobby.media.getNow', undefined, FILM);
    await phone.press('lifelinePacks.later');
    goTo(phone, service, mcqId, 3);
    await phone.press('play.submit');
  },
);
