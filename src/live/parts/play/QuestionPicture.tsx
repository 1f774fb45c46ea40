/*
 * Shows the first picture of a question, or nothing when it has none. An `image_reveal` question
 * hands the address and the times to the covered picture, while other questions get a picture that
 * opens a viewer when pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { ImageViewer } from '@/widgets/ImageViewer';
import { NextFrame } from '@/widgets/NextFrame';
import { Tappable } from '@/widgets/Tappable';
import type { QuestionTimes } from '../../rules/questionTimes';
import { CoveredPicture } from './CoveredPicture';

type Props = { question: Question; times: QuestionTimes };

/** The picture of a question; a press enlarges it, unless it is still being uncovered. */
export function QuestionPicture({ question, times }: Props) {
  // No list, an empty list and a first entry without an address all end in null, so the card then
  // gives up no room for a picture.
  const address = question.supportingMedias?.[0]?.cfUrl;
  if (!address) return null;
  const isCovered = question.questionTypes?.includes('image_reveal');
  return (
    <View style={styles.place}>
      <NextFrame>
        {isCovered ? (
          <CoveredPicture address={address} times={times} />
        ) : (
          <OpenPicture address={address} />
        )}
      </NextFrame>
    </View>
  );
}

function OpenPicture({ address }: { address: string }) {
  // Held here and not in the parent, so a covered picture has no viewer to open.
  const [isEnlarged, setIsEnlarged] = useState(false);
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <Tappable
        testID="play.picture"
        label={translationFn(textKeys.image)}
        onPress={() => setIsEnlarged(true)}
        style={styles.picture}
      >
        <Picture source={{ uri: address }} resizeMode="contain" style={styles.picture} />
      </Tappable>
      {isEnlarged ? (
        <ImageViewer imageSource={address} closeImageViewer={() => setIsEnlarged(false)} />
      ) : null}
    </>
  );
}

/**
 * The picture fills its parent by percentages, so `place` has to supply the size: it grows with
 * the card but keeps at least 84.
 */
const styles = StyleSheet.create({
  place: { flex: 1, minHeight: 84, alignSelf: 'stretch' },
  picture: { width: '100%', height: '100%' },
});
