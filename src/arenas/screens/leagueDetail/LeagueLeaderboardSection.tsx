/*
 * Draws a league's leaderboard as an endless list, with the player's own row pinned in the header
 * when there is one. Rows pass through byPlace before the list gets them, and the row that carries
 * the signed-in player's id is left blank in the body so that they do not appear twice. Both kinds
 * share one row component, which changes colour and padding for the own one. The header card alone
 * holds state: whether its scores by category are open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import type { BoardRow } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import { useCategoryName } from '@/quiz/parts/useCategories';
import type { OwnRow } from '@/quiz/rules/getOwnRow';
import { byPlace, type Placed } from '@/quiz/rules/withPlaces';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { leagueDetailStyles } from './leagueDetailStyles';

type Props = { leaderBoard: EndlessPages<Placed<BoardRow>>; ownRow?: OwnRow };

/** The leaderboard of a league, with the player's own row at its head. */
export function LeagueLeaderboardSection({ leaderBoard, ownRow }: Props) {
  const { translationFn } = useCustomTranslation();
  // Undefined while nobody is signed in; it is compared with the id in each row below.
  const userId = useUser()?.userId;
  const { noParticipantsYet, enterAndScoreEarlyToTopTheLeaderboard } = textKeys;
  // The spread keeps the other fields of the pages and swaps only the items. The player's own row
  // returns an empty fragment, not a filtered list, so the items still match what was loaded.
  return (
    <EndlessList
      testID="leagueDetail.leaderboard"
      pages={{ ...leaderBoard, items: byPlace(leaderBoard.items) }}
      header={ownRow ? <OwnPlace row={ownRow} /> : undefined}
      emptyPicture={generalImages.icNoParticipants}
      emptyText={[noParticipantsYet, enterAndScoreEarlyToTopTheLeaderboard]
        .map((text) => translationFn(text))
        .join('\n')}
      renderItem={({ row }) => (row.userInfo?._id === userId ? <></> : <Row row={row} />)}
    />
  );
}

/**
 * Only the fields that are drawn are picked, so that a BoardRow from the list and the OwnRow of
 * the header both fit.
 */
type RowProps = {
  row: Pick<OwnRow, 'rank' | 'userInfo' | 'overallScore' | 'score'>;
  isOwn?: boolean;
};

/**
 * A zero falls through like a missing value: overallScore 0 with score 40 gives 40, and neither
 * gives 0, so toLocaleString has a number to work on.
 */
const scoreOf = ({ overallScore, score }: RowProps['row']) => overallScore || score || 0;

function Row({ row, isOwn }: RowProps) {
  const colors = useColors();
  const styles = leagueDetailStyles(colors);
  const { bodyBold, bodySemiBold } = textStyles(colors);
  // False or undefined for the other rows, which a style array skips, so they keep the colour of
  // their text style.
  const ink = isOwn && styles.ownText;
  const { rank, userInfo } = row;
  return (
    <View
      testID={isOwn ? 'leagueDetail.ownRow' : 'leagueDetail.row'}
      style={[styles.row, isOwn && styles.ownRow]}
    >
      <AppText style={[bodyBold, styles.rank, ink]}>{`#${rank}`}</AppText>
      <RankedPhoto photo={userInfo?.profileThumbnailPhoto?.imageUrl} rank={rank} size={32} />
      <AppText numberOfLines={2} style={[bodySemiBold, styles.name, ink]}>
        {sentenceCase(userInfo?.name ?? '')}
      </AppText>
      <AppText style={[bodyBold, ink]}>{scoreOf(row).toLocaleString('en-IN')}</AppText>
    </View>
  );
}

/** The player's own row. A press shows their score in each category. */
function OwnPlace({ row }: { row: OwnRow }) {
  const colors = useColors();
  const styles = leagueDetailStyles(colors);
  const { bodyMedium } = textStyles(colors);
  const nameOf = useCategoryName();
  const [isOpen, setIsOpen] = useState(false);
  // The default stands in for undefined only; with it, the length check below needs no guard.
  // Scores are numbered from 1 in the order they come, and the en-IN format writes 123456 as
  // 1,23,456.
  const { categoriesParticipatedScores: scores = [] } = row;
  return (
    <View style={styles.ownPlace}>
      <Tappable
        testID="leagueDetail.ownPlace"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.ownCard}
      >
        <View style={styles.ownLine}>
          <View style={styles.name}>
            <Row row={row} isOwn />
          </View>
          <Icon name={isOpen ? 'expandLess' : 'expandMore'} color={colors.nonAdaptableDarkText} />
        </View>
        {isOpen && scores.length > 0 ? (
          <View style={styles.scores}>
            {scores.map(({ category, score }, at) => (
              <AppText key={at} style={[bodyMedium, styles.score, styles.ownText]}>
                {`${at + 1}. ${nameOf(category)}: ${score.toLocaleString('en-IN')}`}
              </AppText>
            ))}
          </View>
        ) : null}
      </Tappable>
    </View>
  );
}
