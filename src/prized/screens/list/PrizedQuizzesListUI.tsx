/*
 * Draws the list of quizzes with prizes and holds no state of its own. What is chosen, the pages
 * and the handlers come in as props; presses on the filters and cards go straight back out through
 * them. The filters are the header of the endless list. Two kinds of sheets lie beside the list:
 * those of the quiz buttons and the one for feedback.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { ReviewAndRating } from '@/live/parts/review/ReviewAndRating';
import { PassBanner } from '@/pass/parts/PassBanner';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { PrizedQuizCard, type PrizedQuizPress } from '@/quiz/parts/card/PrizedQuizCard';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { BottomSheet } from '@/widgets/BottomSheet';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { FilterMenu, type ChosenFilter, type Filter } from '@/widgets/FilterMenu';
import { Page } from '@/widgets/page/Page';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';

/**
 * All of it comes from the controller. The two filter lists have to contain their selected
 * entries, and the handlers receive the whole chosen filter, of which the controller keeps the
 * value.
 */
type Props = {
  filtersList: readonly Filter[];
  selectedFilter: Filter;
  onFilterChanged: (filter: ChosenFilter) => void;
  mcqTypeList: readonly Filter[];
  selectedMcqType: Filter;
  onMcqTypeChanged: (filter: ChosenFilter) => void;
  /**
   * The pages for the filters that are chosen now; a change of filter brings other pages through
   * this same prop.
   */
  quizzes: EndlessPages<Mcq>;
  rating: number;
  onBackPress: () => void;
  /**
   * Takes presses on a card as well as on its buttons; the press itself tells which it was.
   */
  onQuizzesItemOrButtonPress: (press: PrizedQuizPress) => void;
  openFeedback: (quiz: Mcq) => void;
  /** The quiz that the feedback is about. */
  mcqInfo?: Mcq;
  /**
   * One ref for two users: the sheet below is bound to it, and the review form gets it too, so
   * both deal with the same sheet that the controller opens.
   */
  bottomSheetModalRef: BottomSheetRef;
  /**
   * Spread into `QuizButtonSheets`, so its fields have to match the props there.
   */
  sheets: QuizSheets;
};

export function PrizedQuizzesListUI(props: Props) {
  // The rest of the props is read through `props`, because the header takes them as a whole.
  const { quizzes, rating, mcqInfo, bottomSheetModalRef } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="prizedQuizzes"
      bar={{
        title: translationFn(textKeys.prizedQuizzes),
        onBackPress: props.onBackPress,
        customComponent: (
          <VNRRatingChip
            rating={rating}
            vnrBadge={getBadgeForRating(rating)}
            navigation={navigation}
          />
        ),
      }}
    >
      <EndlessList
        testID="prizedQuizzes.list"
        pages={quizzes}
        header={<Header {...props} />}
        renderItem={(quiz) => (
          <View style={styles.row}>
            <PrizedQuizCard
              item={quiz}
              onQuizzesItemOrButtonPress={props.onQuizzesItemOrButtonPress}
              openFeedback={props.openFeedback}
            />
          </View>
        )}
      />
      <QuizButtonSheets {...props.sheets} />
      <BottomSheet bottomSheetRef={bottomSheetModalRef}>
        {mcqInfo ? (
          <ReviewAndRating
            mcqId={mcqInfo._id}
            mcqTitle={mcqInfo.title}
            bottomSheetRef={bottomSheetModalRef}
          />
        ) : null}
      </BottomSheet>
    </Page>
  );
}

/**
 * Stands apart from the page so that it can be handed to the list as its header. It gets all the
 * props but reads only those of the two filters. The first menu carries a title, the second does
 * not; the shared `filter` style stretches both.
 */
function Header(props: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.header}>
      <View style={styles.filters}>
        <FilterMenu
          testID="prizedQuizzes.type"
          style={styles.filter}
          title={translationFn(textKeys.quizType)}
          filtersList={props.mcqTypeList}
          selectedFilter={props.selectedMcqType}
          onFilterChanged={props.onMcqTypeChanged}
        />
        <FilterMenu
          testID="prizedQuizzes.status"
          style={styles.filter}
          filtersList={props.filtersList}
          selectedFilter={props.selectedFilter}
          onFilterChanged={props.onFilterChanged}
        />
      </View>
      <PassBanner />
    </View>
  );
}

/**
 * The space between cards is part of each row, as padding, and the header brings its own side
 * padding, so the list needs neither.
 */
const styles = StyleSheet.create({
  header: { ...column, gap: 12, paddingHorizontal: 16, marginBottom: 8 },
  filters: { flexDirection: 'row', gap: 12 },
  // Both keep their width, whatever is chosen.
  filter: { flex: 1, flexDirection: 'column', alignItems: 'stretch', gap: 4 },
  row: { alignItems: 'center', paddingTop: 3, paddingBottom: 12 },
});
