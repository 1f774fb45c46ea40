import type { PaymentPlatform } from '@/core/services/records/mcq';

/** Whether fees and prizes are Zelks, which an arena's host may choose. */
export const isPaidInZelks = ({
  allowedPaymentPlatforms: platforms,
}: {
  allowedPaymentPlatforms?: readonly PaymentPlatform[];
}) => platforms?.includes('jx_zelk') ?? false;
