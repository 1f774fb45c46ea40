/*
 * Shows a row of overlapping faces of the players who have joined, with their total number below.
 * The window's width decides how many faces fit; the list is cut to that, turned round, and each
 * face grows in after a delay set by its place.
 */
import { memo, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { Person } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { WIDEST } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useGrowth } from '@/widgets/useGrowth';
import type { JoinedUsersInfo } from './changeLobby';

const SIZE = 35;
const OVERLAP = 15;
/**
 * Each further face adds only this much width, because it covers part of the one before.
 */
const STEP = SIZE - OVERLAP;
/** On both sides together. */
const MARGIN = 64;

/** The players who wait too, the latest first: as many as there is room for. */
export const JoinedUsersStrip = memo(function JoinedUsersStrip(props: {
  /**
   * Compared by reference because of memo: a list changed in place would not be drawn again by a
   * parent's render.
   */
  joined?: JoinedUsersInfo;
}) {
  // The total is a number of its own and may exceed the faces shown.
  const { users = [], usersCount = 0 } = props.joined ?? {};
  const styles = stripStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const width = Math.min(useWindowDimensions().width, WIDEST) - MARGIN;
  // A row of n faces takes n x 20 + 15. With a width of 296 that gives 14 places, which fill 295.
  const places = Math.floor((width - OVERLAP) / STEP);
  // The empty strip keeps its height, so the layout does not jump when the first player joins.
  if (users.length === 0) return <View style={styles.strip} />;
  // The end of the list is taken and reversed, which puts its last person first. Keys by _id let a
  // face stay mounted when a newcomer moves it along.
  return (
    <View style={styles.strip}>
      <View style={styles.faces}>
        {users
          .slice(-places)
          .reverse()
          .map((person, place) => (
            <Face key={person._id} person={person} place={place} />
          ))}
      </View>
      <AppText testID="lobby.joined" style={styles.count}>
        {`${usersCount} ${translationFn(textKeys.joined)}`}
      </AppText>
    </View>
  );
});

/**
 * Goes a little beyond full size before it settles.
 */
const bouncing = Easing.out(Easing.back(2));

function Face({ person, place }: { person: Person; place: number }) {
  const styles = stripStyles(useColors());
  const { imageUrl } = person.profilePhoto ?? {};
  // Players who were there before appear one after the other as well.
  const [delay] = useState(place * 45);
  // The delay is the one from mounting: a face that began at place 3 keeps its 135 ms when it
  // moves to place 4.
  const scale = useGrowth(450, bouncing, delay);
  return (
    <Animated.View style={[styles.face, { transform: [{ scale }] }]}>
      <Picture
        source={{ uri: imageUrl }}
        fallback={generalImages.imgUser}
        aria-label={person.name}
        style={styles.picture}
      />
    </Animated.View>
  );
}

/**
 * A face is 20 wide but its picture 35, so the picture reaches into the next place. The padding on
 * the right makes room for the last one and keeps the row centred.
 */
const stripStyles = stylesFor((colors) =>
  StyleSheet.create({
    strip: { alignSelf: 'stretch', height: 64, alignItems: 'center', gap: 6 },
    faces: { flexDirection: 'row', paddingRight: OVERLAP },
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
