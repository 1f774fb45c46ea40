import { picture } from '../../core/addresses';
import { ok } from '../../core/answers';
import type { QuizSeat } from '../../core/quizSocket';
import { entryOf } from '../entries';

const rowOf = (name: 'lobby' | 'pass') =>
  Array.from({ length: 8 }, (_, index) => `vornelle/stickers/${name}_${index + 1}.png`);
const lobby = rowOf('lobby');
/** For members. */
const passLobby = rowOf('pass');

export const stickersUrls = { lobby: lobby.map(picture), passLobby: passLobby.map(picture) };

export const anySticker = (random: () => number) =>
  stickersUrls.lobby[Math.floor(random() * lobby.length)];

/**
 * Only our own pictures travel on, because the others' apps show whatever address they get, and each player's
 * sticker once: a flood of them would slow all phones down.
 */
export const passSticker = (seat: QuizSeat, { stickerUrl }: Record<string, unknown>) => {
  const path = [...lobby, ...passLobby].find((one) => String(stickerUrl).endsWith(`/${one}`));
  const entry = entryOf(seat.world, seat.quizId, seat.user._id);
  if (path && entry && !entry.stickers?.includes(path)) {
    entry.stickers = [...(entry.stickers ?? []), path];
    const news = { stickerUrl: picture(path) };
    seat.outside.toQuiz(seat.quizId, 'new_sticker_received', news, seat.user._id);
  }
  return ok();
};
