/*
 * Draws the card on which a player sees the steps of the referral ladder and shares their own
 * code. One set of props feeds it: the card turns progress.referralBenefitsState into rows and
 * hands the props on whole to the code line, which takes just referralCode and onShare from them.
 * Nothing is stored or requested here; a tap goes out through onShare or onLogin.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatString } from '@/core/kit/text';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { ReferralTier } from '../../rules/referralLadder';
import type { ReferralProps } from './ReferralLifelinePacksUI';
import { referralStyles } from './referralStyles';

/** The packs to earn, and the code that earns them. */
export function ReferralCard(props: ReferralProps) {
  const colors = useColors();
  const styles = referralStyles(colors);
  const { headlineBold, headlineMedium } = textStyles(colors);
  const { translationFn } = useAppProvider();
  // The two conditions at the end are independent. With the props from
  // ReferralLifelinePacksController, a visitor has no code and gets the login button, and a player
  // with a code gets the code line; a signed-in player whose code is missing or empty gets
  // neither. Rows are keyed by referLimit, so no two tiers may share one.
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.grow}>
          <AppText role="heading" style={headlineBold}>
            {translationFn(textKeys.referYourFriends)}
          </AppText>
          <AppText style={headlineMedium}>{translationFn(textKeys.andEarnLifelinePacks)}</AppText>
        </View>
        <View style={styles.gift}>
          <Picture
            source={generalImages.icLifeline}
            resizeMode="contain"
            style={styles.giftPicture}
          />
        </View>
      </View>
      <View style={styles.tiers}>
        {props.progress.referralBenefitsState.map((tier) => (
          <TierRow key={tier.referLimit} tier={tier} />
        ))}
      </View>
      {props.referralCode ? <CodeLine {...props} /> : null}
      {props.onLogin ? (
        <PrimaryButton
          testID="referral.login"
          title={translationFn(textKeys.login)}
          onPress={props.onLogin}
        />
      ) : null}
    </View>
  );
}

function TierRow({ tier }: { tier: ReferralTier }) {
  const colors = useColors();
  const styles = referralStyles(colors);
  const { bodySemiBold, bodyRegular, labelsSecondary } = textStyles(colors);
  const { darkMode, translationFn } = useAppProvider();
  const { referLimit, lifelinePacks, unlocked, ongoing } = tier;
  const highlight = { color: darkMode ? colors.shadesGoldYellow : colors.shadesGoldenBrown };
  // Later entries win, so done has to come last: its tertiary colour must replace the one set by
  // the first entry. An ongoing tier that is not unlocked comes out semibold in the highlight
  // colour, an unlocked one that is not ongoing regular, tertiary and struck through. While the
  // tier is locked the second entry is false, which React Native skips.
  const look = [
    ongoing ? [bodySemiBold, highlight] : [bodyRegular, labelsSecondary],
    unlocked && styles.done,
  ];
  // The circle is drawn for a locked tier as well, just without the check, so that the texts of
  // all rows start at the same place. Both texts take the same look; grow on the first pushes the
  // pack to the right edge.
  return (
    <View testID={`referral.tier.${referLimit}`} style={styles.line}>
      <View style={[styles.mark, unlocked && styles.marked]}>
        {unlocked ? <Icon name="check" size={14} color={colors.nonAdaptableDarkText} /> : null}
      </View>
      <AppText style={[look, styles.grow]}>
        {formatString(translationFn(textKeys.referSomeFriends), { friends: referLimit })}
      </AppText>
      <AppText style={look}>
        {formatString(translationFn(textKeys.someLifelinesPack), { lifelines: lifelinePacks })}
      </AppText>
    </View>
  );
}

function CodeLine({ referralCode, onShare }: ReferralProps) {
  const colors = useColors();
  const styles = referralStyles(colors);
  const { captionMedium, headlineBold, labelsSecondary } = textStyles(colors);
  const { translationFn } = useAppProvider();
  const share = translationFn(textKeys.share);
  // Each platform name serves four purposes: key, testID, label and the argument of onShare. Any
  // name but 'other' is also passed to BrandIcon, so a new one needs a brand icon there. The label
  // for 'telegram' is the translated word for sharing followed by "telegram"; 'other' has that
  // word alone.
  return (
    <View style={[styles.line, styles.code]}>
      <View style={styles.grow}>
        <AppText style={[captionMedium, labelsSecondary]}>
          {translationFn(textKeys.referralCode)}
        </AppText>
        <AppText selectable testID="referral.code" style={[headlineBold, styles.spaced]}>
          {referralCode}
        </AppText>
      </View>
      {(['telegram', 'whatsapp', 'other'] as const).map((platform) => (
        <ImageButton
          key={platform}
          testID={`referral.share.${platform}`}
          label={platform === 'other' ? share : `${share} ${platform}`}
          imageSource={platform === 'other' ? <Icon name="share" /> : <BrandIcon name={platform} />}
          buttonSize={44}
          borderColor={colors.separatorNonOpaque}
          onPress={() => onShare(platform)}
        />
      ))}
    </View>
  );
}
