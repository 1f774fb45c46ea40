import { useState } from 'react';
import type { ScreenParams } from '@/core/navigation/stack';
import { useRoute } from '@/core/navigation/useRoute';

/** Which status and which kind of quizzes; nothing for the usual ones. */
type Choice = { flow?: string; type?: string };

const readChoice = ({ data }: ScreenParams) => (data ?? {}) as Choice;

/** What the list was opened with, until the player chooses, or until it is opened anew. */
export function useListChoice() {
  const { params } = useRoute();
  const [state, setState] = useState({ params, choice: readChoice(params) });
  if (state.params !== params) setState({ params, choice: readChoice(params) });
  const choose = (change: Choice) =>
    setState(({ choice, ...rest }) => ({ ...rest, choice: { ...choice, ...change } }));
  return [state.choice, choose] as const;
}
