import { formatPrize } from '@/core/kit/money';
import type { RankPrize } from './prizedQuizManager';

/** For a screen reader, which sees no coin beside the Zelks; nothing where nothing is won. */
export const sayPrize = ({ cash, zelks }: RankPrize, zelksWord: string): string =>
  [
    ...(cash > 0 ? [formatPrize(cash)] : []),
    ...(zelks > 0 ? [`${zelks.toLocaleString('en-IN')} ${zelksWord}`] : []),
  ].join(' + ');
