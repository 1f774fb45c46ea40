/*
 * Lets the player pick one quiz category and carries its name on to the duel search route. The
 * loaded categories are mapped to a name and a picture address for the UI, while the rest of the
 * loading state is spread through untouched. The chosen name lives here in local state.
 */
import { useState } from 'react';
import { appConfig } from '@/core/config/appConfig';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { useCategories } from '@/quiz/parts/useCategories';
import { ChallengeCategorySelectionUI } from './ChallengeCategorySelectionUI';

/** Duels have pictures of their own. */
const pictureOf = (category: string) => {
  // The category 'movies and series' asks for challenge_moviesseries.webp; other names go into the
  // address unchanged.
  const name = category === 'movies and series' ? 'moviesseries' : category;
  return `${appConfig.challengeCategoryBaseUrl}challenge_${name}.webp`;
};

/** What the duel is to be about. */
export function ChallengeCategorySelectionController() {
  const { value, ...state } = useCategories();
  const [selectedCategory, setSelectedCategory] = useState<string>();
  function onPressStartChallenge() {
    // Nothing is chosen at first, so a press has no effect until a tile has set a category.
    if (!selectedCategory) return;
    navigateWithLoginCheckService.navigateWithLoginCheckWithReplace(
      routes.challengeSearchController,
      { category: selectedCategory },
    );
  }
  return (
    <ChallengeCategorySelectionUI
      {...state}
      categories={value?.map(({ name }) => ({ value: name, imageUrl: pictureOf(name) }))}
      selectedCategory={selectedCategory}
      setSelectedCategory={setSelectedCategory}
      onPressStartChallenge={onPressStartChallenge}
      onBackPress={() => navigation.pop()}
    />
  );
}
