import { picture } from '../core/addresses';
import type { Language, Media } from '../core/records';

export type Promotion = { flowType: string; flowId?: string; thumbnailImage: Media };

/** Things that can be opened today, with the name of their banner. */
const onHome = [
  { flowType: 'spinner', banner: 'spinner' },
  { flowType: 'pass', banner: 'pass' },
  { flowType: 'refer', banner: 'refer' },
];

const onPrepare = [
  { flowType: 'kaun_banega_crorepati', banner: 'kbc' },
  { flowType: 'fastest_finger_first', banner: 'fff' },
  { flowType: 'ssc_cgl_tier_one_general_awareness', banner: 'ssc' },
];

const bannerOf = (banner: string, language: Language) =>
  picture(`vornelle/promotions/${language}/${banner}.webp`);

export const homePromotions = (language: Language, hasSpun: boolean): Promotion[] =>
  onHome
    .filter(({ flowType }) => !(hasSpun && flowType === 'spinner'))
    .map(({ flowType, banner }) => ({
      flowType,
      thumbnailImage: { cfUrl: bannerOf(banner, language) },
    }));

/** The same for the hub of preparation, which reads its banners from the remote configuration. */
export const preparePromotions = (language: Language) =>
  onPrepare.map(({ flowType, banner }) => ({ flowType, url: bannerOf(banner, language) }));
