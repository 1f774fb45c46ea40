import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { idempotentRequest } from '@/core/services/idempotentRequest';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import type { Lifeline } from '../rules/letterBoard';
import type { Family } from './families';
import type { LevelRef, Counts } from './gameService';
import { beginLevel, getRun, isForVisitors } from './openLevel';
import { nameHelp, openPaidHelp } from './paidHelp';

type Help = { questionId: Id; lifelineName: Lifeline };

/**
 * Sends what a player does in a level to the service, one call after the other: help is paid before the
 * answer that it led to. A call that got no reply is sent again later, and counts once.
 */
export function createGameWrites(family: Family, level: LevelRef) {
  const { service } = family;
  const queue = playersQueue();
  const paidHelp = openPaidHelp();
  const run = getRun(level.quizId);
  const inRun = (...terms: unknown[]) => idempotentRequest(level.quizId, run, ...terms);
  let owed: readonly Help[] = [];

  /** Pays for all help that is still owed. If no reply comes, the rest waits for the next call. */
  async function payHelp(): Promise<ApiResponse | undefined> {
    let reply: ApiResponse | undefined;
    for (const help of owed) {
      const { questionId, lifelineName } = help;
      // The app may be closed before the reply comes.
      await paidHelp.add(questionId, lifelineName);
      const request = inRun('help', help);
      reply = await request.send((key) => service.redeemLifeline({ ...level, ...help }, key));
      if (!hasAnswered(reply)) break;
      if (reply.status !== statusString.success) {
        await paidHelp.drop(nameHelp(questionId, lifelineName));
      }
      owed = owed.filter((other) => other !== help);
    }
    return reply;
  }

  /** The balance on the screen changed with the press; afterwards it is read from the service. */
  async function inTurn<Reply extends ApiResponse | undefined>(
    work: () => Promise<Reply>,
  ): Promise<Reply> {
    const reply = await queue(
      async () => ((await beginLevel(family, level)) as Reply | undefined) ?? work(),
    );
    void refreshZelkAmounts();
    return reply;
  }

  return {
    /** A visitor's answers stay on the phone, and their help is free: nothing is sent. */
    isForVisitors: isForVisitors(level.quizId),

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
        const request = inRun('answer', { questionId, answer });
        const reply = await request.send((key) =>
          service.submitAnswer({ ...level, questionId, answer }, key),
        );
        if (reply.status === statusString.success) void paidHelp.drop(questionId);
        return reply;
      }),
  };
}
