/*
 * Shows the old and the new badge on a pedestal, both laid over the same place and shifted
 * sideways by the slide that is passed in. The movement itself is not started here: oldX and newX
 * carry the badges, and isOver tells when they have arrived. After that the light may run over the
 * new badge.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { BadgeShine } from './BadgeShine';
import { Pedestal } from './Pedestal';
import { Slide } from './Slide';
import type { TierSlide } from './useTierSlide';
import { vnrTierChangeUIStyles } from './vnrTierChangeUIStyles';

type Props = { data: TierChangeResult; slide: TierSlide };

/** The new badge takes the old one's place, then light runs over it. */
export function ChangingBadge({ data: { lastSeenBadge, latestBadge }, slide }: Props) {
  const styles = vnrTierChangeUIStyles(useColors());
  // The light is the shape of the badge, so without the picture it would run over an empty place.
  // Slide and loading may finish in either order; the shine waits for both, and stays away if the
  // picture never loads.
  const [hasPicture, setHasPicture] = useState(false);
  return (
    <View style={styles.stage}>
      <View style={styles.place}>
        <Slide x={slide.oldX}>
          <BadgePicture badge={lastSeenBadge} />
        </Slide>
        <Slide x={slide.newX}>
          <BadgePicture badge={latestBadge} onLoad={() => setHasPicture(true)} />
        </Slide>
        {slide.isOver && hasPicture ? <BadgeShine badge={latestBadge} /> : null}
      </View>
      <View style={styles.stand}>
        <Pedestal />
      </View>
    </View>
  );
}

/** As large as the mask of the light that runs over it. */
function BadgePicture({ badge, onLoad }: { badge: RatingBadge; onLoad?: () => void }) {
  const { imageUrlWithoutShimmer: uri, maskSize } = badge;
  const size = { width: maskSize, height: maskSize };
  return (
    <View style={vnrTierChangeUIStyles(useColors()).picture}>
      <Picture source={{ uri }} onLoad={onLoad} style={size} />
    </View>
  );
}
