/*
 * Loads the questions of a finished level, translates them and keeps which page is on show. The
 * responses are not loaded but come with the screen data, and the question on show is paired with
 * its own response by id.
 */
import { useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
import { translateQuestion } from '../../../rules/translateQuestion';
import { sscService } from '../../../services/exam/sscService';
import { SscQuizResponseUI } from './SscQuizResponseUI';

/** A test that is over, question by question: what was answered, what was right, and why. */
export function SscQuizResponseController() {
  const input = useScreenData(routes.sscResponse);
  const { quizId = '', quizLevel = 1, quizType = '', responses = [] } = input;
  const [page, setPage] = useState(0);
  const { phase, value, reload } = useLoaded({
    key: quizId,
    // The language is read when the load runs, so a later change of language shows only after
    // another load. A quiz without a list of questions gives undefined here, not an empty list.
    load: async () =>
      withData(await sscService.getLevelDetail({ quizId, quizLevel, quizType }), ({ quiz }) =>
        quiz?.questions?.map((question) =>
          translateQuestion(question, storageService.getLanguage()),
        ),
      ),
  });
  // Undefined until the questions are there, and the UI then shows the absent state in its place.
  const question = value?.[page];
  // As responses are matched by id, they may come in another order than the questions and have
  // gaps.
  return (
    <SscQuizResponseUI
      test={{ quizType, quizLevel }}
      phase={phase}
      question={question}
      response={responses.find(({ questionId }) => questionId === question?.questionId)}
      page={page}
      total={value?.length ?? 0}
      onRetry={reload}
      onPageChange={setPage}
      onBackPress={() => navigation.pop()}
    />
  );
}
