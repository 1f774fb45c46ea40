import { conditionalString } from '@/core/config/conditionalString';
import { withData, type ApiResponse } from '@/core/services/http';
import { listIn } from '@/core/services/listIn';
import type { Winner } from '@/core/services/records/board';
import type { Quizathon } from '@/core/services/records/quizathon';
import { upToDate } from '@/core/services/upToDate';
import { quizShelf } from '@/core/store/quizShelf';
import { bringSuggestedQuizzes } from '@/quiz/services/bringSuggestedQuizzes';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { quizathonService } from '@/quizathons/services/quizathonService';

/** Lists that only the home page shows; those of quizzes lie in the store. */
export type OwnLists = { winners?: readonly Winner[]; quizathons?: readonly Quizathon[] };

type Part = { reply: Partial<ApiResponse>; lists?: OwnLists };

const ROW = 6;
const { active } = conditionalString;

/** Brings each part of the feed, from the top of the page down. What is not answered stays as it was. */
export const homeFeed = {
  suggested: async (): Promise<Part> => ({ reply: await bringSuggestedQuizzes(ROW) }),

  async league(): Promise<Part> {
    const reply = await upToDate(() => quizLeaguesService.getLeagues(1, 1, active));
    const leagues = listIn(withData(reply, ({ dailSeriesMcqs }) => dailSeriesMcqs));
    if (leagues) quizShelf('homeLeague').show(leagues);
    return { reply };
  },

  async prized(): Promise<Part> {
    const reply = await upToDate(() =>
      prizedQuizService.getAllPrizedQuizzes({ status: active, limit: ROW }),
    );
    const quizzes = listIn(reply);
    if (quizzes) quizShelf('homePrized').show(quizzes);
    return { reply };
  },

  async winners(): Promise<Part> {
    const reply = await upToDate(prizedQuizService.getAllPrizedQuizzesWinners);
    const winners = listIn(withData(reply, (data) => data.winners));
    return { reply, lists: winners && { winners } };
  },

  async quizathons(): Promise<Part> {
    const reply = await upToDate(() => quizathonService.getQuizathons(1, ROW));
    const quizathons = listIn(withData(reply, ({ quizathonDetails }) => quizathonDetails));
    return { reply, lists: quizathons && { quizathons } };
  },
};

export type FeedPart = keyof typeof homeFeed;

/** Who has won most, and which events there are, changes over days. */
export const slowParts: readonly FeedPart[] = ['winners', 'quizathons'];

export const feedParts = Object.keys(homeFeed) as FeedPart[];
