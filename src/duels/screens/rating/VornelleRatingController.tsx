import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { VornelleRatingUI } from './VornelleRatingUI';

/** Explains a rating; it stays the one that the screen was opened with. */
export function VornelleRatingController() {
  const { rating = 0 } = useScreenData(routes.vornelleRating);
  return <VornelleRatingUI rating={rating} onBackPress={() => navigation.pop()} />;
}
