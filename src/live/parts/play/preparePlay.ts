import { animations } from '@/assets/lottie';
import { cryptoService } from '@/core/services/cipher';
import { prepareAnimation } from '@/platform/LottieView';

const { celebration, correct, successTick, wrong } = animations;

/**
 * Reads ahead what the play needs: the first question is shown as quickly as the next ones, and a result
 * also moves while the network is away.
 */
export function preparePlay(): void {
  cryptoService.prepare();
  [correct, wrong, successTick, celebration].forEach((face) => void prepareAnimation(face));
}
