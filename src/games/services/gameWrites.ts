import { inOrder } from '@/core/kit/inOrder';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { idempotentRequest } from '@/wallet/services/idempotentRequest';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import type { Lifeline } from '../rules/letterBoard';
import type { Family } from './families';
import type { About, Counts } from './gameService';
import { beginLevel } from './openLevel';

type Help = { questionId: Id; lifelineName: Lifeline };

/**
 * What a player does in a level reaches the service one after the other: help is paid before the answer
 * that it led to counts. What stays without an answer is sent again with the same key.
 */
export function createGameWrites(family: Family, level: About) {
  const { service } = family;
  const queue = inOrder();
  let owed: readonly Help[] = [];

  /** The last reply: one that is no answer leaves the rest for later. */
  async function payHelp(): Promise<ApiResponse | undefined> {
    let reply: ApiResponse | undefined;
    for (const help of owed) {
      const request = idempotentRequest('help', level.quizId, help.questionId, help.lifelineName);
      reply = await request.send((key) => service.redeemLifeline({ ...level, ...help }, key));
      if (!hasAnswered(reply)) break;
      owed = owed.filter((other) => other !== help);
    }
    return reply;
  }

  /** The balance on the screen has changed already: now it becomes what the service says. */
  async function inTurn<Reply>(work: () => Promise<Reply>): Promise<Reply> {
    const reply = await queue(async () => {
      await beginLevel(family, level);
      return work();
    });
    void refreshZelkAmounts();
    return reply;
  }

  return {
    redeem(help: Help) {
      owed = [...owed, help];
      return inTurn(payHelp);
    },

    submit: (questionId: Id, answer: string): Promise<ApiResponse<Counts>> =>
      inTurn(async () => {
        const paid = await payHelp();
        if (paid && !hasAnswered(paid)) return paid as ApiResponse<never>;
        const request = idempotentRequest('answer', level.quizId, questionId, answer);
        return request.send((key) => service.submitAnswer({ ...level, questionId, answer }, key));
      }),
  };
}
