/*
 * Checks which texts pass unchanged as an id and which become ''.
 */
import { readVideoId } from './videoId';

test.each([
  ['dQw-4w9_gXc', 'dQw-4w9_gXc'],
  ['', ''],
  ['x?autoplay=0', ''],
  ['../watch', ''],
  ['x" onload="alert(1)', ''],
  ['x\n', ''],
])('%j is read as %j', (text, id) => expect(readVideoId(text)).toBe(id));
