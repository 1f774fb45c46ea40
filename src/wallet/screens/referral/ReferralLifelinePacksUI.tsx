import { ScrollView, View } from 'react-native';
import { formatString, parseBoldText } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { SharePlatform } from '@/widgets/shareService';
import { TopBar } from '@/widgets/TopBar';
import type { ReferralProgress } from '../../rules/referralLadder';
import { ProgressRing } from './ProgressRing';
import { ReferralCard } from './ReferralCard';
import { referralStyles } from './referralStyles';

export type ReferralProps = {
  /** Friends who have come. */
  total: number;
  progress: ReferralProgress;
  /** Nothing for a visitor. */
  referralCode: string | undefined;
  onShare: (platform: SharePlatform) => void;
  onLogin: () => void;
  navigateToReferredUsers: () => void;
  onBackPress: () => void;
};

export function ReferralLifelinePacksUI(props: ReferralProps) {
  const styles = referralStyles(useColors());
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="referral" style={styles.screen}>
      <TopBar title={translationFn(textKeys.referral)} onBackPress={props.onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: 76 + top, paddingBottom: 40 + bottom },
        ]}
      >
        <ReferralCard {...props} />
        <Headline {...props} />
        <ProgressRing {...props} />
      </ScrollView>
    </View>
  );
}

/** What the player has reached, or how far it is to the next pack. */
function Headline({ total, progress }: ReferralProps) {
  const colors = useColors();
  const styles = referralStyles(colors);
  const { largeHeadlineMedium, largeHeadlineExtraBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { friendsMissing, activeLevel, referralBenefitsState } = progress;
  const bold = { fontFamily: largeHeadlineExtraBold.fontFamily };
  const lines = friendsMissing
    ? [
        formatString(translationFn(textKeys.referSomeMoreFriends), { friends: friendsMissing }),
        formatString(translationFn(textKeys.toGetSomeLifelinesPack), {
          lifelines: referralBenefitsState[activeLevel].lifelinePacks,
        }),
      ]
    : [
        `${translationFn(textKeys.referred)} <b>${total}</b>`,
        translationFn(textKeys.friendsSuccessfully),
      ];
  return (
    <View testID="referral.headline">
      {lines.map((line) => (
        <AppText key={line} style={[largeHeadlineMedium, styles.centred]}>
          {parseBoldText(line, bold).map(({ text, style }, at) => (
            <AppText key={at} style={style}>
              {text}
            </AppText>
          ))}
        </AppText>
      ))}
    </View>
  );
}
