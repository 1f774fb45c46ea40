import { createSignal } from '@/core/kit/createSignal';
import { storageService } from '@/core/services/storage';

/** Whether a game is mute: one switch for all of its screens, which the phone remembers. */
export function createSoundSwitch(flag: 'hasUserMutedKBC' | 'hasUserMutedFFF') {
  const mute = createSignal(false);
  /** The player has pressed the switch: what the phone remembers comes too late. */
  let isChosen = false;
  return {
    mute,

    async getCurrentSoundState(): Promise<boolean> {
      const stored = await storageService.getDataFromUserActionBasedInfo(flag, false);
      if (!isChosen && stored !== mute.get()) mute.set(stored);
      return mute.get();
    },

    toggle() {
      isChosen = true;
      mute.set(!mute.get());
      void storageService.setDataInUserActionBasedInfo(flag, mute.get());
    },
  };
}

export type SoundSwitch = ReturnType<typeof createSoundSwitch>;

export const kbcSound = createSoundSwitch('hasUserMutedKBC');
export const fffSound = createSoundSwitch('hasUserMutedFFF');
