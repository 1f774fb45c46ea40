/*
 * Builds the translated entries of the two filter menus; the order of each array is the order
 * offered, and its first entry is the fallback choice.
 */
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { Filter } from '@/widgets/FilterMenu';

type Translate = (text: TextKey) => string;

/** Only players have quizzes of their own. */
export function getStatusFilters(isPlayer: boolean, translate: Translate): Filter[] {
  // These two values select a service call of their own in `loadPage`.
  const own = [
    { title: translate(textKeys.registered), value: 'register' },
    { title: translate(textKeys.participated), value: 'participation' },
  ];
  // 'All' has to stay first, as the controller falls back to it.
  return [
    { title: translate(textKeys.all), value: '' },
    { title: translate(textKeys.live), value: 'active' },
    ...(isPlayer ? own : []),
    { title: translate(textKeys.completed), value: 'completed' },
  ];
}

/**
 * A kind is always chosen: there is no entry for all.
 */
export const getTypeFilters = (translate: Translate): Filter[] => [
  { title: translate(textKeys.general), value: 'general' },
  { title: translate(textKeys.knockout), value: 'knockout' },
];
