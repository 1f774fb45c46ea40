/*
 * Starts the browser with the icons of a small JSON file and later adds the full set to the same
 * object.
 */
import firstIcons from './firstIcons.json';
import type { IconName } from './icons';

/**
 * A copy, so that the later additions don't change the imported JSON.
 */
export const outlines: Partial<Record<IconName, string>> = { ...firstIcons };

/**
 * Filling the object in place lets code that already holds it find the new icons. If the import
 * fails, the promise rejects and the first icons stay.
 */
export const loadAllIcons = (): Promise<void> =>
  import('./icons').then(({ icons }) => void Object.assign(outlines, icons));
