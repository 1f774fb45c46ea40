import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import type { Question } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { ImageViewer } from '@/widgets/ImageViewer';
import { NextFrame } from '@/widgets/NextFrame';
import { Tappable } from '@/widgets/Tappable';
import type { QuestionTimes } from '../../rules/questionTimes';
import { getOpenTileCount, getTileInterval, getTileOrder } from '../../rules/reveal';

type Props = { question: Question; times: QuestionTimes };

/** The picture of a question; a press enlarges it, unless it is still being uncovered. */
export function QuestionPicture({ question, times }: Props) {
  const address = question.supportingMedias?.[0]?.cfUrl;
  if (!address) return null;
  const isCovered = question.questionTypes?.includes('image_reveal');
  return (
    <View style={isCovered ? styles.covered : styles.place}>
      <NextFrame>
        {isCovered ? (
          <>
            <Picture source={{ uri: address }} resizeMode="contain" style={styles.picture} />
            <Cover times={times} />
          </>
        ) : (
          <OpenPicture address={address} />
        )}
      </NextFrame>
    </View>
  );
}

function OpenPicture({ address }: { address: string }) {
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

/** Sixteen tiles that go one after the other. */
function Cover({ times }: { times: QuestionTimes }) {
  const { every } = useLifetime();
  const { nonAdaptableDarkText: backgroundColor } = useColors();
  const [order] = useState(() => getTileOrder(times.startsAt));
  const [count, setCount] = useState(() => getOpenTileCount(times, serverClock.now()));
  const isOpen = count === order.length;
  useEffect(() => {
    if (isOpen) return;
    // Looks more often than tiles go: the clock decides.
    return every(getTileInterval(times) / 4, () =>
      setCount(getOpenTileCount(times, serverClock.now())),
    );
  }, [every, isOpen, times]);
  return order
    .slice(count)
    .map((tile) => (
      <View
        key={tile}
        testID="play.picture.tile"
        style={[
          styles.tile,
          { left: `${(tile % 4) * 25}%`, top: `${Math.floor(tile / 4) * 25}%`, backgroundColor },
        ]}
      />
    ));
}

const styles = StyleSheet.create({
  place: { flex: 1, minHeight: 84, alignSelf: 'stretch' },
  covered: {
    flex: 1,
    minHeight: 84,
    aspectRatio: 1.5,
    maxWidth: '100%',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 12,
  },
  picture: { width: '100%', height: '100%' },
  // A hair larger, or the picture shines through between them.
  tile: { position: 'absolute', width: '25.3%', height: '25.3%' },
});
