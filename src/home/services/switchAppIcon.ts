import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { storageService } from '@/core/services/storage';
import { refreshPass } from '@/pass/services/loadPass';
import { passManager } from '@/pass/services/passManager';
import { appIcon, type AppIconName } from '@/platform/appIcon';

/** What has become of the icon: "pro" is that of members, "general" everybody's. */
export type AppIconChange = 'pro' | 'general';

/** What the device remembers of a pass may be older than its renewal: the service has the last word. */
const hasPassEnded = async () =>
  !passManager.isUserPassMember() &&
  (await refreshPass()) !== undefined &&
  !passManager.isUserPassMember();

/**
 * Gives members their own icon, and takes it back when the pass is over. Resolves with the change
 * once it is made; what failed is tried again the next time.
 */
export async function switchAppIcon(): Promise<AppIconChange | undefined> {
  if (!appIcon.supported || !appState.getUser()) return undefined;
  try {
    const [kept, current] = await Promise.all([storageService.getActiveAppIcon(), appIcon.get()]);
    const wasGiven = kept === 'AppIconPro';
    if (current === 'AppIconPro')
      return wasGiven && (await hasPassEnded()) ? await change('AppIcon') : undefined;
    const isMember = passManager.isUserPassMember();
    return isMember && !wasGiven ? await change('AppIconPro') : undefined;
  } catch (error) {
    logger.log('ERROR ::: found in switchAppIcon', error);
    return undefined;
  }
}

async function change(icon: AppIconName): Promise<AppIconChange> {
  await appIcon.set(icon);
  await storageService.setActiveAppIcon(icon);
  return icon === 'AppIconPro' ? 'pro' : 'general';
}
