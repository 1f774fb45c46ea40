/*
 * Connects the list of new features to navigation: a pressed feature is looked up in a fixed table
 * and opened, and back pops the current screen.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import type { Opening } from '@/core/navigation/screens';
import { openScreen } from '@/core/services/openScreen';
import { WhatsNewListUI, type ListedFeature } from './WhatsNewListUI';

/**
 * Keyed by `ListedFeature`, so a feature added to the list does not compile until it has a target
 * here.
 */
const targets: Record<ListedFeature, Opening> = {
  knockout: { screen: routes.knockoutDetail },
  quizLeague: { screen: routes.learnMore, data: { flow: 'quizLeague' } },
  lifeline: { screen: routes.lifelineDetail },
};

/** Features to discover, each with the way to its own page. */
export function WhatsNewListController() {
  return (
    <WhatsNewListUI
      onWhatsNewFeatureButtonPress={(feature) => openScreen(targets[feature])}
      onBackPress={() => navigation.pop()}
    />
  );
}
