import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import { author, hasAnswered, type ApiResponse } from '@/core/services/http';
import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import { practiceQuizService, type PracticeParticipation } from './practiceQuizService';

/** How long a player who opens the quiz again waits for their earlier answers, in milliseconds. */
const SHORT_PATIENCE = 5_000;

/** All that the player has answered in a quiz so far: the newest one is enough. */
type Letter = { answers: PracticeParticipation; onReply?: (reply: ApiResponse) => void };

const shelfOf = (userId: Id) =>
  playerShelf<Readonly<Record<Id, PracticeParticipation>>>('practiceAnswers', userId);

/** The way of one player's answers in one quiz. A letter that got no reply is sent again, one at a time. */
function createPost(userId: Id, mcqId: Id) {
  const shelf = shelfOf(userId);
  let newest: Letter | undefined;
  let delivery: Promise<void> | undefined;
  let askNow = () => {};
  /** Nobody else can send them. */
  const isPlayerThere = () => author().userId === userId;

  async function send(letter: Letter) {
    return { letter, reply: await practiceQuizService.addPartialQuizParticipation(letter.answers) };
  }

  async function strikeOff(letter: Letter) {
    // What was answered meanwhile has taken its place.
    if (letter !== newest) return;
    await shelf.change((all) => {
      const { [mcqId]: _confirmed, ...others } = all ?? {};
      return others;
    });
    if (letter === newest) newest = undefined;
  }

  async function deliver() {
    while (newest && isPlayerThere()) {
      const sent = await askAgain(() => send(newest as Letter), {
        isWanted: isPlayerThere,
        isAnswer: ({ reply }) => hasAnswered(reply),
        onPause: (end) => (askNow = end),
      });
      if (!sent || !hasAnswered(sent.reply)) return;
      sent.letter.onReply?.(sent.reply);
      await strikeOff(sent.letter);
    }
  }
  const start = () => (delivery ??= deliver().finally(() => (delivery = undefined)));

  return {
    /** The app can be closed in the next instant: the answers lie on the phone before they are sent. */
    take(letter: Letter) {
      newest = letter;
      void shelf.change((all) => ({ ...all, [mcqId]: letter.answers }));
      void start();
    },

    /** Goes on with what was left when the player signed out or the app was closed. */
    resume(answers: PracticeParticipation) {
      newest ??= { answers };
      void start();
    },

    async isEmptySoon() {
      if (!newest) return true;
      askNow();
      await within(SHORT_PATIENCE, start());
      return !newest;
    },
  };
}

const posts = new Map<string, ReturnType<typeof createPost>>();

function postOf(userId: Id, mcqId: Id) {
  const name = `${userId} ${mcqId}`;
  const post = posts.get(name) ?? createPost(userId, mcqId);
  posts.set(name, post);
  return post;
}

/** Takes up what lies on the phone for whoever is signed in. */
async function resume() {
  const { userId } = author();
  if (!userId) return;
  const left = (await shelfOf(userId).get()) ?? {};
  Object.entries(left).forEach(([mcqId, answers]) => postOf(userId, mcqId).resume(answers));
}

/** Answers in practice quizzes, until the service has them. */
export const practiceAnswers = {
  /** Also those of players who do not open the quiz again. */
  follow() {
    appState.subscribe(() => void resume());
    void resume();
  },

  give: (userId: Id, letter: Letter) =>
    postOf(userId, letter.answers.mcqQuestionnaireId).take(letter),

  /** Whether the service has all earlier answers, so that the quiz can be loaded again. */
  async haveArrived(mcqId: Id): Promise<boolean> {
    await resume();
    return postOf(author().userId, mcqId).isEmptySoon();
  },
};
