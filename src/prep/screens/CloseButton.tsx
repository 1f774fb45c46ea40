/*
 * Draws a 36-unit close button with a translated label, in two theme colours whose names mark them
 * as not adapting. It closes nothing itself: a press goes straight to the caller's onPress, which
 * decides what happens.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';

/** On the dark ground of the show. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const { nonAdaptableLightText: white, shadesNonAdaptableRoyalBlue: blue } = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <ImageButton
      testID="show.close"
      label={translationFn(textKeys.close)}
      imageSource={<Icon name="close" />}
      buttonSize={36}
      tintColor={white}
      backgroundColor={blue}
      onPress={onPress}
    />
  );
}
