/*
 * Always reports the standard icon and ignores requests to change it.
 */
import type { AppIconName } from './appIcon';

export const appIcon = {
  supported: false as boolean,
  get: async (): Promise<AppIconName> => 'AppIcon',
  async set(_name: AppIconName): Promise<void> {},
};
