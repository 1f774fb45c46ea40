/*
 * Lays out the referral page: the banner, the player's code with its share buttons, the rewards
 * and the instructions. Everything that varies comes in through the props, and a press on a share
 * button goes back up as the name of the platform. The page has no state and does no sharing
 * itself.
 */
import { View } from 'react-native';
import type { ReferralBenefit } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import type { SharePlatform } from '@/widgets/shareService';
import { PassBanner } from '../../parts/PassBanner';
import { PassInstructions } from '../../parts/PassInstructions';
import { passInstructionTable } from '../../parts/passInstructionTable';
import { passReferralUIStyles } from './passReferralUIStyles';
import { Rewards } from './Rewards';

type Props = {
  /** Empty for somebody who has none. */
  referralCode: string;
  /**
   * May be empty: the rewards table then shows its head without rows.
   */
  referralBenefits: readonly ReferralBenefit[];
  /**
   * Receives the platform in an object, one of the names listed in platforms below.
   */
  onShare: (to: { platform: SharePlatform }) => void;
  onBackPress: () => void;
};

export function PassReferralUI(props: Props) {
  // An empty code is falsy, so the code card with its share buttons is left out, while the rewards
  // and instructions still explain the scheme.
  const { referralCode, referralBenefits, onBackPress } = props;
  const styles = passReferralUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page testID="passReferral" bar={{ title: translationFn(textKeys.passReferral), onBackPress }}>
      <PageScroll contentContainerStyle={styles.body}>
        <PassBanner />
        {referralCode ? <Code {...props} /> : null}
        <Rewards referralBenefits={referralBenefits} />
        <PassInstructions
          title={translationFn(textKeys.howItWorks)}
          instructions={passInstructionTable.referralClaimInstructions}
        />
      </PageScroll>
    </Page>
  );
}

/**
 * The order here is the order of the buttons. The names do several jobs at once: key, test id,
 * part of the label, name of the brand icon and value handed to onShare. The const assertion keeps
 * them as literal types, so a name that BrandIcon or SharePlatform does not know fails to compile.
 * A new entry needs a brand icon, unless it is given its own branch as 'other' is.
 */
const platforms = ['telegram', 'whatsapp', 'other'] as const;

function Code({ referralCode, onShare }: Props) {
  const colors = useColors();
  const styles = passReferralUIStyles(colors);
  const { largeHeadlineExtraBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Used alone as the label of 'other', which has no brand to name, and before the name for the
  // rest, as in the share word followed by "telegram".
  const share = translationFn(textKeys.share);
  // The code takes the width that the buttons leave and shrinks to stay on one line. It can also
  // be selected, so the player can copy it without sharing.
  return (
    <View style={[styles.card, styles.row]}>
      <View style={styles.words}>
        <AppText role="heading" style={[bodyMedium, labelsSecondary]}>
          {translationFn(textKeys.referralCode)}
        </AppText>
        <AppText
          selectable
          numberOfLines={1}
          adjustsFontSizeToFit
          testID="passReferral.code"
          style={largeHeadlineExtraBold}
        >
          {referralCode}
        </AppText>
      </View>
      {platforms.map((platform) => (
        <ImageButton
          key={platform}
          testID={`passReferral.share.${platform}`}
          label={platform === 'other' ? share : `${share} ${platform}`}
          imageSource={platform === 'other' ? <Icon name="share" /> : <BrandIcon name={platform} />}
          buttonSize={44}
          iconSizePercent={55}
          borderColor={colors.separatorNonOpaque}
          onPress={() => onShare({ platform })}
        />
      ))}
    </View>
  );
}
