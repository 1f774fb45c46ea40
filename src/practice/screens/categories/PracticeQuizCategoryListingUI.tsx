/*
 * Draws a page with a card for each practice category and a chip in the bar for creating a quiz.
 * The categories come from a fixed list in the rules, so there is no loading or empty state.
 * Presses are handed to the callbacks in the props, and the page itself neither navigates nor
 * tracks.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Chip } from '@/widgets/Chip';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { PracticeCard } from '../../parts/PracticeCard';
import { practiceCategories, type PracticeCategory } from '../../rules/practiceCategories';

type Props = {
  onBackPress: () => void;
  /**
   * Gets the whole category, so that the caller can take both its value and its name.
   */
  onCategoryCardClick: (category: PracticeCategory) => void;
  onCreatePress: () => void;
};

export function PracticeQuizCategoryListingUI(props: Props) {
  const { onBackPress, onCategoryCardClick, onCreatePress } = props;
  const colors = useColors();
  const { bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Put together from two translated words, always in this order with a space between them,
  // whatever the language.
  const title = `${translationFn(textKeys.practice)} ${translationFn(textKeys.quiz)}`;
  return (
    <Page
      testID="practiceCategories"
      bar={{
        title,
        onBackPress,
        customComponent: (
          <Chip
            testID="practiceCategories.create"
            text={translationFn(textKeys.createQuiz)}
            onPress={onCreatePress}
          />
        ),
      }}
    >
      <PageScroll>
        {practiceCategories.map((category) => {
          // One handler for the card and for the button inside it, so both lead to the same place.
          // The category's value serves as key and as test id, so it must be unique in the list.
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
      </PageScroll>
    </Page>
  );
}
