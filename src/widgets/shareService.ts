/*
 * Shares a message, a link or both, either straight to a chosen app or through the phone's own
 * share sheet. A request is checked first, then its link is moved to the product's host, then one
 * of the two ways is taken. Whatever fails on that last step ends in the log and does not reach
 * the caller.
 */
import { formatString, sentenceCase } from '@/core/kit/text';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { environment } from '@/platform/environment';
import { shareSheet, type ShareApp } from '@/platform/shareSheet';
import { textKeys } from '@/texts/textKeys';
import {
  getArenaShareMessage,
  getPassShareMessage,
  getQuizathonShareMessage,
  getQuizLeagueShareMessage,
  getQuizShareMessage,
  getVornelleShareMessage,
} from './shareMessages';

export const SHARE_SUPPORTED_PLATFORMS = {
  whatsapp: 'whatsapp',
  telegram: 'telegram',
  instagram: 'instagram',
  /** The phone's own share sheet. */
  other: 'other',
} as const;

export type SharePlatform = keyof typeof SHARE_SUPPORTED_PLATFORMS;

type Shared = { platform?: SharePlatform; message?: string; url?: string };

/**
 * Cuts off the scheme first, else its slashes would end the host at once. A port stays in, a path,
 * query or fragment does not.
 */
const hostOf = (address: string) => address.replace(/^\w+:\/\//, '').replace(/[/?#].*$/, '');

/** Records name the maker's pages; players should land on the product's own. */
const getVornelleSpecificUrl = (url: string) =>
  url.replace(hostOf(environment.MAKER_URL), () => hostOf(environment.WEB_URL));

async function shareToApp(app: ShareApp, message: string, url: string) {
  if (await shareSheet.isInstalled(app)) {
    await shareSheet.toApp(app, { message, url });
    return;
  }
  const text = translationFn(textKeys.appNotInstalled);
  snackbarRef.showSnackbar(formatString(text, { platform: sentenceCase(app) }));
}

/**
 * The defaults stand in for `undefined`, so a missing text and an empty one are turned down alike
 * below.
 */
async function shareToApps({ platform = 'other', message = '', url = '' }: Shared) {
  if (!message && !url) {
    logger.log('Either message or url must be provided.');
    return;
  }
  // The type holds at compile time only. `hasOwn` also refuses inherited names such as `toString`,
  // which `in` would let through.
  if (!Object.hasOwn(SHARE_SUPPORTED_PLATFORMS, platform)) {
    logger.log(`Unsupported platform: ${platform}`);
    return;
  }
  const link = getVornelleSpecificUrl(url);
  try {
    // Awaited inside the `try`: without that, a rejection would pass the `catch` by.
    if (platform !== 'other') await shareToApp(platform, message, link);
    else await shareSheet.open({ title: translationFn(textKeys.shareVia), message, url: link });
  } catch (error) {
    // Closing the sheet without sharing ends here too.
    logger.log(`Error sharing on ${platform}:`, error);
  }
}

export const shareService = {
  shareToApps,
  getQuizShareMessage,
  getArenaShareMessage,
  getQuizLeagueShareMessage,
  getQuizathonShareMessage,
  getPassShareMessage,
  getVornelleShareMessage,
  // Has no `catch` of its own: a rejection goes to the caller.
  shareLogs: (text: string) =>
    shareSheet.open({ title: translationFn(textKeys.shareVia), message: text }),
};
