import { StyleSheet, View } from 'react-native';
import type { OrganiserRow } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import type { EndlessPages } from '@/widgets/EndlessList';
import { TopBar } from '@/widgets/TopBar';
import { getOrganiserLeaderboardInfo, type OrganiserBoardType } from '../../rules/leaderboards';
import { LeaderboardList } from './LeaderboardList';

type Props = {
  leaderboard: EndlessPages<OrganiserRow>;
  leaderboardType: OrganiserBoardType;
  onBackPress: () => void;
};

export function QuizathonOrganiserLeaderboardUI(props: Props) {
  const { leaderboard, leaderboardType, onBackPress } = props;
  const colors = useColors();
  return (
    <View
      testID="organiserLeaderboard"
      style={{ flex: 1, backgroundColor: colors.backgroundThemePrimary }}
    >
      <TopBar hideTextAndBG onBackPress={onBackPress} />
      <LeaderboardList
        leaderboard={leaderboard}
        leaderboardType={leaderboardType}
        header={<Header type={leaderboardType} />}
      />
    </View>
  );
}

function Header({ type }: { type: OrganiserBoardType }) {
  const { largeHeadlineExtraBold, bodyMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  const { title, subtitle, imageUrl } = getOrganiserLeaderboardInfo(type);
  return (
    <View style={[styles.header, { paddingTop: 46 + top }]}>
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
