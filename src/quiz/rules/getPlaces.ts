import type { Mcq } from '@/core/services/records/mcq';

type Places = Partial<Pick<Mcq, 'registrationCount' | 'maxAllowedRegistrations'>>;

/** "3/25"; where places are not limited, only how many are taken. */
export const getPlaces = (
  { registrationCount = 0, maxAllowedRegistrations }: Places,
  separator = '/',
): string =>
  maxAllowedRegistrations
    ? `${registrationCount}${separator}${maxAllowedRegistrations}`
    : String(registrationCount);
