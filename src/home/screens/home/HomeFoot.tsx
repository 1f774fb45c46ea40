import { StyleSheet, View } from 'react-native';
import { landingpageImages } from '@/assets/images/landingpage';
import { useAppProvider } from '@/core/services/useAppProvider';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BannerGoogleAdsMob } from './BannerGoogleAdsMob';
import { ReferralBlock } from './ReferralBlock';

type Props = {
  onInvitePress: () => void;
  /** How much of the page's end lies under the bar. */
  covered: number;
};

const { bgHomeFooterBannerDark, bgHomeFooterBannerLight } = landingpageImages;

/** Below the quizzes: an advert, the reward for friends, and a closing picture. */
export function HomeFoot({ onInvitePress, covered }: Props) {
  const { bodySemiBold } = textStyles(useColors());
  const { darkMode, translationFn } = useAppProvider();
  const user = useUser();
  // The nearest hill of the picture goes on to the end of the page.
  const hill = darkMode ? '#1B1240' : '#F5A623';
  return (
    <View style={styles.foot}>
      <BannerGoogleAdsMob />
      {user ? <ReferralBlock onPress={onInvitePress} /> : null}
      <View>
        <Picture
          source={darkMode ? bgHomeFooterBannerDark : bgHomeFooterBannerLight}
          style={styles.picture}
        />
        <View style={[styles.hill, { backgroundColor: hill, paddingBottom: covered }]}>
          <AppText style={bodySemiBold}>{translationFn(textKeys.madeWithLoveForWorld)}</AppText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 40, paddingTop: 32 },
  // Without `auto` the file's own height counts.
  picture: { width: '100%', height: 'auto', aspectRatio: 1.3 },
  hill: { alignItems: 'center', marginTop: -28 },
});
