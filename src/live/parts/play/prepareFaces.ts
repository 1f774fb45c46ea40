import { animations } from '@/assets/lottie';
import { prepareAnimation } from '@/platform/LottieView';

const { celebration, correct, lifeline, successTick, wrong } = animations;

/** Reads the animations of the play ahead, so that a result also moves while the network is away. */
export function prepareFaces(): void {
  [correct, wrong, lifeline, successTick, celebration].forEach(
    (face) => void prepareAnimation(face),
  );
}
