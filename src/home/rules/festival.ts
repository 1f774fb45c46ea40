import { isDateInRange } from '@/core/kit/dates';
import type { UserDeviceMetaInfo } from '@/core/services/appState';
import type { Id, Iso } from '@/core/services/records/common';

/** An event that the app is covered with for once; its id is that of the quizathon behind it. */
export type Festival = { id: Id; startDate: Iso; endDate: Iso; url: string };

/** What the device knows of the last festival: a count of 1 means that its showcase is due. */
type Showcased = UserDeviceMetaInfo['festivalShowcased'];

export const isFestival = (info: Partial<Festival>): info is Festival =>
  Boolean(info.id && info.url && info.startDate && info.endDate);

/** At the first start within its days a festival is only noted; the next start shows it. */
export function getShowcaseStep(festival: Festival, seen: Showcased): 'note' | 'show' | 'skip' {
  if (!isDateInRange(undefined, festival.startDate, festival.endDate)) return 'skip';
  if (seen?.id !== festival.id) return 'note';
  return seen.count === 1 ? 'show' : 'skip';
}
