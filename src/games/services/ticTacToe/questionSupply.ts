import { findIn, withData, type ApiResponse } from '@/core/services/http';
import { practiceGamesService, type TicTacToeQuestion } from '../practiceGamesService';

/** Leaves out questions without a right answer: the players could never leave them. */
const isPlayable = ({ options, correctOptions }: TicTacToeQuestion) =>
  Boolean(options?.length && correctOptions?.length);

/** Questions one after the other, over all pages. A page that did not come is asked for again. */
export function createQuestionSupply() {
  let questions: readonly TicTacToeQuestion[] = [];
  let page = 1;
  let asked = -1;
  let loading: Promise<ApiResponse<unknown>> | undefined;

  async function load(): Promise<ApiResponse<unknown>> {
    const reply = withData(await practiceGamesService.getTicTacToeQuestions(page), (data) =>
      data.gameQuestions?.filter(isPlayable),
    );
    const { phase, data: found = [] } = findIn(reply);
    if (found.length > 0) page += 1;
    else if (phase !== 'failed' && page > 1) {
      // All questions have been asked. They begin anew, so that the game can be played to its end.
      page = 1;
      return load();
    }
    questions = [...questions, ...found];
    loading = undefined;
    return reply;
  }

  const loadPage = () => (loading ??= load());

  return {
    loadPage,

    /** Whether the next one is there already. */
    hasNext: () => asked + 1 in questions,

    take() {
      asked += 1;
      return { question: questions[asked], currentQuestionIndex: asked };
    },
  };
}
