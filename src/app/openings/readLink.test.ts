/*
 * Compares the whole target that readLink makes of a link, so a row fails on a wrong screen as
 * well as on data that is missing or too much.
 */
import { appConfig } from '@/core/config/appConfig';
import { readLink } from './readLink';

const page = 'https://vornelle.example/q/6745b68e8f120e9c4b2a66e2';
const mcqId = '6745b68e8f120e9c4b2a66e2';

// Some rows guard a detail of the parsing. An action without a value is dropped, so the later one
// counts, and what follows its second equals sign is ignored. The broken escape in a title would
// throw if it were decoded, but nothing asks for it. A slash at the end of the path leaves an
// empty id. With version v1 the practice quiz wins over the series type.
test.each([
  [`${page}?action=mcq-detail`, { screenName: 'PrizedQuizDetail', data: { mcqId } }],
  [`${page}?action=lobby_detail#top`, { screenName: 'PrizedQuizDetail', data: { mcqId } }],
  [`vornelle://${mcqId}?action=mcq-detail`, { screenName: 'PrizedQuizDetail', data: { mcqId } }],
  [
    `${page}?action=mcq-detail&code=ABC234`,
    { screenName: 'PrizedQuizDetail', data: { mcqId, lobbyJoiningCode: 'ABC234' } },
  ],
  [
    `${page}?action=mcq-detail&mcqType=daily_prized_quiz_series`,
    { screenName: 'LeagueDetail', data: { mcqId } },
  ],
  [
    `${page}?action=mcq%2Ddetail&mcqType=daily_prized_quiz_series&version=v1`,
    { screenName: 'PracticeQuizDetail', data: { mcqId } },
  ],
  [
    `${page}?action=quizathon-detail`,
    { screenName: 'QuizathonDetail', data: { quizathonId: mcqId } },
  ],
  ['https://vornelle.example/?action=pass_detail', { screenName: 'PassDetail' }],
  [`${page}?action=quizzes`, { screenName: 'prizedQuizzesList', data: { flow: 'active' } }],
  [`${page}?action=&x=1&action=knockout_detail=x`, { screenName: 'KnockoutDetail' }],
  ['https://vornelle.example/?action=pass_detail&title=%E0%A4', { screenName: 'PassDetail' }],
  // What the app itself shares.
  [appConfig.proPassLink, { screenName: 'PassDetail' }],
  [appConfig.lifelineLink, { screenName: 'LifelinesDetail' }],
  [appConfig.quizzesListLink, { screenName: 'prizedQuizzesList', data: { flow: 'active' } }],
  // An id is missing, or the action is unknown.
  [`${page}/?action=mcq-detail`, {}],
  ['https://vornelle.example?action=mcq-detail', {}],
  [`${page}?action=buy_everything`, {}],
  [page, {}],
])('%s', (link, target) => expect(readLink(link)).toEqual(target));
