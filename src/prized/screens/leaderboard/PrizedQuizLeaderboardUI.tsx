/*
 * Lays out the leaderboard: a bar, the player's own place, and an endless list whose header holds
 * the trophy and the own row. The controller supplies the data and the sharing state; what is kept
 * here is the scroll position against the header's height and whether the arrival of the first
 * rows is over. Prizes are looked up by place, so rank 1 takes prizes[0], and a rank past the end
 * of the array gets none. A press on the share button goes up through onShare and comes back as
 * isSharing, which mounts the post.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { animations } from '@/assets/lottie';
import { createSignal } from '@/core/kit/createSignal';
import { useLifetime } from '@/core/kit/useLifetime';
import type { BoardRow } from '@/core/services/records/board';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import type { OwnRow } from '@/quiz/rules/getOwnRow';
import type { RankPrize } from '@/quiz/rules/prizedQuizManager';
import { byPlace, type Placed } from '@/quiz/rules/withPlaces';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import { isTopTen as isInTopTen } from '../../rules/topTen';
import { OwnPlace } from './OwnPlace';
import { ARRIVAL_TIME, type HaveArrived } from './ArrivingRow';
import { prizedQuizLeaderboardUIStyles, ROW_HEIGHT } from './prizedQuizLeaderboardUIStyles';
import { RenderPrizedQuizLeaderboardItem } from './RenderPrizedQuizLeaderboardItem';
import { SharePostButton } from './SharePostButton';
import { ShareQuizLeaderboardPost } from './ShareQuizLeaderboardPost';

type Props = {
  quiz: Partial<Mcq>;
  /** By place, the winner's first. */
  prizes: readonly RankPrize[];
  /**
   * The items are put through byPlace before the list gets them, so their order here need not be
   * final.
   */
  pages: EndlessPages<Placed<BoardRow>>;
  /** Nothing for somebody who did not take part. */
  ownRow?: OwnRow;
  isSharing: boolean;
  /**
   * Called with true by the button in the bar and with false when the post is dismissed.
   */
  onShare: (isSharing: boolean) => void;
  onBackPress: () => void;
};

export function PrizedQuizLeaderboardUI(props: Props) {
  const { quiz, prizes, pages, ownRow, isSharing, onShare, onBackPress } = props;
  const styles = prizedQuizLeaderboardUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Infinity until the layout is known: no offset is greater than Infinity - 60, so the bar's
  // title stays hidden. The measured height includes the own row. With a header of 400 the title
  // appears once the list has moved more than 340, shortly before the header is gone.
  const [headerHeight, setHeaderHeight] = useState(Infinity);
  const [isScrolled, setIsScrolled] = useState(false);
  // Counts the rows of the list, not the own row, so the own row alone does not start the timer.
  const haveArrived = useHaveArrived(pages.items.length > 0);
  // Without an own row there is no rank to test, and the answer is false.
  const isTopTen = ownRow !== undefined && isInTopTen(ownRow.rank);
  return (
    <Page
      testID="leaderboard"
      startsBesideBar
      bar={{
        title: translationFn(textKeys.leaderboard),
        hideTextAndBG: !isScrolled,
        onBackPress,
        customComponent: ownRow ? (
          <SharePostButton isTopTen={isTopTen} onPress={() => onShare(true)} />
        ) : null,
      }}
    >
      {/* Below the list: its confetti falls behind what is read. */}
      {ownRow ? <OwnPlace row={ownRow} prize={prizes[ownRow.rank - 1]} quiz={quiz} /> : null}
      <EndlessList
        testID="leaderboard.list"
        pages={{ ...pages, items: byPlace(pages.items) }}
        rowHeight={ROW_HEIGHT}
        onOffset={(offset) => setIsScrolled(offset > headerHeight - 60)}
        contentContainerStyle={styles.content}
        header={
          <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
            <Header />
            {ownRow ? (
              <RenderPrizedQuizLeaderboardItem
                isCurrentUser
                haveArrived={haveArrived}
                row={ownRow}
                rank={ownRow.rank}
                prize={prizes[ownRow.rank - 1]}
                quiz={quiz}
              />
            ) : null}
          </View>
        }
        renderItem={({ row }) => (
          <RenderPrizedQuizLeaderboardItem
            haveArrived={haveArrived}
            row={row}
            rank={row.rank}
            prize={prizes[row.rank - 1]}
            quiz={quiz}
          />
        )}
      />
      {isSharing ? (
        <ShareQuizLeaderboardPost
          quiz={quiz}
          playerName={ownRow?.userInfo?.name}
          isTopTen={isTopTen}
          onDismiss={() => onShare(false)}
        />
      ) : null}
    </Page>
  );
}

/** Their way begins when the first page has loaded. */
function useHaveArrived(hasRows: boolean): HaveArrived {
  // The timer comes from useLifetime, and what after returns is handed back as the effect's
  // cleanup.
  const { after } = useLifetime();
  // The lazy initialiser makes one signal for the whole life of the screen. It is no React state
  // of this hook, because rows read it just once, when they are built, and a change should not
  // disturb those already standing.
  const [haveArrived] = useState(() => createSignal(false));
  // Starts when hasRows turns true and sets the signal after 720 + 700 = 1420 ms. Later pages
  // leave hasRows as it is and so do not start the wait again.
  useEffect(() => {
    if (hasRows) return after(ARRIVAL_TIME, () => haveArrived.set(true));
  }, [after, hasRows, haveArrived]);
  // Hands over the function itself and not its present value; a row built late must get the answer
  // of its own moment.
  return haveArrived.get;
}

/**
 * Scrolls away with the list; its title then appears in the bar in place of this one.
 */
function Header() {
  const styles = prizedQuizLeaderboardUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.header}>
      <LottieView source={animations.trophy} frames={[21, 71]} style={styles.trophy} />
      <AppText role="heading" style={styles.title}>
        {translationFn(textKeys.quizHallOfFameLeaderboard)}
      </AppText>
    </View>
  );
}
