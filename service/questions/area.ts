/*
 * Offers the category calls to the rest of the service as one `Area`.
 */
import type { Area } from '../core/area';
import { categoryCalls } from './categoryRoutes';

export const questionArea: Area = { calls: categoryCalls };
