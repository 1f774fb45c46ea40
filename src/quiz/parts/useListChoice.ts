import { useState } from 'react';
import type { routes } from '@/core/config/routes';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';

/** Which status and which kind of quizzes; nothing for the usual ones. */
export type ListChoice = { flow?: string; type?: string };

/** What the list was opened with, until the player chooses, or until it is opened anew. */
export function useListChoice(list: typeof routes.prizedQuizzesList | typeof routes.leagueList) {
  const { params } = useRoute();
  const given: ListChoice = useScreenData(list);
  const [state, setState] = useState({ params, choice: given });
  if (state.params !== params) setState({ params, choice: given });
  const choose = (change: ListChoice) =>
    setState(({ choice, ...rest }) => ({ ...rest, choice: { ...choice, ...change } }));
  return [state.choice, choose] as const;
}
