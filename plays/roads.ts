import { exam } from './roads/exam';

/** What players do. */
export const roads = { exam };

export type RoadName = keyof typeof roads;
