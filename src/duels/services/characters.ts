import { appState } from '@/core/services/appState';
import { untilAnswered } from '@/core/services/askAgain';
import { logger } from '@/core/services/logger';
import { storageService } from '@/core/services/storage';
import { environment } from '@/platform/environment';
import { duelService } from './duelService';

/** Who stands for the player in duels. */
export type ChallengeAvatar = { name: string; url: string };

const builtIn = (name: string): ChallengeAvatar => ({
  name,
  url: `${environment.CONTENT_URL}/vornelle/duel/characters/character_${name.toLowerCase()}.png`,
});

const blaze = builtIn('Blaze');
const nova = builtIn('Nova');

/** What the service is to call the player's character. */
let newest = '';

function parse(text: string): ChallengeAvatar | undefined {
  try {
    return JSON.parse(text);
  } catch (error) {
    logger.logAPI('ERROR ::: the stored character could not be read', error);
    return undefined;
  }
}

export const characters = {
  /** For players who have not chosen. */
  getDefault: () => (appState.getUser()?.gender === 'female' ? nova : blaze),

  /** The player's own; who has none gets one, and the service hears of it. */
  async find(): Promise<ChallengeAvatar> {
    const stored = await storageService.getDataFromUserActionBasedInfo(
      'userSelectedChallengeAvatar',
      undefined,
    );
    const own = characters.getDefault();
    if (stored) return parse(stored) ?? own;
    if (appState.getUser()) void characters.choose(own, own.name.toLowerCase());
    return own;
  },

  /** Shows on this device at once. The service is told until it has heard of the newest. */
  async choose(character: ChallengeAvatar, avatarName = character.name): Promise<void> {
    newest = avatarName;
    const text = JSON.stringify(character);
    await storageService.setDataInUserActionBasedInfo('userSelectedChallengeAvatar', text);
    await untilAnswered(() => duelService.setAvatarChallenge(newest));
  },
};
