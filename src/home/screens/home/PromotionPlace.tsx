import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Logo } from '@/widgets/Logo';
import { usePageWidth } from '@/widgets/usePageWidth';
import type { Landing } from '../../parts/landing';
import { getPromotionHeight, PromotionCarousal } from '../../parts/PromotionCarousal';
import type { Trouble } from '../../rules/trouble';
import { TroubleCard } from './TroubleCard';

type Props = {
  promotions: Landing['promotions'];
  /** Set when the whole page is empty because the service did not answer. */
  trouble: Trouble | undefined;
  isRetrying: boolean;
  onRetry: () => void;
};

/**
 * The banners, or what stands for them: on their way, or failed. What lies below can be pressed all the while, so it
 * moves only once the service has none.
 */
export function PromotionPlace({ promotions, trouble, isRetrying, onRetry }: Props) {
  const { fillTertiary, labelsQuaternary } = useColors();
  const height = getPromotionHeight(usePageWidth());
  // Deferred, so that a press is answered before the banners are drawn.
  const banners = useDeferredValue(promotions.value);
  const isNone = banners?.length === 0;
  // It does not come back under a finger either, before the next visit.
  const [isLeftOut, leaveOut] = useState(isNone);
  if (isNone && !isLeftOut) leaveOut(true);
  if (isLeftOut) return null;
  if (banners?.length) return <PromotionCarousal promotions={banners} />;
  return (
    <View testID="home.promotionPlace" style={[styles.place, { height }]}>
      {trouble ? (
        <TroubleCard trouble={trouble} isRetrying={isRetrying} onRetry={onRetry} />
      ) : (
        <View style={[styles.card, { backgroundColor: fillTertiary }]}>
          <Logo size={72} color={labelsQuaternary} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { padding: 16 },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
});
