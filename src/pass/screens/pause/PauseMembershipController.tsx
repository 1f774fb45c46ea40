/*
 * Offers the pause form when both the banner and the purchased plan are filled, and otherwise a
 * page with the loading phase and a retry. The form keeps the chosen end day, turns it into a
 * number of days on a press and sends that to the pass manager. Once the pause is agreed on, the
 * page closes itself, but not before it is in front.
 */
import { useEffect, useState } from 'react';
import { isFilled } from '@/core/kit/isFilled';
import { serverClock } from '@/core/kit/serverClock';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute } from '@/core/navigation/useRoute';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { snackbarRef } from '@/core/services/snackbarRef';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { NoPass } from '../../parts/NoPass';
import { usePassInfo } from '../../parts/usePassInfo';
import { countPauseDays, getPauseLimits } from '../../rules/pauseDays';
import { passManager } from '../../services/passManager';
import { PauseMembershipUI } from './PauseMembershipUI';

const onBackPress = () => navigation.pop();

/** Lets a membership rest from tomorrow until a day that the player chooses. */
export function PauseMembershipController() {
  const { passInfo, phase, reload } = usePassInfo();
  const { passBannerInfo, passPurchasedInfo } = passInfo;
  return isFilled(passBannerInfo) && isFilled(passPurchasedInfo) ? (
    <Pause plan={passPurchasedInfo} />
  ) : (
    <NoPass phase={phase} onRetry={reload} onBackPress={onBackPress} />
  );
}

function Pause({ plan }: { plan: Partial<PassPurchasedInfo> }) {
  const { totalPauseDaysAvailable } = plan;
  const { translationFn } = useCustomTranslation();
  // Names this very route, so dismiss is aimed at this page and not at whatever is on top.
  const { key } = useRoute();
  const isFocused = useIsFocused();
  // Stays set while another screen is in front, so the closing is put off and not lost.
  const [isPaused, setIsPaused] = useState(false);
  // By then a lobby may lie above this screen, which would go along.
  const isDone = isPaused && isFocused;
  useEffect(() => {
    if (isDone) navigation.dismiss(key);
  }, [isDone, key]);
  // Passed as a function, so React calls it once on mount; the limits then stay put while the page
  // re-renders.
  const [openedAt] = useState(serverClock.now);
  const { startDate, maxDate } = getPauseLimits(openedAt, totalPauseDaysAvailable);
  const [endDate, setEndDate] = useState(startDate);

  const [onPauseMembership, showLoader] = useOneAtATime(async () => {
    const { membershipCannotBePausedText, membershipStartEndDateErrorText } = textKeys;
    const say = (text: TextKey) => snackbarRef.showSnackbar(translationFn(text));
    // Stops on both 0 and undefined, before anything is sent.
    if (!totalPauseDaysAvailable) return say(membershipCannotBePausedText);
    // Midnight may have passed since the day was chosen.
    const days = countPauseDays(getPauseLimits(serverClock.now()).startDate, endDate);
    // The end day can fall behind the new start: picked as 11 May on 10 May, it is too early once
    // tomorrow means 12 May.
    if (days < 1) return say(membershipStartEndDateErrorText);
    // A falsy answer leaves the page open, so the player can press again.
    setIsPaused(await passManager.pauseMemberPass(days));
  });

  return (
    <PauseMembershipUI
      plan={plan}
      startDate={startDate}
      endDate={endDate}
      maxDate={maxDate}
      showLoader={showLoader}
      onEndDateChange={setEndDate}
      onPauseMembership={onPauseMembership}
      onBackPress={onBackPress}
    />
  );
}
