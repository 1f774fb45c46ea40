import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { PrizedQuizRegistrationUI } from './PrizedQuizRegistrationUI';
import { useRegistration, type RegistrationData } from './useRegistration';

/** The way into a quiz with prizes: past its fee, if there is one. */
export function PrizedQuizRegistrationController() {
  const { mcqId = '', ...data } = useScreenData(routes.prizedQuizRegistration);
  // Another quiz on this screen starts anew.
  return <Registration key={mcqId} {...data} mcqId={mcqId} />;
}

const Registration = (data: RegistrationData) => (
  <PrizedQuizRegistrationUI {...useRegistration(data)} onBackPress={() => navigation.pop()} />
);
