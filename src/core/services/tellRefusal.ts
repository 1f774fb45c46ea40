import type { TextKey } from '@/texts/textKeys';
import type { ApiResponse } from './http';
import { tellFailure } from './tellFailure';
import { translationFn } from './translation';

/** Says why the service has said no: in our words for its status, else in its own, else as usual. */
export function tellRefusal(
  reply: ApiResponse,
  usual: TextKey,
  texts: Record<string, TextKey | undefined> = {},
): void {
  const text = texts[reply.status];
  tellFailure(reply, text ? translationFn(text) : reply.message || translationFn(usual));
}
