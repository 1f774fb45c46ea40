/*
 * Loads the rules of a paper and hands them to the page with the language to show them in.
 * Starting replaces this screen with the quiz, so back from the test does not return to the rules.
 */
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
import { getPaper } from '../../../services/exam/papers';
import { sscService } from '../../../services/exam/sscService';
import { SscCategoryInfoUI } from './SscCategoryInfoUI';

/** The rules of a test, before it starts. */
export function SscCategoryInfoController() {
  // Stands in when the screen was opened without data.
  const { quiz = { _id: '', quizLevel: 1 }, flow = 'GA' } = useScreenData(routes.sscCategoryInfo);
  const { type } = getPaper(flow);
  const { phase, value, reload } = useLoaded({
    key: type,
    // Passes on just the exam detail out of the reply.
    load: async () =>
      withData(await sscService.getCategoryInfo(type), ({ sscDetail }) => sscDetail),
  });
  return (
    <SscCategoryInfoUI
      detail={value}
      language={storageService.getLanguage() === 'hi' ? 'hi' : 'en'}
      phase={phase}
      onRetry={reload}
      onStart={() => navigation.replace(routes.sscQuiz, { data: { quiz, flow } })}
    />
  );
}
