import { textKeys, type TextKey } from '@/texts/textKeys';
import type { ApiResponse } from './http';
import { tellFailure } from './tellFailure';
import { translationFn } from './translation';

/** Says why the service has said no: what our texts have for its status, else its own words. */
export function tellRefusal(
  reply: ApiResponse,
  texts: Record<string, TextKey | undefined>,
  usual: TextKey = textKeys.somethingWentWrong,
): void {
  const text = texts[reply.status];
  tellFailure(reply, text ? translationFn(text) : reply.message || translationFn(usual));
}
