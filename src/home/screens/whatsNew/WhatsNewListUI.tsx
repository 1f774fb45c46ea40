/*
 * Draws a scrolling page with one introduction for each listed feature, under a title bar with a
 * way back. The names in one constant array drive the order on the page, the keys, the test ids
 * and the type that callers must handle.
 */
import { StyleSheet } from 'react-native';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { FeatureIntroduction } from '../../parts/FeatureIntroduction';

/**
 * The order here is the order on the page.
 */
const features = ['knockout', 'quizLeague', 'lifeline'] as const;

export type ListedFeature = (typeof features)[number];

type Props = {
  /**
   * Gets the name of the feature and not a route, so this component knows nothing of where it
   * leads.
   */
  onWhatsNewFeatureButtonPress: (feature: ListedFeature) => void;
  onBackPress: () => void;
};

export function WhatsNewListUI({ onWhatsNewFeatureButtonPress, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="whatsNewList"
      bar={{ title: sentenceCase(translationFn(textKeys.whatsNew)), onBackPress }}
    >
      <PageScroll contentContainerStyle={styles.content}>
        {features.map((feature) => (
          <FeatureIntroduction
            key={feature}
            testID={`whatsNewList.${feature}`}
            feature={feature}
            onPress={() => onWhatsNewFeatureButtonPress(feature)}
          />
        ))}
      </PageScroll>
    </Page>
  );
}

// Each introduction keeps clear of the sides by itself.
const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 0 } });
