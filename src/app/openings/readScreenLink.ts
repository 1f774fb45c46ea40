import { routes } from '@/core/config/routes';
import type { DeepLinkTarget } from './deepLinkTarget';
import { parametersOf } from './readLink';

/** Numbers and records as what they are; an id of many digits is a text all the same. */
function readValue(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'number' && String(value) !== text ? text : value;
  } catch {
    return text;
  }
}

/**
 * For developers: `?action=screen&name=leagueDetail&mcqId=…` opens any screen with its data. Nothing
 * when the link asks for something else.
 */
export function readScreenLink(link: string): DeepLinkTarget | undefined {
  const values = [...parametersOf(link)].map(([key, text]) => [key, decodeURIComponent(text)]);
  const { action, name = '', ...texts } = Object.fromEntries(values) as Record<string, string>;
  if (action !== 'screen') return undefined;
  const wanted = name.toLowerCase();
  const found = Object.entries(routes).find((names) =>
    names.some((one) => one.toLowerCase() === wanted),
  );
  if (!found) return {};
  const data = Object.entries(texts).map(([key, text]) => [key, readValue(text)]);
  // Not checked: only developers write such links.
  return { screenName: found[1], data: Object.fromEntries(data) } as DeepLinkTarget;
}
