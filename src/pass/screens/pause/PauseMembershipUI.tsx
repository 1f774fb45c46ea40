/*
 * Draws the screen on which a member chooses the end date of a pause and confirms it. Both dates,
 * the limit and the loader come in as props; the one piece of state held here is whether the date
 * picker is open. A tap on the end date opens the picker in a popup, and a chosen date closes it
 * and goes up through onEndDateChange. The box shows the new date once the parent hands it back as
 * endDate.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { DatePicker } from '@/widgets/DatePicker';
import { Icon } from '@/widgets/Icon';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { PausedPass } from '../../parts/PausedPass';
import { pauseMembershipUIStyles } from './pauseMembershipUIStyles';

type Props = {
  /**
   * Partial, so a field of the plan may be missing; the header shows 0 for a missing number of
   * days.
   */
  plan: Partial<PassPurchasedInfo>;
  /**
   * Serves as the picker's earliest date too, so the pause cannot be made to end before it starts.
   */
  startDate: Date;
  endDate: Date;
  /** The last day that can be chosen. */
  maxDate: Date;
  /**
   * Turns the pause button busy; the cancel button does not receive it.
   */
  showLoader: boolean;
  onEndDateChange: (date: Date) => void;
  onPauseMembership: () => void;
  /**
   * Shared by the bar at the top and the cancel button in the foot, so both leave in the same way.
   */
  onBackPress: () => void;
};

/**
 * Passes its own pattern and takes just the date part of the result: the fifth of March reads
 * 05/03 followed by the year.
 */
const format = (date: Date) => formatDateTime(date, 'DD/MM/YYYY').date;

/**
 * Passes its props on whole to the header and the foot, and adds one callback for the header,
 * because the popup with the picker is drawn here, beside the scrolled content and not within it.
 */
export function PauseMembershipUI(props: Props) {
  const { startDate, endDate, maxDate, onEndDateChange, onBackPress } = props;
  const styles = pauseMembershipUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Starts closed. The box in the header sets it to true; closing the popup or choosing a date
  // sets it back.
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  return (
    <Page
      testID="pauseMembership"
      bar={{ title: translationFn(textKeys.pauseMembership), onBackPress }}
      foot={<BottomActions {...props} />}
    >
      <PageScroll contentContainerStyle={styles.body}>
        <PauseMembershipHeader {...props} showEndDatepicker={() => setIsPickerOpen(true)} />
      </PageScroll>
      <Popup isVisible={isPickerOpen} onClose={() => setIsPickerOpen(false)} style={styles.picker}>
        <DatePicker
          testID="pauseMembership.picker"
          date={endDate}
          minDate={startDate}
          maxDate={maxDate}
          onChange={(date) => {
            // Closing is left to this handler, as the popup stays visible for as long as
            // isPickerOpen is true.
            setIsPickerOpen(false);
            onEndDateChange(date);
          }}
        />
      </Popup>
    </Page>
  );
}

/**
 * Shows the days as what is left over the longest pause: 12 left out of 30 reads 12/30, and a plan
 * without these fields reads 0/0. The start date is plain text, while the end date sits in a box
 * that can be tapped, since it is the one the member may change.
 */
function PauseMembershipHeader(props: Props & { showEndDatepicker: () => void }) {
  const { plan, startDate, endDate, showEndDatepicker } = props;
  const colors = useColors();
  const styles = pauseMembershipUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <PausedPass />
      <AppText role="heading" style={[text.largeHeadlineBold, styles.title]}>
        {translationFn(textKeys.pauseMembership)}
      </AppText>
      <View style={styles.daysLeft}>
        <AppText style={[text.bodyMedium, text.labelsSecondary]}>
          {translationFn(textKeys.pauseDaysLeft)}
        </AppText>
        <AppText testID="pauseMembership.daysLeft" style={styles.figures}>
          {plan.totalPauseDaysAvailable ?? 0}
          <AppText style={text.labelsSecondary}>{`/${plan.maxPausingPeriodInDays ?? 0}`}</AppText>
        </AppText>
      </View>
      <View style={styles.dates}>
        <AppText testID="pauseMembership.start" style={text.subHeadlineSemiBold}>
          {`${translationFn(textKeys.startDate)}: ${format(startDate)}`}
        </AppText>
        <AppText style={text.subHeadlineSemiBold}>{translationFn(textKeys.endDate)}</AppText>
        <Tappable testID="pauseMembership.end" onPress={showEndDatepicker} style={styles.box}>
          <AppText style={text.subHeadlineSemiBold}>{format(endDate)}</AppText>
          <Icon name="calendarMonth" />
        </Tappable>
      </View>
      <View style={styles.note}>
        <Icon name="info" size={20} color={colors.labelsSecondary} />
        <AppText style={[text.bodyRegular, text.labelsSecondary, styles.noteText]}>
          {translationFn(textKeys.pauseMembershipText)}
        </AppText>
      </View>
    </>
  );
}

/**
 * Takes its three props out of the full set that the screen spreads into it. Pausing is just
 * reported through onPauseMembership; the parent does the work and reports progress back as
 * showLoader.
 */
function BottomActions({ showLoader, onBackPress, onPauseMembership }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <PageFoot>
      <PrimaryButton
        testID="pauseMembership.cancel"
        look="outlined"
        title={translationFn(textKeys.cancel)}
        onPress={onBackPress}
      />
      <PrimaryButton
        testID="pauseMembership.pause"
        title={translationFn(textKeys.pause)}
        isBusy={showLoader}
        onPress={onPauseMembership}
      />
    </PageFoot>
  );
}
