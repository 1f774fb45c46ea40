import { ScrollView, StyleSheet, View } from 'react-native';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { TopBar } from '@/widgets/TopBar';
import { FeatureIntroduction } from '../../parts/FeatureIntroduction';

const features = ['knockout', 'quizLeague', 'lifeline'] as const;

export type ListedFeature = (typeof features)[number];

type Props = {
  onWhatsNewFeatureButtonPress: (feature: ListedFeature) => void;
  onBackPress: () => void;
};

export function WhatsNewListUI({ onWhatsNewFeatureButtonPress, onBackPress }: Props) {
  const { backgroundThemePrimary } = useColors();
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View
      testID="whatsNewList"
      style={[styles.screen, { backgroundColor: backgroundThemePrimary }]}
    >
      <TopBar title={sentenceCase(translationFn(textKeys.whatsNew))} onBackPress={onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: 65 + 16 + top, paddingBottom: 16 + bottom },
        ]}
      >
        {features.map((feature) => (
          <FeatureIntroduction
            key={feature}
            testID={`whatsNewList.${feature}`}
            feature={feature}
            onPress={() => onWhatsNewFeatureButtonPress(feature)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, ...column },
});
