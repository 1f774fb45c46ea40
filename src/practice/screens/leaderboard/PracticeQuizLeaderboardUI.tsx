/*
 * Draws the ranking of a practice quiz as one endless list whose header holds a trophy, a title
 * and the player's own place. The own place and the list rows use the same row component, so their
 * layout cannot drift apart. Scrolling feeds back into the bar, whose text and ground stay hidden
 * while the header is near the top. A loading overlay lies over the page for as long as the advert
 * is awaited, and leaving it is the same as going back.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { formatString } from '@/core/kit/text';
import type { BoardRow } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import type { OwnRow } from '@/quiz/rules/getOwnRow';
import { byPlace, type Placed } from '@/quiz/rules/withPlaces';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { useAnnouncement } from '@/widgets/useAnnouncement';

type Props = {
  pages: EndlessPages<Placed<BoardRow>>;
  /**
   * When undefined, the header ends with the title and no rank is announced.
   */
  ownRow?: OwnRow;
  isWaitingForAdvert: boolean;
  onBackPress: () => void;
};

/** How far the list goes before the bar gets its ground. */
const HEADER = 240;

export function PracticeQuizLeaderboardUI(props: Props) {
  const { pages, ownRow, isWaitingForAdvert, onBackPress } = props;
  const styles = boardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const userId = useUser()?.userId;
  // Becomes true once the list has moved more than 180, which is HEADER less 60, and false again
  // on the way back. At exactly 180 the bar is still bare.
  const [isScrolled, setIsScrolled] = useState(false);
  // The paging fields are passed on untouched, and only the items are replaced by the result of
  // byPlace. Its entries carry the row, from which both the rank and the user are read.
  return (
    <Page
      testID="practiceBoard"
      startsBesideBar
      bar={{
        title: translationFn(textKeys.leaderboard),
        hideTextAndBG: !isScrolled,
        onBackPress,
      }}
    >
      <EndlessList
        testID="practiceBoard.list"
        pages={{ ...pages, items: byPlace(pages.items) }}
        rowHeight={60}
        onOffset={(offset) => setIsScrolled(offset > HEADER - 60)}
        header={<Header ownRow={ownRow} />}
        contentContainerStyle={styles.list}
        renderItem={({ row }) => (
          <RenderPracticeQuizLeaderboardItem
            row={row}
            rank={row.rank}
            isOwn={row.userInfo?._id === userId}
          />
        )}
      />
      {isWaitingForAdvert ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={onBackPress} />
      ) : null}
    </Page>
  );
}

/**
 * Part of the list rather than of the page, so it scrolls away with the rows.
 */
function Header({ ownRow }: Pick<Props, 'ownRow'>) {
  const colors = useColors();
  const styles = boardStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.header}>
      <LottieView source={animations.trophy} frames={[21, 71]} style={styles.trophy} />
      <AppText role="heading" style={[textStyles(colors).headlineBold, styles.title]}>
        {translationFn(textKeys.quizHallOfFameLeaderboard)}
      </AppText>
      {ownRow ? <OwnPlace row={ownRow} /> : null}
    </View>
  );
}

function OwnPlace({ row }: { row: OwnRow }) {
  const { translationFn } = useCustomTranslation();
  // Speaks the label and rank together, for example the label followed by ": 7". It lives in this
  // component so that the hook runs only when there is an own row.
  useAnnouncement(`${translationFn(textKeys.yourRank)}: ${row.rank}`);
  // Marked as own outright, without comparing ids as the list does. The player may appear here and
  // again further down among the others.
  return (
    <View testID="practiceBoard.own">
      <RenderPracticeQuizLeaderboardItem row={row} rank={row.rank} isOwn />
    </View>
  );
}

type RowProps = {
  /**
   * Narrowed to what a row displays, so that a board row and the own row both fit although their
   * types differ.
   */
  row: Pick<BoardRow, 'marksScored' | 'totalTimeTakenInSeconds'> & {
    userInfo?: OwnRow['userInfo'];
  };
  /** From 1. */
  rank: number;
  isOwn?: boolean;
};

/**
 * Memoised so that turning the bar on or off while scrolling need not redraw rows whose props are
 * unchanged. This works only as long as the row objects themselves keep their identity.
 */
const RenderPracticeQuizLeaderboardItem = memo(function LeaderboardItem(props: RowProps) {
  const { row, rank, isOwn } = props;
  const { translationFn } = useCustomTranslation();
  const colors = useColors();
  const styles = boardStyles(colors);
  const text = textStyles(colors);
  // False for other players, which a style array ignores. It stands last in each array so that its
  // colour wins over the text style's.
  const ink = isOwn && styles.ownText;
  // Missing marks and time count as 0. A missing or empty name becomes a single space, so the text
  // element is never empty.
  return (
    <View testID="practiceBoard.row" style={[styles.row, isOwn && styles.ownRow]}>
      <AppText numberOfLines={1} style={[text.bodyBold, styles.rank, ink]}>{`#${rank}`}</AppText>
      <RankedPhoto photo={row.userInfo?.profileThumbnailPhoto?.imageUrl} rank={rank} size={34} />
      <AppText numberOfLines={2} style={[text.bodySemiBold, styles.name, ink]}>
        {row.userInfo?.name || ' '}
      </AppText>
      <AppText style={[text.subHeadlineExtraBold, ink]}>{row.marksScored ?? 0}</AppText>
      <AppText style={[text.captionSemiBold, styles.time, ink]}>
        {formatString(translationFn(textKeys.seconds), { count: row.totalTimeTakenInSeconds ?? 0 })}
      </AppText>
    </View>
  );
});

/**
 * The rank has a minimum width, not a fixed one: short ranks line up, and a longer one such as
 * #1000 can push the name along.
 */
const boardStyles = stylesFor((colors) =>
  StyleSheet.create({
    list: { ...column, paddingHorizontal: 16 },
    header: { paddingBottom: 8 },
    trophy: { width: 170, height: 170, alignSelf: 'center' },
    title: { paddingHorizontal: 24, paddingBottom: 12, textAlign: 'center' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      minHeight: 54,
      marginBottom: 8,
      paddingHorizontal: 14,
      borderRadius: 14,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    ownRow: { backgroundColor: colors.shadesSaffron },
    ownText: { color: colors.nonAdaptableDarkText },
    rank: { minWidth: 30 },
    // A medal reaches over the edge of its photo.
    name: { flex: 1, marginStart: 6 },
    time: { minWidth: 44, textAlign: 'right' },
  }),
);
