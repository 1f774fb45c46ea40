/*
 * Shows the leaderboard between questions, with a second tab for the explanation if there is one.
 * The card keeps one flag for which of the two is in sight, and the tabs set it. The rows come
 * from the given list as they are, with the player's own row in another colour. Apart from what is
 * drawn, the player's rank is put into words and announced, whichever tab is open.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BoardRow } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { getPoints } from '../../rules/leaderboard';

type Props = {
  /**
   * Drawn in the order given, without sorting or cutting. `userInfo._id` is the key of a row and
   * must therefore not occur twice.
   */
  currentLeaderboard: readonly BoardRow[];
  userId: string;
  answerExplanation?: string;
};

/** Between two questions: who leads, and why the answer was right. */
export const LeaderboardExplanationCard = memo(function LeaderboardExplanationCard(props: Props) {
  const { currentLeaderboard, userId, answerExplanation } = props;
  const styles = boardStyles(useColors());
  const [isExplaining, setIsExplaining] = useState(false);
  // `usePlace` calls a hook itself, so it has to run on every render and cannot move into a
  // condition.
  useAnnouncement(usePlace(props));
  return (
    <View testID="play.leaderboard" style={styles.face}>
      <View role="tablist" style={styles.tabs}>
        <Tab
          text={textKeys.leaderboard}
          isShown={!isExplaining}
          onPress={() => setIsExplaining(false)}
        />
        {answerExplanation ? (
          <Tab
            text={textKeys.explanation}
            isShown={isExplaining}
            onPress={() => setIsExplaining(true)}
          />
        ) : null}
      </View>
      {isExplaining ? (
        <ScrollView contentContainerStyle={styles.content}>
          <AppText style={styles.explanation}>{answerExplanation}</AppText>
        </ScrollView>
      ) : (
        <View style={[styles.content, styles.rows]}>
          {currentLeaderboard.map((row) => (
            <Row key={row.userInfo._id} row={row} isOwn={row.userInfo._id === userId} />
          ))}
        </View>
      )}
    </View>
  );
});

/** The player's own place in words. */
function usePlace({ currentLeaderboard, userId }: Props): string | undefined {
  const { translationFn } = useCustomTranslation();
  const own = currentLeaderboard.find(({ userInfo }) => userInfo._id === userId);
  // There is no text if the player is not in the list, or if the rank is missing or 0. With rank 3
  // it is the translated label followed by ": 3".
  return own?.rank ? `${translationFn(textKeys.yourRank)}: ${own.rank}` : undefined;
}

/**
 * Takes the text key instead of the finished text, because `text.key` also forms the testID, which
 * so stays the same in every language.
 */
function Tab({ text, isShown, onPress }: { text: TextKey; isShown: boolean; onPress: () => void }) {
  const styles = boardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      testID={`play.tab.${text.key}`}
      role="tab"
      aria-selected={isShown}
      onPress={onPress}
      style={[styles.tab, isShown && styles.shownTab]}
    >
      <AppText style={styles.tabText}>{translationFn(text)}</AppText>
    </Tappable>
  );
}

/**
 * Thanks to `memo`, a redraw of the card passes over rows whose `row` object and `isOwn` are
 * unchanged. A row object changed in place would therefore keep its old look.
 */
const Row = memo(function Row({ row, isOwn }: { row: BoardRow; isOwn: boolean }) {
  const styles = boardStyles(useColors());
  // The rank may be missing: the row then shows a bare "#", while the name and points are drawn as
  // usual.
  const { userInfo, rank } = row;
  return (
    <View testID="play.leaderboard.row" style={[styles.row, isOwn && styles.ownRow]}>
      <AppText style={styles.rank}>{`#${rank ?? ''}`}</AppText>
      <RankedPhoto photo={userInfo.profilePhoto?.imageUrl} rank={rank} size={30} />
      <AppText numberOfLines={1} style={styles.name}>
        {userInfo.name}
      </AppText>
      <AppText style={styles.score}>{getPoints(row)}</AppText>
    </View>
  );
});

/**
 * `content` serves both tabs. With `flexGrow` and centring, a short explanation stands in the
 * middle of the scroll view and a long one grows beyond it and scrolls. The board does not scroll,
 * so `rows` and `row` may shrink instead, the latter from its height of 46.
 */
const boardStyles = stylesFor((colors) => {
  const ink = colors.nonAdaptableDarkText;
  return StyleSheet.create({
    face: { flex: 1, paddingTop: 10 },
    tabs: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
    tab: { paddingHorizontal: 16, paddingVertical: 7, borderRadius: 14 },
    shownTab: { backgroundColor: colors.shadesYellow },
    tabText: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: ink },
    content: { flexGrow: 1, justifyContent: 'center', gap: 6, padding: 10 },
    rows: { flexShrink: 1 },
    explanation: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 16,
      lineHeight: 23,
      textAlign: 'center',
      color: ink,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      // All four are in sight on every phone.
      flexShrink: 1,
      height: 46,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: colors.nonAdaptableFillTertiaryLight,
    },
    ownRow: { backgroundColor: colors.shadesGoldYellow },
    rank: { minWidth: 30, fontFamily: 'Urbanist-ExtraBold', fontSize: 15, color: ink },
    // The medal hangs over the edge of the photo.
    name: { flex: 1, marginLeft: 6, fontFamily: 'Urbanist-Bold', fontSize: 15, color: ink },
    score: { fontFamily: 'Urbanist-ExtraBold', fontSize: 16, color: ink },
  });
});
