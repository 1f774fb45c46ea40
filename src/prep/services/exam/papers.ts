/*
 * Ties the short names GA, EC and QA to a paper's set type, title text and banner, and looks
 * papers up from either side. `getPaper` starts from a short name and has a fallback, while
 * `findPaper` starts from a set type and has none. `nameTest` goes through `findPaper` to title a
 * test.
 */
import { appConfig } from '@/core/config/appConfig';
import { logger } from '@/core/services/logger';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { SetType } from '../families';

/** The papers of the exam, by the short names that its screens hand on. */
export const papers = {
  GA: {
    type: 'ssc_cgl_tier_one_general_awareness',
    name: textKeys.ssc_cgl_tier1_ga,
    banner: appConfig.sscCglGABannerBaseUrl,
  },
  EC: {
    type: 'ssc_cgl_tier_one_english_comprehension',
    name: textKeys.ssc_cgl_tier1_ec,
    banner: appConfig.sscCglECBannerBaseUrl,
  },
  QA: {
    type: 'ssc_cgl_tier_one_quantitative_aptitude',
    name: textKeys.ssc_cgl_tier1_qa,
    banner: appConfig.sscCglQABannerBaseUrl,
  },
} as const satisfies Record<string, { type: SetType; name: TextKey; banner: string }>;

/**
 * Taken from the keys above, so a paper added there widens this type and `Paper` too.
 */
export type Flow = keyof typeof papers;
export type Paper = (typeof papers)[Flow];

export function getPaper(flow = ''): Paper {
  if (flow in papers) return papers[flow as Flow];
  // A name that is not found is logged and gets GA, so screens needn't handle a missing paper.
  logger.log('Unknown flow type:', flow);
  return papers.GA;
}

/**
 * Gives undefined for a set type outside the exam, such as 'fastest_finger_first'; `tellEnd` then
 * reloads no ladder.
 */
export const findPaper = (type?: string): Paper | undefined =>
  Object.values(papers).find((paper) => paper.type === type);

/** A test by its paper and its level. */
export function nameTest(
  { quizType, quizLevel }: { quizType?: string; quizLevel?: number },
  translate: (text: TextKey) => string,
) {
  const name = findPaper(quizType)?.name;
  const paper = name ? translate(name) : '';
  return { paper, title: `${paper}: ${translate(textKeys.level)} ${quizLevel}` };
}
