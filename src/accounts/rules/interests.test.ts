/*
 * Checks how a stored text splits into tags and how typing ends one. The typing cases start with
 * one tag, films, so each also shows that earlier tags are kept.
 */
import { LONGEST_INTEREST, splitInterests, typeInterest } from './interests';

test.each([
  [undefined, []],
  ['', []],
  ['cricket,indian history', ['cricket', 'indian history']],
  [',cricket,,films,', ['cricket', 'films']],
])('%p is the list %p', (text, tags) => expect(splitInterests(text)).toEqual(tags));

describe('typing', () => {
  const type = (text: string, next: string) => typeInterest({ tags: ['films'], text }, next);

  // A row holds the text before and after the key, then the tags and the text that remain. The
  // pasted list is refused because "cri a,b" without its comma is "cri ab", not "cri", and its
  // comma is not at the end.
  test.each([
    ['a letter', 'cricke', 'cricket', ['films'], 'cricket'],
    ['a blank at the beginning', '', ' ', ['films'], ''],
    ['a comma at the end', 'cricket', 'cricket,', ['films', 'cricket'], ''],
    ['a comma in the middle', 'cricket', 'cri,cket', ['films', 'cricket'], ''],
    ['a comma after a suggested word', 'cricket ', 'cricket,', ['films', 'cricket'], ''],
    ['a comma that corrects the word', 'criket', 'cricket, ', ['films', 'cricket'], ''],
    ['a new line', 'cricket', 'cricket\n', ['films', 'cricket'], ''],
    ['a comma alone', '', ',', ['films'], ''],
    ['a pasted list', 'cri', 'cri a,b', ['films'], 'cri'],
  ])('%s', (_, text, next, tags, left) => {
    expect(type(text, next)).toEqual({ tags, text: left });
  });

  test('ends at the longest tag', () => {
    expect(type('', 'x'.repeat(LONGEST_INTEREST + 1)).text).toHaveLength(LONGEST_INTEREST);
  });
});
