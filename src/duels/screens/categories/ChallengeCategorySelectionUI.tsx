import { ScrollView, StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { CategoryTiles } from '@/quiz/parts/CategoryTiles';
import type { CategoryOption } from '@/quiz/rules/categoryOptions';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { TopBar } from '@/widgets/TopBar';
import { StartBar } from '../StartBar';

type Props = {
  phase: LoadedPhase;
  reload: () => unknown;
  categories?: readonly CategoryOption[];
  selectedCategory?: string;
  setSelectedCategory: (category: string) => void;
  onPressStartChallenge: () => void;
  onBackPress: () => void;
};

export function ChallengeCategorySelectionUI(props: Props) {
  const { phase, reload, categories, selectedCategory } = props;
  const colors = useColors();
  const styles = selectionStyles(colors);
  const { top } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="duelCategories" style={styles.screen}>
      <TopBar title={translationFn(textKeys.startAChallenge)} onBackPress={props.onBackPress} />
      {categories?.length ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingTop: 76 + top }]}
        >
          <AppText role="heading" style={textStyles(colors).headlineBold}>
            {`${translationFn(textKeys.selectQuizCategory)}:`}
          </AppText>
          <CategoryTiles
            categories={categories}
            selected={selectedCategory}
            onSelect={props.setSelectedCategory}
            pictureRatio={1}
          />
        </ScrollView>
      ) : (
        <AbsentState
          phase={phase === 'ready' ? 'gone' : phase}
          onRetry={reload}
          style={styles.absent}
        />
      )}
      <StartBar
        testID="duelCategories.start"
        title={translationFn(textKeys.challenge)}
        disabled={!selectedCategory}
        onPress={props.onPressStartChallenge}
      />
    </View>
  );
}

const selectionStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: { ...column, gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
    absent: { flex: 1 },
  }),
);
