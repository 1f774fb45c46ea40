/*
 * Shows the categories as tiles over a start button, and keeps no state of its own: the selection
 * comes in as a prop and goes back out through the setter. The tiles need a list with at least one
 * entry; otherwise the absent state takes their place, with the loading phase and a way to retry.
 */
import { StyleSheet } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { CategoryTiles } from '@/quiz/parts/CategoryTiles';
import type { CategoryOption } from '@/quiz/rules/categoryOptions';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  phase: LoadedPhase;
  reload: () => unknown;
  /**
   * Undefined as long as there is no value. An empty list is treated the same way, because the
   * length is what gets tested.
   */
  categories?: readonly CategoryOption[];
  /**
   * While this is undefined the start button is disabled.
   */
  selectedCategory?: string;
  setSelectedCategory: (category: string) => void;
  onPressStartChallenge: () => void;
  onBackPress: () => void;
};

/**
 * A list that has loaded but is empty arrives with the phase 'ready'. It is passed on as 'gone',
 * so AbsentState is not told that all is ready when there is nothing to show.
 */
export function ChallengeCategorySelectionUI(props: Props) {
  const { phase, reload, categories, selectedCategory } = props;
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="duelCategories"
      bar={{ title: translationFn(textKeys.startAChallenge), onBackPress: props.onBackPress }}
      foot={
        <PageFoot>
          <PrimaryButton
            testID="duelCategories.start"
            title={translationFn(textKeys.challenge)}
            disabled={!selectedCategory}
            onPress={props.onPressStartChallenge}
          />
        </PageFoot>
      }
    >
      {categories?.length ? (
        <PageScroll contentContainerStyle={styles.content}>
          <AppText role="heading" style={text.headlineBold}>
            {`${translationFn(textKeys.selectQuizCategory)}:`}
          </AppText>
          <CategoryTiles
            categories={categories}
            selected={selectedCategory}
            onSelect={props.setSelectedCategory}
            pictureRatio={1}
          />
        </PageScroll>
      ) : (
        <AbsentState
          phase={phase === 'ready' ? 'gone' : phase}
          onRetry={reload}
          style={styles.absent}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 16 }, absent: { flex: 1 } });
