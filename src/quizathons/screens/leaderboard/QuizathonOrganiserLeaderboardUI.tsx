/*
 * Shows the organisers' leaderboard of an event for one figure, beneath a header with a picture, a
 * title and a subtitle. The type of the board travels down twice: to the list, which hands it to
 * each row, and to the header, which looks up its texts and picture by it.
 */
import { StyleSheet, View } from 'react-native';
import type { OrganiserRow } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { Placed } from '@/quiz/rules/withPlaces';
import { AppText } from '@/widgets/AppText';
import type { EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import { getOrganiserLeaderboardInfo, type OrganiserBoardType } from '../../rules/leaderboards';
import { LeaderboardList } from './LeaderboardList';

type Props = {
  leaderboard: EndlessPages<Placed<OrganiserRow>>;
  leaderboardType: OrganiserBoardType;
  onBackPress: () => void;
};

export function QuizathonOrganiserLeaderboardUI(props: Props) {
  const { leaderboard, leaderboardType, onBackPress } = props;
  // The bar keeps its text and background hidden at every offset and gets no title; the heading in
  // the list's header names the board. Hence no scroll offset is followed here.
  return (
    <Page testID="organiserLeaderboard" startsBesideBar bar={{ hideTextAndBG: true, onBackPress }}>
      <LeaderboardList
        leaderboard={leaderboard}
        leaderboardType={leaderboardType}
        header={<Header type={leaderboardType} />}
      />
    </Page>
  );
}

function Header({ type }: { type: OrganiserBoardType }) {
  const { largeHeadlineExtraBold, bodyMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The title and subtitle come as text keys and must still go through `translationFn`, while the
  // picture's address is used as it is.
  const { title, subtitle, imageUrl } = getOrganiserLeaderboardInfo(type);
  return (
    <View style={styles.header}>
      <Picture source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
      <AppText role="heading" style={[largeHeadlineExtraBold, styles.centred]}>
        {translationFn(title)}
      </AppText>
      <AppText style={[bodyMedium, labelsSecondary, styles.centred]}>
        {translationFn(subtitle)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...column, alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 20 },
  picture: { width: 80, height: 80 },
  centred: { textAlign: 'center' },
});
