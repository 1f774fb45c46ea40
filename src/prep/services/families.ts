import { appConfig } from '@/core/config/appConfig';
import { withQuery } from '@/core/services/http';
import { generalSlice, type LevelInfo } from '@/core/store/general';
import { environment } from '@/platform/environment';
import { restartIfOver } from '../rules/levelRun';

/** What sets of questions are sold for: two games, and three papers of an exam. */
export type SetType =
  | 'kaun_banega_crorepati'
  | 'fastest_finger_first'
  | 'ssc_cgl_tier_one_general_awareness'
  | 'ssc_cgl_tier_one_english_comprehension'
  | 'ssc_cgl_tier_one_quantitative_aptitude';

type InfoName = 'kbcInfo' | 'fffInfo' | 'sscInfoGA' | 'sscInfoEC' | 'sscInfoQA';

type Family = {
  /** The player's way through its levels, in the store. */
  infoName: InfoName;
  updateInfo: (info: LevelInfo) => void;
  /** The last level that the first sets on sale open. */
  firstCount: number;
  /** Brings its levels, and the sets that the player has bought. */
  ladderUrl: string;
  /** How far the player is in the current level, where a mistake ends it. */
  findRun?: typeof restartIfOver;
};

const ladderUrl = (segment: string, query: Record<string, string | number>) =>
  withQuery(`${environment.VORNELLE_URL_V1}user/${segment}/level/active/all`, query);

const paper = (qt: SetType) => ladderUrl('ssc', { et: 'ssc_cgl', qt, limit: 100 });

export const families: Readonly<Record<SetType, Family>> = {
  kaun_banega_crorepati: {
    infoName: 'kbcInfo',
    updateInfo: generalSlice.updateKbcInfo,
    firstCount: appConfig.firstPrepareSetCountKBC,
    ladderUrl: ladderUrl('kbc', { qt: 'kaun_banega_crorepati' }),
    findRun: restartIfOver,
  },
  fastest_finger_first: {
    infoName: 'fffInfo',
    updateInfo: generalSlice.updateFffInfo,
    firstCount: appConfig.firstPrepareSetCount,
    ladderUrl: ladderUrl('fff', { qt: 'fastest_finger_first', limit: 100 }),
  },
  ssc_cgl_tier_one_general_awareness: {
    infoName: 'sscInfoGA',
    updateInfo: generalSlice.updateSscInfoGA,
    firstCount: appConfig.firstPrepareSetCountSSCGA,
    ladderUrl: paper('ssc_cgl_tier_one_general_awareness'),
  },
  ssc_cgl_tier_one_english_comprehension: {
    infoName: 'sscInfoEC',
    updateInfo: generalSlice.updateSscInfoEC,
    firstCount: appConfig.firstPrepareSetCountSSCEC,
    ladderUrl: paper('ssc_cgl_tier_one_english_comprehension'),
  },
  ssc_cgl_tier_one_quantitative_aptitude: {
    infoName: 'sscInfoQA',
    updateInfo: generalSlice.updateSscInfoQA,
    firstCount: appConfig.firstPrepareSetCountSSCQA,
    ladderUrl: paper('ssc_cgl_tier_one_quantitative_aptitude'),
  },
};
