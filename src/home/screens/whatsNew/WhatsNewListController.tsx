import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { WhatsNewListUI, type ListedFeature } from './WhatsNewListUI';

const targets = {
  knockout: { screen: routes.knockoutDetail, data: undefined },
  quizLeague: { screen: routes.learnMore, data: { flow: 'quizLeague' } },
  lifeline: { screen: routes.lifelineDetail, data: undefined },
};

/** Features to discover, each with the way to its own page. */
export function WhatsNewListController() {
  const route = useRoute();
  const onWhatsNewFeatureButtonPress = (feature: ListedFeature) => {
    const { screen, data } = targets[feature];
    navigateToComponent(navigation, route, screen, data);
  };
  return (
    <WhatsNewListUI
      onWhatsNewFeatureButtonPress={onWhatsNewFeatureButtonPress}
      onBackPress={() => navigation.pop()}
    />
  );
}
