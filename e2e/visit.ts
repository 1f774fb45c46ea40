import type { Page } from '@playwright/test';

/** Lets the page open for a visitor who has seen what greets newcomers. */
export function visit(page: Page, language?: 'hi'): Promise<unknown> {
  const seen = { language, isUserChooseLanguageOnStartup: true, isOnboardingGuidedTourSeen: true };
  return page.addInitScript((info) => {
    localStorage.userDeviceMetaInfo ??= JSON.stringify(info);
  }, seen);
}
