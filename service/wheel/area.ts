import type { AreaWith } from '../core/area';
import { wheelCalls } from './routes';
import { emptyWheel } from './state';

export const wheelArea: AreaWith<typeof emptyWheel> = { state: emptyWheel, calls: wheelCalls };
