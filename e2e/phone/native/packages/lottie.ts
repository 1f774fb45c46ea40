import { complain, host, isIOS, soon } from '../host';
import type { PackageFake } from '../modules';
import { fire, type View } from '../views';

/** What an iPhone has read once it shows at once from then on. */
const read = new Set<unknown>();
const loaded = new WeakSet<View>();
const playing = new WeakSet<View>();

/** Until an iPhone has read an animation. */
const READING = 150;
const LENGTH = 800;

function play(view: View) {
  // An iPhone forgets that it was told to, while there is nothing to play.
  if (isIOS && !loaded.has(view)) return;
  playing.add(view);
  if (view.drawn?.props.loop) return;
  host.after(LENGTH, () => fire(view, 'topAnimationFinish', { isCancelled: false }));
}

async function appeared(view: View) {
  const source = String(view.drawn?.props.sourceDotLottieURI);
  if (!read.has(source)) await soon(read.add(source), READING);
  loaded.add(view);
  if (view.drawn?.props.autoPlay) play(view);
  fire(view, 'topAnimationLoaded');
  await soon(null);
  if (view.drawn && !playing.has(view)) complain(`An animation stands still: ${source}`);
}

export const lottie: PackageFake = {
  views: { LottieAnimationView: { appeared, commands: { play } } },
};
