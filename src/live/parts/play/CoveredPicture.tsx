import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { QuestionTimes } from '../../rules/questionTimes';
import { getOpenTileCount, getTileInterval, getTileOrder } from '../../rules/reveal';

type Size = { width: number; height: number };
type Props = { address: string; times: QuestionTimes };

/** As large as the room allows, in the picture's own shape. */
function fit(picture: Size, room: Size): Size {
  const scale = Math.min(room.width / picture.width, room.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** A picture that is uncovered tile by tile. The tiles lie on the picture, not on the room around it. */
export function CoveredPicture({ address, times }: Props) {
  const [room, setRoom] = useState<Size>();
  const [picture, setPicture] = useState<Size>();
  const size = room && picture && fit(picture, room);
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} style={styles.room}>
      <View style={[styles.frame, size ?? styles.unseen]}>
        <Picture source={{ uri: address }} onLoad={setPicture} style={styles.picture} />
        <Cover times={times} />
      </View>
    </View>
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
    // More often than tiles disappear: the clock decides how many are gone.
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
  room: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden', borderRadius: 12 },
  // Phones load no picture into a view without a size.
  unseen: { width: '100%', height: '100%', opacity: 0 },
  picture: { width: '100%', height: '100%' },
  // A hair larger, or the picture shines through between them.
  tile: { position: 'absolute', width: '25.3%', height: '25.3%' },
});
