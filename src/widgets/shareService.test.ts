/*
 * Checks what `shareService` hands to the share sheet and the exact texts it builds. The sheet is
 * mocked, so a test sees which of its functions were called and with what, while the snackbar and
 * the environment are the real modules. The message tests run at a fixed time, because the
 * invitation depends on whether a date has passed.
 */
import { snackbarMessage } from '@/core/services/snackbarRef';
import { environment } from '@/platform/environment';
import { shareSheet } from '@/platform/shareSheet';
import { shareService, type SharePlatform } from './shareService';

// Jest lifts this above the imports, so the service gets the mocked sheet too.
jest.mock('@/platform/shareSheet', () => ({
  shareSheet: { open: jest.fn(), isInstalled: jest.fn(), toApp: jest.fn() },
}));
const { open, isInstalled, toApp } = jest.mocked(shareSheet);

// Resets results as well as calls: an app said to be absent in one test, or a rejection, does not
// reach the next.
beforeEach(() => jest.resetAllMocks());

describe('sharing', () => {
  test('leads to the pages of the product, and changes nothing else of the link', async () => {
    // The address stands in the link twice and once more in the message, to show that only the
    // start of the link is replaced.
    const from = `${environment.MAKER_URL}/q/1?next=${environment.MAKER_URL}/q/2`;
    await shareService.shareToApps({ message: `See ${environment.MAKER_URL}`, url: from });
    expect(open).toHaveBeenCalledWith({
      title: 'Share via',
      message: `See ${environment.MAKER_URL}`,
      url: `${environment.WEB_URL}/q/1?next=${environment.MAKER_URL}/q/2`,
    });
  });

  test('to an app that the phone does not have says so', async () => {
    isInstalled.mockResolvedValue(false);
    await shareService.shareToApps({ platform: 'telegram', message: 'Hello' });
    expect(toApp).not.toHaveBeenCalled();
    expect(snackbarMessage.get()?.message).toBe('Telegram app is not installed on the device.');
  });

  test('needs something to share and a known target', async () => {
    await shareService.shareToApps({ platform: 'other' });
    // `toString` is found on plain objects through their prototype, so a bare lookup by name would
    // take it for a known target.
    await shareService.shareToApps({ platform: 'toString' as SharePlatform, message: 'Hello' });
    expect(open).not.toHaveBeenCalled();
    expect(isInstalled).not.toHaveBeenCalled();
  });

  test('is no failure when the player closes the sheet', async () => {
    open.mockRejectedValue(new Error('Nothing was shared'));
    // The rejection of the sheet must end in the service, or the caller would have to catch it.
    await expect(shareService.shareToApps({ message: 'Hello' })).resolves.toBeUndefined();
  });
});

describe('messages', () => {
  // Months count from 0, so this is 5 March, 18:30 local time. `at(18)` gives 18:05, which has
  // passed, and `at(20)` gives 20:05, which is still to come.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 18, 30) }));
  afterEach(() => jest.useRealTimers());
  const at = (hour: number) => new Date(2026, 2, 5, hour, 5).toISOString();

  test('of a quiz', () => {
    const quiz = { title: 'Rivers', allottedTimeInSeconds: 300, questionCount: 10 };
    expect(shareService.getQuizShareMessage(quiz)).toBe(
      '🎓 Quiz on Rivers\n⚡ 5m, 10 Questions\n\n⏳ Check this out! 👇',
    );
    const prized = { ...quiz, isPrized: true, overallPrizePoolInInr: 15000, winnersType: 'topOne' };
    expect(shareService.getQuizShareMessage({ ...prized, startDate: at(20) })).toBe(
      '🎓 Quiz on Rivers\n⏰ 05 Mar, 08:05 PM\n⚡ Cash prize of ₹ 15000\n⚡ 5m, 10 Questions\n' +
        '⚡ Single Winner 🏆\n\n⏳ Register now! 👇',
    );
    // The same quiz with a start 25 minutes ago: only the invitation at the end is looked at.
    const begun = shareService.getQuizShareMessage({ ...prized, startDate: at(18) });
    expect(begun.endsWith('⏳ Check this out! 👇')).toBe(true);
  });

  test('of an arena, with the code that lets others in', () => {
    const arena = { title: 'Movies', allottedTimeInSeconds: 210, questionCount: 7 };
    const fees = { prizePool: '4 zelks', entryFee: '5 zelks', lobbyJoiningCode: 'ABC234' };
    // A start date is passed on purpose, and the expected text names no time.
    expect(shareService.getArenaShareMessage({ ...arena, ...fees, startDate: at(20) })).toBe(
      '🎓 Quiz on Movies\n⚡ Prize pool: 4 zelks\n⚡ Entry Fee: 5 zelks\n⚡ 3m 30s, 7 Questions\n' +
        '⚡ Arena Code: ABC234\n\n⏳ Register now! 👇',
    );
  });

  test('of a league that goes on', () => {
    // Begun at 09:05 and open until 23:05, so at 18:30 it still asks to register. Pool and winners
    // are left out to show what stands in for them: 0 and multiple winners.
    const league = { title: 'Spring', startDate: at(9), endDate: at(23), questionCount: 70 };
    expect(shareService.getQuizLeagueShareMessage(league)).toBe(
      'Quiz League on Spring\n⏰ 05 Mar, 09:05 AM\n⚡ Cash prize of ₹ 0\n⚡ 70 Questions\n' +
        '⚡ Multiple Winners 🏅\n\n⏳ Register now! 👇',
    );
  });

  test('of a quizathon, with the prize as India writes it', () => {
    // Without a question count the text says 0 quizzes, and the prize has to appear in both
    // places.
    const quizathon = { title: 'Marathon', startDate: at(9), totalPrizeAmount: 150000 };
    expect(shareService.getQuizathonShareMessage(quizathon)).toContain(
      '⚡ Cash prize of ₹1,50,000 \n⚡ 0 Quizzes \n\n' +
        '⏳Register Now and win your share from ₹1,50,000 prize pool👇',
    );
  });
});
