import { animations } from '@/assets/lottie';
import { cryptoService } from '@/core/services/cipher';
import { fetchAnimation, prepareAnimation } from '@/platform/LottieView';

const { celebration, correct, lifeline, successTick, wrong } = animations;

/**
 * Reads ahead what the play needs: the first question is shown as quickly as the next ones, and a result
 * also moves while the network is away.
 */
export function preparePlay(): void {
  cryptoService.prepare();
  [correct, wrong, lifeline, successTick].forEach((face) => void prepareAnimation(face));
  void fetchAnimation(celebration);
}
