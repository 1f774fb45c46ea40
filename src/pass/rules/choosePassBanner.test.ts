/*
 * Puts the banner choice through a table of cases, each pairing a flow, a pass state and a
 * membership flag with the banner expected, undefined meaning none.
 */
import { choosePassBanner } from './choosePassBanner';

const pass = { passBannerInfo: { minPlanPrice: 49 }, passPurchasedInfo: { planId: 'p' } };
/**
 * Both records are there but empty, unlike the sign-out case, where they are absent.
 */
const unread = { passBannerInfo: {}, passPurchasedInfo: {} };

test.each([
  ['a member on the profile', 'profile', pass, true, 'plan'],
  ['a member elsewhere', '', pass, true, 'refer'],
  ['a member whose plan is unknown', 'profile', { ...pass, passPurchasedInfo: {} }, true, 'refer'],
  ['somebody whose pass is over', 'profile', pass, false, 'sell'],
  ['nobody, before the pass has been read', '', unread, false, undefined],
  ['nobody, after a sign-out', 'profile', {}, false, undefined],
])('%s', (_, flow, passInfo, isMember, banner) => {
  expect(choosePassBanner(flow, passInfo, isMember)).toBe(banner);
});
