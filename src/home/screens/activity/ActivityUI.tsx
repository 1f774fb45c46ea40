/*
 * Draws the player's activity page as one endless list of quiz cards, with the rating, the filter
 * and the tabs in the list's header. It keeps no state of its own: tab, filter, pages and rating
 * come in as props, and presses go out through callbacks. The chosen tab decides which folder tab
 * stands in front, whether the filter shows and how a card is laid out. The page and the folder's
 * edge share one ground colour, so the cards seem to lie inside the open folder.
 */
import { View } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import type { Mcq } from '@/core/services/records/mcq';
import { useColors } from '@/core/theme/useColors';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { FilterMenu, type ChosenFilter, type Filter } from '@/widgets/FilterMenu';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { activityUIStyles } from './activityUIStyles';
import { FolderTab } from './FolderTab';
import { RenderQuizzesItem } from './RenderQuizzesItem';
import type { useActivityPresses } from './useActivityPresses';

/**
 * `label` is the id that goes to onTabChange and into the testID, `value` the key of the text on
 * the tab. The order here is the order on screen.
 */
const tabs = [
  { label: 'register', value: textKeys.registered },
  { label: 'completed', value: textKeys.completed },
] as const;

/**
 * Read from the list above, so it is 'register' or 'completed', and a new entry widens it by
 * itself.
 */
export type ActivityTab = (typeof tabs)[number]['label'];

type Props = ReturnType<typeof useActivityPresses> & {
  selectedTab: ActivityTab;
  onTabChange: (tab: ActivityTab) => void;
  filtersList: readonly Filter[];
  selectedFilter: ChosenFilter;
  onFilterChanged: (filter: ChosenFilter) => void;
  quizzes: EndlessPages<Mcq>;
  rating: number;
};

export function ActivityUI(props: Props) {
  const { selectedTab, quizzes } = props;
  // A card gets these handlers and the tab instead of all props, so a new rating or filter alone
  // gives the memoised cards nothing new to draw.
  const { onQuizzesItemOrButtonPress, onLeagueItemOrButtonPress } = props;
  const styles = activityUIStyles(useColors());
  return (
    <View testID="activity" style={styles.screen}>
      <EndlessList
        testID="activity.list"
        pages={quizzes}
        header={<Header {...props} />}
        contentContainerStyle={styles.content}
        renderItem={(quiz) => (
          <View style={styles.row}>
            <RenderQuizzesItem
              item={quiz}
              selectedTab={selectedTab}
              onQuizzesItemOrButtonPress={onQuizzesItemOrButtonPress}
              onLeagueItemOrButtonPress={onLeagueItemOrButtonPress}
            />
          </View>
        )}
      />
    </View>
  );
}

function Header({ selectedTab, onTabChange, rating, ...filter }: Props) {
  const styles = activityUIStyles(useColors());
  const { top } = usePageRoom();
  // The room at the top is added to the padding, so the header's ground fills it too: with a room
  // of 47 the tools begin at 63.
  return (
    <View style={[styles.header, { paddingTop: 16 + top }]}>
      <View style={[styles.column, styles.tools]}>
        <VNRRatingChip
          rating={rating}
          vnrBadge={getBadgeForRating(rating)}
          navigation={navigation}
        />
        {selectedTab === 'register' ? null : (
          <FilterMenu
            filtersList={filter.filtersList}
            selectedFilter={filter.selectedFilter}
            onFilterChanged={filter.onFilterChanged}
          />
        )}
      </View>
      <View role="tablist" style={[styles.column, styles.tabs]}>
        {tabs.map(({ label, value }, at) => (
          <FolderTab
            key={label}
            testID={`activity.tab.${label}`}
            title={value}
            isSelected={label === selectedTab}
            isFirst={at === 0}
            onPress={() => onTabChange(label)}
          />
        ))}
      </View>
      <View style={styles.folderEdge} />
    </View>
  );
}
