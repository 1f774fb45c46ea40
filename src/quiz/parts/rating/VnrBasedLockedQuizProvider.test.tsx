/*
 * Runs the provider, the context and the sheet together, with the real navigation and store,
 * through one long scenario. Two buttons stand for two locked quizzes that share a single sheet.
 * The steps build on one another: the rating set while the first quiz is open is the one expected
 * later in the route's parameters.
 */
import {
  act,
  fireEvent,
  render,
  screen,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { generalSlice } from '@/core/store/general';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { useVnrBasedLockedQuizContext } from './useVnrBasedLockedQuizContext';
import { VnrBasedLockedQuizProvider } from './VnrBasedLockedQuizProvider';

function LockedButton({ from, to }: { from: number; to: number }) {
  const { setVnrBasedLockedQuizBottomSheet: setQuiz, vnrBasedLockedQuizBottomSheetRef: sheet } =
    useVnrBasedLockedQuizContext();
  // The order that callers of the context follow: the quiz first, so that the sheet has a range to
  // show, then `present()`.
  const open = () => {
    setQuiz((quiz) => ({ ...quiz, mcqInfo: { minAllowedVnr: from, maxAllowedVnr: to } }));
    sheet.present();
  };
  return <Pressable testID={`quiz${from}`} onPress={open} />;
}

/**
 * `findByText` waits, since the sheet's component is loaded by a dynamic import when a quiz is
 * first set.
 */
const openSheet = async (quiz: string, range: string) => {
  fireEvent.press(screen.getByTestId(quiz));
  expect(await screen.findByText(`VNR ${range} Required`)).toBeOnTheScreen();
};
const close = async (button: string) => {
  // The wait lets the closing finish, so that the next step does not find the old sheet.
  fireEvent.press(screen.getByTestId(button));
  await waitForElementToBeRemoved(() => screen.queryByTestId('bottomSheet'));
};

test('each locked quiz names its own range, beside the rating that the player has now', async () => {
  navigation.reset([{ name: 'Home' }]);
  generalSlice.updateVNRRating(1200);
  render(
    <>
      <VnrBasedLockedQuizProvider>
        <LockedButton from={1300} to={1599} />
        <LockedButton from={2000} to={2399} />
      </VnrBasedLockedQuizProvider>
      <BottomSheetHost />
    </>,
  );
  await openSheet('quiz1300', '1300 - 1599');
  expect(screen.getByText('1200 VNR')).toBeOnTheScreen();
  expect(screen.getByText('Enthusiast')).toBeOnTheScreen();
  // The rating changes under an open sheet, and the tier has to follow without reopening it: 1200
  // is "Enthusiast", 1310 is "Challenger".
  act(() => generalSlice.updateVNRRating(1310));
  expect(screen.getByText('Challenger')).toBeOnTheScreen();
  await close('lockedQuiz.okay');

  await openSheet('quiz2000', '2000 - 2399');
  await close('lockedQuiz.knowMore');
  const { name, params } = navigation.getCurrentRoute();
  expect([name, params.data]).toEqual(['VornelleRating', { rating: 1310 }]);

  // A quiz of the player begins meanwhile.
  await openSheet('quiz2000', '2000 - 2399');
  // The pushed route has another key than the one on which the sheet was opened, so the provider
  // dismisses it. Going back must not bring it up again.
  act(() => navigation.push(routes.prizedQuizLobby, { data: { mcqId: 'q' } }));
  await waitForElementToBeRemoved(() => screen.queryByTestId('bottomSheet'));
  act(() => navigation.pop());
  expect(screen.queryByTestId('bottomSheet')).toBeNull();
});
