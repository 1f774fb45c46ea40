import { nextChance } from '@/core/kit/nextChance';
import { hasAnswered, type ApiResponse } from '@/core/services/http';

type Reading<Reply> = {
  ask: () => Promise<Reply>;
  isWanted: () => boolean;
  keep: (reply: Reply) => void;
};

/** Resolves with the first reply. One that says nothing is not the last: see `goOn`. */
export async function readBalance<Reply extends Partial<ApiResponse>>(reading: Reading<Reply>) {
  if (!(await readOnce(reading))) void goOn(reading);
}

async function readOnce<Reply extends Partial<ApiResponse>>(reading: Reading<Reply>) {
  const reply = await reading.ask();
  if (reading.isWanted()) reading.keep(reply);
  return hasAnswered(reply as ApiResponse);
}

/** A balance that nobody has told is asked for until somebody does, or another question follows. */
async function goOn<Reply extends Partial<ApiResponse>>(reading: Reading<Reply>) {
  for (let pause = 2_000; reading.isWanted(); pause = Math.min(2 * pause, 60_000)) {
    await nextChance(pause);
    if (!reading.isWanted() || (await readOnce(reading))) return;
  }
}
