/*
 * Shows one new feature in a titled section, with a cross to dismiss it and an introduction that
 * can be pressed to open it. Both presses hand the feature back to the parent, which decides where
 * to go and what to remember. Nothing is hidden here: the card goes away only when the parent
 * stops rendering it.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { Section } from '@/widgets/Section';
import { Tappable } from '@/widgets/Tappable';
import { FeatureIntroduction } from '../../parts/FeatureIntroduction';
import type { NewFeature } from '../../rules/whatsNew';

type Props = {
  feature: NewFeature;
  /**
   * Receives the feature from FeatureIntroduction, which is given this callback as it is, without
   * a wrapper.
   */
  onWhatsNewFeatureButtonPress: (feature: NewFeature) => void;
  onWhatsNewFeatureCancelPress: (feature: NewFeature) => void;
};

/** Introduces a feature, and stays until the player closes it. */
export function WhatsNewCard(props: Props) {
  const { feature, onWhatsNewFeatureButtonPress, onWhatsNewFeatureCancelPress } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <Section
      testID="whatsNew"
      title={translationFn(textKeys.whatsNew)}
      link={
        <Tappable
          testID="whatsNew.close"
          label={translationFn(textKeys.close)}
          hitSlop={14}
          onPress={() => onWhatsNewFeatureCancelPress(feature)}
        >
          <Icon name="close" size={20} />
        </Tappable>
      }
    >
      <FeatureIntroduction
        testID="whatsNew.open"
        feature={feature}
        onPress={onWhatsNewFeatureButtonPress}
      />
    </Section>
  );
}
