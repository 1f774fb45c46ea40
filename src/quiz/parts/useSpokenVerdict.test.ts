/*
 * Checks which words reach `announce` for a wrong or a missing answer, with a solution to name and
 * without one.
 */
import { renderHook } from '@testing-library/react-native';
import { announce } from '@/platform/announce';
import { useSpokenVerdict } from './useSpokenVerdict';

jest.mock('@/platform/announce');

test.each([
  ['wrong', 'Delhi', ['Wrong Answer. Correct Answer: Delhi']],
  ['missing', 'Delhi', ['Correct Answer: Delhi']],
  ['wrong', '', ['Wrong Answer']],
  ['missing', '', []],
] as const)('an answer that is %s, where "%s" is right', (verdict, solution, said) => {
  // The rows share one mock, so what an earlier row said would otherwise count here.
  jest.mocked(announce).mockClear();
  renderHook(() => useSpokenVerdict(verdict, solution));
  expect(jest.mocked(announce).mock.calls.flat()).toEqual(said);
});
