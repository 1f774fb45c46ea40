/*
 * Checks that the plan screen follows the server's clock after it has been drawn. The pass is put
 * in the store first, then the screen is rendered, and only then is the clock measured, so the
 * label has to vanish without a new render from the test.
 */
import { act, render, screen } from '@testing-library/react-native';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { passSlice } from '@/core/store/pass';
import { PurchasedPlanDetailController } from './PurchasedPlanDetailController';

/**
 * An ISO timestamp the given number of days from now; a day is 86,400,000 ms, so 1.5 lies 36 hours
 * ahead.
 */
const at = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

test('a pass that rests is not called active any more once the service has told the time', async () => {
  // Both records are filled, as the controller shows NoPass otherwise. The pause lasts from day 1
  // to day 2, so it has not begun by the device's clock.
  passSlice.setPassData({
    passBannerInfo: { minPlanPrice: 49 },
    passPurchasedInfo: { planId: 'p', validTill: at(30), pausedFrom: at(1), pausedTill: at(2) },
  });
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PurchasedPlanDetailController />
    </RouteContext>,
  );
  expect(screen.queryByTestId('purchasedPlan.active')).not.toBeNull();
  // The measured time is day 1.5, inside the pause. Waiting within act lets React apply the
  // resulting update before the next check.
  await act(async () => void (await serverClock.measure(async () => Date.parse(at(1.5)))));
  expect(screen.queryByTestId('purchasedPlan.active')).toBeNull();
});
