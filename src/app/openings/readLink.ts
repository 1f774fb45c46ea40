import { routes } from '@/core/config/routes';
import type { DeepLinkTarget } from './deepLinkTarget';

/** The screen that a link names by its `action`, with the id at the end of its path. */
export function readLink(link: string): DeepLinkTarget {
  const { id, read } = takeApart(link);
  switch (read('action')) {
    case 'quizathon-detail':
      return id ? { screenName: routes.quizathonDetail, data: { quizathonId: id } } : {};
    case 'mcq-detail':
    case 'lobby_detail':
      return id ? openQuiz(id, read) : {};
    case 'pass_detail':
      return { screenName: routes.passDetail };
    case 'quizzes':
      return { screenName: routes.prizedQuizzesList, data: { flow: 'active' } };
    case 'lifeline_detail':
      return { screenName: routes.lifelineDetail };
    case 'knockout_detail':
      return { screenName: routes.knockoutDetail };
    case 'league_detail':
      return { screenName: routes.learnMore, data: { flow: 'quizLeague' } };
    default:
      return {};
  }
}

type Read = (name: string) => string;

function openQuiz(mcqId: string, read: Read): DeepLinkTarget {
  if (read('version') === 'v1') return { screenName: routes.practiceQuizDetail, data: { mcqId } };
  if (read('mcqType') === 'daily_prized_quiz_series') {
    return { screenName: routes.leagueDetail, data: { mcqId } };
  }
  // The invitation to a private arena bears it.
  const lobbyJoiningCode = read('code');
  const data = { mcqId, ...(lobbyJoiningCode && { lobbyJoiningCode }) };
  return { screenName: routes.prizedQuizDetail, data };
}

/**
 * The parameters as they were written. Without a name or a value they are none; the last of a name
 * counts.
 */
export function parametersOf(link: string): Map<string, string> {
  const [, ...query] = link.split('#')[0].split('?');
  const pairs = query
    .join('?')
    .split('&')
    .map((piece) => piece.split('='))
    .filter(([name, value]) => name && value)
    .map(([name, value]): [string, string] => [name, value]);
  return new Map(pairs);
}

function takeApart(link: string) {
  const [address] = link.split(/[?#]/);
  // The host of a web address is no id, even when no path follows it.
  const path = address.replace(/^https?:\/\/[^/]*/i, '');
  const values = parametersOf(link);
  // Only what is asked for is decoded: a title that a messenger has cut off spoils nothing.
  const read: Read = (name) => decodeURIComponent(values.get(name) ?? '');
  return { id: path.split('/').at(-1), read };
}
