import type { RouteName } from '@/core/config/routes';
import { hidden, popupReducer, type PopupAction, type PopupState } from './popupState';

const quiz = { mcqId: 'a1', mcqTitle: 'Rivers' };
const request = (requestId: string) => ({
  requestId,
  requestedBy: { userId: 'u2', userName: 'Ravi' },
});
const relayed = (event: string, data: object, routeName: RouteName = 'Home') =>
  ({ type: 'relayed', routeName, now: 0, relay: { event, mode: 'socket', data } }) as PopupAction;
const clockSet: PopupAction = { type: 'clockSet', now: 0 };
const at = (now: number): PopupAction => ({ type: 'timePassed', now });

const ask = 'duel_opponent_request_received';
const accepted = { phase: 'accepted' };
const asked = (id: string, routeName?: RouteName) => relayed(ask, request(id), routeName);
const quizStarts = relayed('registered_prized_mcq_is_live', quiz);
const duelMade = relayed('duel_mcq_created', { data: { _id: 'd1' } });
const accept: PopupAction = { type: 'accept' };
const hide: PopupAction = { type: 'hide' };
const expired: PopupAction = { type: 'expired', requestId: 'r1' };
const unanswered: PopupAction = { type: 'unanswered', requestId: 'r1' };

test.each<[string, PopupAction[], object]>([
  ['a request is offered', [asked('r1')], { phase: 'requested', request: request('r1') }],
  [
    'a newer request takes its place',
    [asked('r1'), asked('r2')],
    { phase: 'requested', request: request('r2') },
  ],
  [
    'a request covers no quiz that begins',
    [quizStarts, asked('r1')],
    { phase: 'quizIsLive', quiz },
  ],
  ['a quiz that begins is offered', [quizStarts], { phase: 'quizIsLive', quiz }],
  ['nothing is offered to somebody in a lobby', [asked('r1', 'PrizedQuizLobby')], hidden],
  ['nothing is offered over an update', [asked('r1', 'Splash')], hidden],
  ['an accepted request waits for its duel', [asked('r1'), accept], { phase: 'accepted' }],
  ['the duel ends the waiting', [asked('r1'), accept, duelMade], hidden],
  ['an accepted request that is over goes', [asked('r1'), accept, expired], hidden],
  [
    'without an answer it can be accepted again',
    [asked('r1'), accept, unanswered],
    { phase: 'requested' },
  ],
  [
    'the answer to an older request changes nothing',
    [asked('r1'), accept, asked('r2'), accept, expired],
    { phase: 'accepted', request: request('r2') },
  ],
  [
    'a new request does not wait for the answer to the old one',
    [asked('r1'), accept, asked('r2')],
    { phase: 'requested' },
  ],
  ['a late answer does not bring the popup back', [asked('r1'), accept, hide, unanswered], hidden],
  [
    'a quiz is starting now for a minute',
    [quizStarts, at(90_000), clockSet, at(59_999)],
    { phase: 'quizIsLive' },
  ],
  ['and then no more', [quizStarts, clockSet, at(60_000)], hidden],
  [
    'a request goes with its own time',
    [relayed(ask, { ...request('r1'), endDate: '1970-01-01T00:00:20Z' }), at(20_000)],
    hidden,
  ],
  ['one that is accepted waits for its duel', [asked('r1'), accept, at(90_000)], accepted],
  ['a quiz cannot be accepted', [quizStarts, accept], { phase: 'quizIsLive' }],
])('%s', (_, actions, state) => {
  expect(actions.reduce<PopupState>(popupReducer, hidden)).toMatchObject(state);
});
