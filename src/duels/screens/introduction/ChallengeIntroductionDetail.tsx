/*
 * Keeps the state of the duel introduction and decides where its buttons lead, while
 * `ChallengeIntroductionUI` does the drawing.
 */
import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { ChallengeIntroductionUI } from './ChallengeIntroductionUI';

/** Explains duels, and leads to them. */
export function ChallengeIntroductionDetail() {
  // There is no event of its own for duels.
  useEffect(() => analytics.trackEvent(mixpanelEvents.knockout.KNOCKOUT_FAQs_DETAIL), []);
  // Numbers of the open questions, several at a time: with [0, 2] open, a press on 2 leaves [0]
  // and a press on 1 gives [0, 2, 1]. The array is replaced rather than changed, as React skips a
  // state that is the same object.
  const [open, setOpen] = useState<readonly number[]>([]);
  return (
    <ChallengeIntroductionUI
      openFaqs={open}
      onExpandCollapse={(at) =>
        setOpen(open.includes(at) ? open.filter((one) => one !== at) : [...open, at])
      }
      onPlay={() =>
        navigateWithLoginCheckService.navigateWithLoginCheck(routes.challengeHomeController)
      }
      onBackPress={() => navigation.pop()}
    />
  );
}
