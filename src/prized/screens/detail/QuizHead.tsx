/*
 * Draws the top of the detail page: the banner with the chip of the pass, and under it the prize
 * pool beside the photos of friends. All of it comes from the quiz that is passed in.
 */
import { ScrollView, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { Mcq } from '@/core/services/records/mcq';
import { useColors } from '@/core/theme/useColors';
import { ProPassExclusiveChip } from '@/pass/parts/ProPassExclusiveChip';
import { Picture } from '@/platform/Picture';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import { PrizeLine } from '@/quiz/parts/card/PrizeLine';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

/** The picture of the quiz, what can be won, and who of the player's friends is in it. */
export function QuizHead({ quiz }: { quiz: Mcq }) {
  const styles = prizedQuizDetailUIStyles(useColors());
  // Falls back to an empty list when the info or its connections are missing, so the row needs no
  // check of its own. The list is not cut short: the row scrolls sideways, and twelve friends give
  // twelve pictures.
  const friends = quiz.mutualConnectionsRegistrationInfo?.connections ?? [];
  return (
    <>
      <View style={styles.banner}>
        <ProPassExclusiveChip mcqType={quiz.mcqType} />
        <CardBanner address={quiz.thumbnailImage?.cfUrl} />
      </View>
      <View style={styles.spread}>
        <PrizeLine rupees={quiz.overallPrizePoolInInr} />
        <ScrollView
          testID="quizDetail.friends"
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.friends}
        >
          {friends.map(({ _id, name, profilePhoto }) => {
            // Undefined for a friend without a photo, which is why a fallback picture goes along.
            const photo = profilePhoto?.imageUrl;
            return (
              <Picture
                key={_id}
                aria-label={name}
                source={{ uri: photo }}
                fallback={generalImages.imgUser}
                style={styles.friend}
              />
            );
          })}
        </ScrollView>
      </View>
    </>
  );
}
