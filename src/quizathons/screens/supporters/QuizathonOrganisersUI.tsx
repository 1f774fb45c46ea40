/*
 * Draws the organisers through the shared `SupporterList`, adding a translated title and a test
 * id. It passes no `renderButtons`, so a card ends with the description.
 */
import type { Organiser } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { SupporterList } from './SupporterList';

type Props = { organisers: readonly Organiser[]; onBackPress: () => void };

export function QuizathonOrganisersUI({ organisers, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <SupporterList
      testID="organisers"
      title={translationFn(textKeys.organisers)}
      supporters={organisers}
      onBackPress={onBackPress}
    />
  );
}
