/*
 * Lays out the referral screen: the card, a headline and the progress ring, one below the other in
 * a scrolling page. All three receive the same props unchanged, so ReferralProps is the contract
 * between the controller and every part of the screen. The screen holds no state; total and
 * progress have to be passed in together and must agree, since the headline reads both.
 */
import { View } from 'react-native';
import { formatString, parseBoldText } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import type { SharePlatform } from '@/widgets/shareService';
import type { ReferralProgress } from '../../rules/referralLadder';
import { ProgressRing } from './ProgressRing';
import { ReferralCard } from './ReferralCard';
import { referralStyles } from './referralStyles';

export type ReferralProps = {
  /** How many friends have signed up with the player's code. */
  total: number;
  progress: ReferralProgress;
  /**
   * Undefined for a visitor; the card then leaves out the line with the code and the share
   * buttons.
   */
  referralCode: string | undefined;
  onShare: (platform: SharePlatform) => void;
  /** For a visitor only: a player without a code has nothing to gain by it. */
  onLogin: (() => void) | undefined;
  navigateToReferredUsers: () => void;
  onBackPress: () => void;
};

export function ReferralLifelinePacksUI(props: ReferralProps) {
  const styles = referralStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="referral"
      bar={{ title: translationFn(textKeys.referral), onBackPress: props.onBackPress }}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <ReferralCard {...props} />
        <Headline {...props} />
        <ProgressRing {...props} />
      </PageScroll>
    </Page>
  );
}

/** What the player has reached, or how far it is to the next pack. */
function Headline({ total, progress }: ReferralProps) {
  const colors = useColors();
  const styles = referralStyles(colors);
  const { largeHeadlineMedium, largeHeadlineExtraBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { friendsMissing, activeLevel, referralBenefitsState } = progress;
  // Only the font family is taken from the extra bold style, so a bold piece brings no size or
  // line height of its own.
  const bold = { fontFamily: largeHeadlineExtraBold.fontFamily };
  // A friendsMissing of 0 selects the second pair of lines. The tier is looked up only in the
  // first, so activeLevel must be a valid index whenever friends are missing. With none missing
  // and a total of 12, the first line ends in "<b>12</b>", and the tags are resolved below.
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
  // Placeholders are already filled in by now, so parseBoldText sees the final text and splits it
  // into pieces, each with its own style. The line itself is the key, so the two lines must
  // differ; the pieces have no identity beyond their position.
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
