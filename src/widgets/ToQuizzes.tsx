import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from './PrimaryButton';

/** Leads on from where there is nothing: to the quizzes that can be played. */
export function ToQuizzes() {
  const { translationFn } = useCustomTranslation();
  return (
    <PrimaryButton
      testID="toQuizzes"
      title={translationFn(textKeys.viewAllQuizzes)}
      onPress={open}
      style={{ minWidth: 180 }}
    />
  );
}

function open() {
  const list = routes.prizedQuizzesList;
  // The list itself may be empty, for a choice that the player has made in it.
  if (navigation.getCurrentRoute().name === list) navigation.replace(list, { data: { flow: '' } });
  else navigation.navigate(list, { data: { flow: 'active' } });
}
