import { ScrollView, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Chip } from '@/widgets/Chip';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';
import { PracticeCard } from '../../parts/PracticeCard';
import { practiceCategories, type PracticeCategory } from '../../rules/practiceCategories';

type Props = {
  onBackPress: () => void;
  onCategoryCardClick: (category: PracticeCategory) => void;
  onCreatePress: () => void;
};

export function PracticeQuizCategoryListingUI(props: Props) {
  const { onBackPress, onCategoryCardClick, onCreatePress } = props;
  const colors = useColors();
  const { bodyMedium, labelsSecondary } = textStyles(colors);
  const { top } = useInsets();
  const { translationFn } = useCustomTranslation();
  const title = `${translationFn(textKeys.practice)} ${translationFn(textKeys.quiz)}`;
  return (
    <View
      testID="practiceCategories"
      style={{ flex: 1, backgroundColor: colors.backgroundThemePrimary }}
    >
      <TopBar
        title={title}
        onBackPress={onBackPress}
        customComponent={
          <Chip
            testID="practiceCategories.create"
            text={translationFn(textKeys.createQuiz)}
            onPress={onCreatePress}
          />
        }
      />
      <ScrollView contentContainerStyle={{ paddingTop: 76 + top, paddingBottom: 24 }}>
        {practiceCategories.map((category) => {
          const open = () => onCategoryCardClick(category);
          return (
            <PracticeCard
              key={category.value}
              testID={`practiceCategories.${category.value}`}
              title={translationFn(category.name)}
              picture={category.background}
              mascot={category.mascot}
              onPress={open}
            >
              <AppText style={[bodyMedium, labelsSecondary, { lineHeight: 19 }]}>
                {translationFn(category.info)}
              </AppText>
              <PrimaryButton
                size="small"
                title={translationFn(textKeys.select)}
                color={colors.labelsPrimary}
                titleColor={colors.backgroundPrimary}
                onPress={open}
              />
            </PracticeCard>
          );
        })}
      </ScrollView>
    </View>
  );
}
