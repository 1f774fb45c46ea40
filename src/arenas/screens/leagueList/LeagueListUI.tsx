/*
 * Draws the page of leagues: a bar with a link to learn more, an endless list of cards under a
 * filter menu and a banner, and the sheets of the quiz button. It keeps no state of its own; what
 * is chosen, loaded or pressed comes in as props and goes out through callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/pass/parts/PassBanner';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { RenderLeagueCardItem, type LeaguePress } from '@/quiz/parts/card/RenderLeagueCardItem';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { FilterMenu, type ChosenFilter, type Filter } from '@/widgets/FilterMenu';
import { Page } from '@/widgets/page/Page';
import { Tappable } from '@/widgets/Tappable';
import { usePageWidth } from '@/widgets/usePageWidth';

type Props = {
  filtersList: readonly Filter[];
  selectedFilter: Filter;
  /**
   * Gets the whole filter, not just its value, since the caller reads the value from it and also
   * reports the filter to analytics.
   */
  onFilterChanged: (filter: ChosenFilter) => void;
  leagues: EndlessPages<League>;
  onBackPress: () => void;
  navigateToComponentLearnMore: () => void;
  /**
   * One callback serves the card and its button; the press that is handed over has to tell them
   * apart.
   */
  onLeagueItemOrButtonPress: (press: LeaguePress) => void;
  sheets: QuizSheets;
};

export function LeagueListUI(props: Props) {
  // Taken out here because renderItem needs it for every card; the rest is read from props where
  // it is used.
  const { onLeagueItemOrButtonPress } = props;
  const { bodySemiBold } = textStyles(useColors());
  // Each row gets this width and centres itself with alignSelf, so the cards keep to the page's
  // width even where the list is wider.
  const width = usePageWidth();
  const { translationFn } = useCustomTranslation();
  // The sheets stand beside the list, not in it, so they do not depend on which rows are drawn at
  // the moment.
  return (
    <Page
      testID="leagueList"
      bar={{
        title: translationFn(textKeys.quizLeague),
        onBackPress: props.onBackPress,
        customComponent: (
          <Tappable
            testID="leagueList.learnMore"
            hitSlop={12}
            onPress={props.navigateToComponentLearnMore}
          >
            <AppText style={bodySemiBold}>{translationFn(textKeys.learnMore)}</AppText>
          </Tappable>
        ),
      }}
    >
      <EndlessList
        testID="leagueList.list"
        pages={props.leagues}
        header={<Header {...props} />}
        renderItem={(league) => (
          <View style={[styles.row, { width }]}>
            <RenderLeagueCardItem
              item={league}
              onLeagueItemOrButtonPress={onLeagueItemOrButtonPress}
            />
          </View>
        )}
      />
      <QuizButtonSheets {...props.sheets} />
    </Page>
  );
}

/**
 * Receives all the props of the page by spread but reads only the three for the filter. As the
 * list's header it scrolls with the cards and is there for an empty filter result only as far as
 * the list draws it.
 */
function Header({ filtersList, selectedFilter, onFilterChanged }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.header}>
      <FilterMenu
        testID="leagueList.status"
        title={translationFn(textKeys.status)}
        filtersList={filtersList}
        selectedFilter={selectedFilter}
        onFilterChanged={onFilterChanged}
      />
      <PassBanner />
    </View>
  );
}

/**
 * No colour is used here, so one sheet made at load time serves every render. The 16 below each
 * row makes the gap between cards.
 */
const styles = StyleSheet.create({
  header: { ...column, gap: 16, paddingHorizontal: 16, marginBottom: 14 },
  row: { alignSelf: 'center', paddingBottom: 16 },
});
