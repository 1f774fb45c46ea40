/*
 * Answers two calls, one for signed-in callers and one for anyone, with the same category names,
 * bare and with image addresses.
 */
import { picture } from '../core/addresses';
import { ok } from '../core/answers';
import { anyone, signedIn } from '../core/calls';
import { categoryNames, pictureName } from './bank';

/**
 * Built once, when the module loads.
 */
const categories = {
  categoryDetails: categoryNames,
  categoryDetailsWithImages: categoryNames.map((name) => ({
    name,
    imageUrl: picture(`vornelle/league/${pictureName(name)}.webp`),
  })),
};

export const categoryCalls = [
  signedIn.get('v1 user/skill/category/all/get', {}, () => ok(categories)),
  anyone.get('v1 pl/skill/category/all/get', {}, () => ok(categories)),
];
