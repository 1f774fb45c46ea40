/*
 * Explains the referral rewards twice: first as a row of pictured steps, the same for everybody,
 * then as a table with one row for each benefit passed in. The table has three columns, for the
 * plan, the member's reward and the friend's. Head and rows are separate components that share the
 * column styles, which is what keeps the columns in line. Missing amounts in a benefit count as 0.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { proPassImages } from '@/assets/images/proPass';
import { formatExactRupees } from '@/core/kit/money';
import type { ReferralBenefit } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { passReferralUIStyles } from './passReferralUIStyles';

type Props = { referralBenefits: readonly ReferralBenefit[] };

/**
 * Shown from left to right with an arrow before each step but the first, so three steps have two
 * arrows. The texts are entries of textKeys, translated at render and not here, so this list can
 * live outside the component. Their key also identifies the step for React, so no text may appear
 * twice.
 */
const steps = [
  { picture: proPassImages.imgFriendUpgrades, text: textKeys.friendUpgrades },
  { picture: proPassImages.imgYouEarn, text: textKeys.youEarnCashExtension },
  { picture: generalImages.icZelk, text: textKeys.friendGetsZelks },
];

/** What a friend's purchase brings to both sides, plan by plan. */
export function Rewards({ referralBenefits }: Props) {
  const colors = useColors();
  const styles = passReferralUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.rewards}>
      <View style={styles.steps}>
        {steps.map((step, at) => (
          <Fragment key={step.text.key}>
            {at > 0 ? <Icon name="arrowForward" color={colors.labelsOrange} /> : null}
            <View style={styles.step}>
              <Picture source={step.picture} style={styles.stepPicture} />
              <AppText style={[text.bodyBold, styles.stepText]}>{translationFn(step.text)}</AppText>
            </View>
          </Fragment>
        ))}
      </View>
      <AppText role="heading" style={text.headlineBold}>
        {translationFn(textKeys.referralRewards)}
      </AppText>
      <AppText style={[text.bodyRegular, text.labelsSecondary, styles.note]}>
        {translationFn(textKeys.referralRewardsInstruction)}
      </AppText>
      <Table referralBenefits={referralBenefits} />
    </View>
  );
}

function Table({ referralBenefits }: Props) {
  const colors = useColors();
  const styles = passReferralUIStyles(colors);
  const { bodyBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The titles must stand in the same order as the list from columns, since each title finds its
  // style by position. The rows are keyed by durationInDays, so two benefits of the same length
  // would clash.
  const { plan, youGet, yourFriendGets } = textKeys;
  return (
    <View testID="passReferral.table" style={styles.table}>
      <View style={[styles.tableRow, styles.tableHead]}>
        {[plan, youGet, yourFriendGets].map((title, at) => (
          <AppText key={title.key} style={[bodyBold, styles.onHead, columns(styles)[at]]}>
            {translationFn(title)}
          </AppText>
        ))}
      </View>
      {referralBenefits.map((benefit) => (
        <Row key={benefit.durationInDays} benefit={benefit} />
      ))}
    </View>
  );
}

/**
 * Serves the head alone, which picks by index; Row names the same three styles directly. A column
 * added or moved has to change here, in the titles and in Row together.
 */
const columns = (styles: ReturnType<typeof passReferralUIStyles>) => [
  styles.plan,
  styles.own,
  styles.friend,
];

function Row({ benefit }: { benefit: ReferralBenefit }) {
  // The referee fields fill the member's own column, and the referral field below fills the
  // friend's. With a cash reward of 50 and an extension of 7 the member's cell shows the amount in
  // rupees, a plus sign and 7 days. With no cash the amount and the plus sign both go, leaving 7
  // days.
  const { refereePassRewardCash = 0, refereePassExtensionPeriodInDays = 0 } = benefit;
  const colors = useColors();
  const styles = passReferralUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The days are shown even at 0, so the member's cell is not blank when a benefit brings neither
  // reward. The friend's cell likewise falls back to 0.
  return (
    <View style={styles.tableRow}>
      <AppText style={[text.bodyBold, styles.gold, styles.plan]}>
        {`${benefit.displayDuration} ${benefit.displayDurationUnit}`}
      </AppText>
      <AppText style={[text.bodyMedium, styles.own]}>
        {refereePassRewardCash > 0 ? (
          <AppText style={[text.bodyBold, styles.gold]}>
            {`${formatExactRupees(refereePassRewardCash)} + `}
          </AppText>
        ) : null}
        {`${refereePassExtensionPeriodInDays} ${translationFn(textKeys.days)}`}
      </AppText>
      <View style={[styles.zelks, styles.friend]}>
        <Picture source={generalImages.icZelk} style={styles.zelk} />
        <AppText style={[text.bodyMedium, styles.words]}>
          {`${benefit.referralPassRewardZelks ?? 0} ${translationFn(textKeys.zelks)}`}
        </AppText>
      </View>
    </View>
  );
}
