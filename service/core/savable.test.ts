import type { Collections } from './savable';

const remember = (state: Collections) => Object.keys(state);

// The compiler reads this: where a mark stands and the line below it is fine after all, it complains.
test('an area cannot remember what the file could not give back', () => {
  remember({
    byId: new Map([['1', { names: ['a'], note: undefined, at: null }]]),
    next: { at: 0 },
  });
  // @ts-expect-error a date
  remember({ byId: new Map([['1', { at: new Date() }]]) });
  // @ts-expect-error a set
  remember({ guests: new Set(['a']) });
  // @ts-expect-error a map inside a map
  remember({ byId: new Map([['1', new Map([['2', 3]])]]) });
  // @ts-expect-error a map inside a record
  remember({ open: { byId: new Map([['2', 3]]) } });
  // @ts-expect-error a function
  remember({ byId: new Map([['1', { ring: () => 'ring' }]]) });
  // @ts-expect-error a gap in a list
  remember({ byId: new Map([['1', ['a', undefined]]]) });
  // @ts-expect-error an object of a class
  remember({ links: [new URL('http://localhost')] });
  // @ts-expect-error a number too large for JSON
  remember({ sums: [1n] });
  // @ts-expect-error anything at all
  remember({ byId: new Map<string, { detail: unknown }>() });
});
