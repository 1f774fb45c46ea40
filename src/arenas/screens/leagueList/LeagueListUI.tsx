import { StyleSheet, View } from 'react-native';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/pass/parts/PassBanner';
import { useInsets } from '@/platform/Insets';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { RenderLeagueCardItem, type LeaguePress } from '@/quiz/parts/card/RenderLeagueCardItem';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { FilterMenu, type ChosenFilter, type Filter } from '@/widgets/FilterMenu';
import { Tappable } from '@/widgets/Tappable';
import { TopBar } from '@/widgets/TopBar';
import { usePageWidth } from '@/widgets/usePageWidth';

type Props = {
  filtersList: readonly Filter[];
  selectedFilter: Filter;
  onFilterChanged: (filter: ChosenFilter) => void;
  leagues: EndlessPages<League>;
  onBackPress: () => void;
  navigateToComponentLearnMore: () => void;
  onLeagueItemOrButtonPress: (press: LeaguePress) => void;
  sheets: QuizSheets;
};

export function LeagueListUI(props: Props) {
  const { onLeagueItemOrButtonPress } = props;
  const colors = useColors();
  const styles = leagueListStyles(colors);
  const width = usePageWidth();
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="leagueList" style={styles.screen}>
      <TopBar
        title={translationFn(textKeys.quizLeague)}
        onBackPress={props.onBackPress}
        customComponent={
          <Tappable
            testID="leagueList.learnMore"
            hitSlop={12}
            onPress={props.navigateToComponentLearnMore}
          >
            <AppText style={textStyles(colors).bodySemiBold}>
              {translationFn(textKeys.learnMore)}
            </AppText>
          </Tappable>
        }
      />
      <EndlessList
        testID="leagueList.list"
        pages={props.leagues}
        header={<Header {...props} />}
        contentContainerStyle={styles.content}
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
    </View>
  );
}

function Header({ filtersList, selectedFilter, onFilterChanged }: Props) {
  const styles = leagueListStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  return (
    <View style={[styles.header, { paddingTop: 72 + top }]}>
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

const leagueListStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: { paddingBottom: 24 },
    header: {
      ...column,
      gap: 16,
      paddingHorizontal: 16,
      marginBottom: 14,
    },
    row: { alignSelf: 'center', paddingBottom: 16 },
  }),
);
