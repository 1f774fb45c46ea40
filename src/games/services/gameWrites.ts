import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { openWish } from '@/wallet/services/openWish';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import type { Lifeline } from '../rules/letterBoard';
import type { Family } from './families';
import type { About, Counts } from './gameService';
import { beginLevel } from './openLevel';
import { openPaidHelp } from './paidHelp';

type Help = { questionId: Id; lifelineName: Lifeline };

/**
 * What a player does in a level reaches the service one after the other: help is paid before the answer
 * that it led to counts. What stays without an answer is sent again as the same wish.
 */
export function createGameWrites(family: Family, level: About) {
  const { service } = family;
  const queue = playersQueue();
  const paidHelp = openPaidHelp();
  let owed: readonly Help[] = [];

  /** The last reply: one that is no answer leaves the rest for later. */
  async function payHelp(): Promise<ApiResponse | undefined> {
    let reply: ApiResponse | undefined;
    for (const help of owed) {
      const wish = openWish('help', level.quizId, help.questionId, help.lifelineName);
      reply = await wish.ask((key) => service.redeemLifeline({ ...level, ...help }, key));
      if (!hasAnswered(reply)) break;
      if (reply.status === statusString.success)
        void paidHelp.add(help.questionId, help.lifelineName);
      owed = owed.filter((other) => other !== help);
    }
    return reply;
  }

  /** The balance on the screen has changed already: now it becomes what the service says. */
  async function inTurn<Reply extends ApiResponse | undefined>(
    work: () => Promise<Reply>,
  ): Promise<Reply> {
    const reply = await queue(async () => {
      await beginLevel(family, level);
      return work();
    });
    void refreshZelkAmounts();
    return reply;
  }

  return {
    /** What has been paid, here and in earlier visits. */
    readPaidHelp: paidHelp.get,

    redeem(help: Help) {
      owed = [...owed, help];
      return inTurn(payHelp);
    },

    submit: (questionId: Id, answer: string): Promise<ApiResponse<Counts>> =>
      inTurn(async () => {
        const paid = await payHelp();
        if (paid && !hasAnswered(paid)) return paid as ApiResponse<never>;
        const wish = openWish('answer', level.quizId, questionId, answer);
        const reply = await wish.ask((key) =>
          service.submitAnswer({ ...level, questionId, answer }, key),
        );
        if (reply.status === statusString.success) void paidHelp.drop(questionId);
        return reply;
      }),
  };
}
