import { picture } from '../core/addresses';
import type { Viewer } from '../core/area';
import type { Id, Language } from '../core/records';

export type Promotion = {
  /** What a press opens, in the app's words. */
  flowType: string;
  flowId?: Id;
  /** Names a picture of `vornelle/promotions`. */
  banner: string;
  /** Lower ones come first. */
  place: number;
};

const onPrepare = [
  { flowType: 'kaun_banega_crorepati', banner: 'kbc' },
  { flowType: 'fastest_finger_first', banner: 'fff' },
  { flowType: 'ssc_cgl_tier_one_general_awareness', banner: 'ssc' },
];

const bannerOf = (banner: string, language: Language) =>
  picture(`vornelle/promotions/${language}/${banner}.webp`);

/** Whatever the areas want to show this player. */
export const homePromotions = (viewer: Viewer) =>
  viewer.areas
    .flatMap(({ promotions }) => promotions?.(viewer) ?? [])
    .sort((one, other) => one.place - other.place)
    .map(({ flowType, flowId, banner }) => ({
      flowType,
      flowId,
      thumbnailImage: { cfUrl: bannerOf(banner, viewer.language) },
    }));

/** The same for the hub of preparation, which reads its banners from the remote configuration. */
export const preparePromotions = (language: Language) =>
  onPrepare.map(({ flowType, banner }) => ({ flowType, url: bannerOf(banner, language) }));
