import type { LoadedPhase } from '@/core/kit/createPages';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PassBanner } from './PassBanner';

type Props = {
  /** How far the loading of the pass is. Once it is ready, the player is known to have none. */
  phase?: LoadedPhase;
  onRetry?: () => void;
  onBackPress: () => void;
};

/** In place of a screen about the player's pass, as long as there is none; the banner sells one. */
export const NoPass = ({ phase = 'gone', onRetry = () => undefined, onBackPress }: Props) => (
  <Page
    testID="noPass"
    bar={{ onBackPress }}
    foot={
      phase === 'loading' ? null : (
        <PageFoot isClear>
          <PassBanner />
        </PageFoot>
      )
    }
  >
    <AbsentState phase={phase === 'ready' ? 'gone' : phase} onRetry={onRetry} style={{ flex: 1 }} />
  </Page>
);
