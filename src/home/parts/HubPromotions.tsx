import { View } from 'react-native';
import type { Loaded } from '@/core/kit/useLoaded';
import { usePageWidth } from '@/widgets/usePageWidth';
import type { Promotion } from '../services/promotionService';
import { getPromotionHeight, PromotionCarousal } from './PromotionCarousal';

export type HubPromotionsProps = {
  promotions: Pick<Loaded<readonly Promotion[]>, 'phase' | 'value'>;
};

/** The banners over the games. Their place is kept free until they have loaded. */
export function HubPromotions({ promotions: { phase, value } }: HubPromotionsProps) {
  const height = getPromotionHeight(usePageWidth());
  if (!value && phase === 'loading') return <View style={{ height }} />;
  return <PromotionCarousal promotions={value ?? []} />;
}
