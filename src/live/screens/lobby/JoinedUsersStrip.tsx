import { memo, useEffect, useMemo, useState } from 'react';
import { Animated, FlatList, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { nativeDriver } from '@/core/kit/nativeDriver';
import type { Person } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { JoinedUsersInfo } from './changeLobby';

const SIZE = 35;
const OVERLAP = 15;
const STEP = SIZE - OVERLAP;

/** The players who wait too, the latest first. */
export const JoinedUsersStrip = memo(function JoinedUsersStrip(props: {
  joined?: JoinedUsersInfo;
}) {
  const { users = [], usersCount = 0 } = props.joined ?? {};
  const styles = stripStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const latestFirst = useMemo(() => [...users].reverse(), [users]);
  if (users.length === 0) return <View style={styles.strip} />;
  return (
    <View style={styles.strip}>
      <FlatList
        horizontal
        data={latestFirst}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => <Face person={item} place={index} />}
        getItemLayout={(_, index) => ({ length: STEP, offset: STEP * index, index })}
        initialNumToRender={18}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.faces}
      />
      <AppText testID="lobby.joined" style={styles.count}>
        {`${usersCount} ${translationFn(textKeys.joined)}`}
      </AppText>
    </View>
  );
});

function Face({ person, place }: { person: Person; place: number }) {
  const styles = stripStyles(useColors());
  const { imageUrl } = person.profilePhoto ?? {};
  const [size] = useState(() => new Animated.Value(0));
  // Those who were there before come one after the other, too.
  const [delay] = useState(() => Math.min(place, 18) * 45);
  useEffect(() => {
    const arrival = Animated.spring(size, {
      toValue: 1,
      friction: 5,
      tension: 90,
      delay,
      useNativeDriver: nativeDriver,
    });
    arrival.start();
    return () => arrival.stop();
  }, [size, delay]);
  return (
    <Animated.View style={[styles.face, { transform: [{ scale: size }] }]}>
      <Picture
        source={imageUrl ? { uri: imageUrl } : generalImages.imgUser}
        aria-label={person.name}
        style={styles.picture}
      />
    </Animated.View>
  );
}

const stripStyles = stylesFor((colors) =>
  StyleSheet.create({
    strip: { alignSelf: 'stretch', height: 64, alignItems: 'center', gap: 6 },
    list: { alignSelf: 'stretch', flexGrow: 0 },
    faces: { flexGrow: 1, justifyContent: 'center', paddingLeft: 16, paddingRight: 16 + OVERLAP },
    face: { width: STEP, height: SIZE },
    picture: {
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      borderWidth: 2,
      borderColor: colors.nonAdaptableLightText,
      backgroundColor: colors.shadesSunnyYellow1,
    },
    count: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableLightText },
  }),
);
