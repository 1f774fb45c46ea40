import { useState } from 'react';
import { isCutOff } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

/** Why something has just failed, as far as the phone knows. It stays the same while the page says it. */
export function useTroubleText(): string {
  const { translationFn } = useCustomTranslation();
  const { noConnection, somethingWentWrongPleaseTryAgain } = textKeys;
  const [reason] = useState(isCutOff() ? noConnection : somethingWentWrongPleaseTryAgain);
  return translationFn(reason);
}
