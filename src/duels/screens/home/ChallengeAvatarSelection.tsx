/*
 * Offers the loaded characters as a radio group and hands one to the caller on confirmation. A tap
 * changes just a draft in local state; the select button closes the sheet and passes the draft to
 * setUserAvatar. Until there are characters the absent state stands in for the grid, except in the
 * phase 'gone', where that place stays empty.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLoaded } from '@/core/kit/useLoaded';
import { withData } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import type { ChallengeAvatar } from '../../services/characters';
import { duelService } from '../../services/duelService';

type Props = {
  current: ChallengeAvatar;
  bottomSheetModalRef: BottomSheetRef;
  setUserAvatar: (avatar: ChallengeAvatar) => void;
};

/**
 * Turns the object of names and addresses into a list in the object's own order: { a: 'u1', b:
 * 'u2' } becomes [{ name: 'a', url: 'u1' }, { name: 'b', url: 'u2' }]. If `avatars` is left out,
 * the default gives an empty list, which still counts as loaded because an empty array is truthy.
 */
const loadCharacters = async () =>
  withData(await duelService.getAvatarList(), ({ avatars = {} }) =>
    Object.entries(avatars).map(([name, url]) => ({ name, url })),
  );

/** The characters that can stand for a player. */
export function ChallengeAvatarSelection({ current, bottomSheetModalRef, setUserAvatar }: Props) {
  const colors = useColors();
  const styles = selectionStyles(colors);
  const { translationFn } = useCustomTranslation();
  // All of them are in sight, with the button.
  const side = useWindowDimensions().height < 700 ? 76 : 112;
  // `current` is read at the first render alone. If the prop changes while this stays mounted, the
  // draft does not follow it.
  const [selected, select] = useState(current);
  const { value: characters, ...state } = useLoaded({ key: 'characters', load: loadCharacters });
  return (
    <View testID="characters" style={styles.sheet}>
      <AppText role="heading" style={textStyles(colors).headlineBold}>
        {translationFn(textKeys.selectAnAvatar)}
      </AppText>
      {characters ? (
        <View role="radiogroup" style={styles.grid}>
          {characters.map((character) => {
            // Compared by name and not by identity, since `current` need not be one of the objects
            // built by loadCharacters. Names are keys of one object, so no two tiles can match.
            const isSelected = character.name === selected.name;
            return (
              <Tappable
                key={character.name}
                testID={`character.${character.name}`}
                role="radio"
                aria-checked={isSelected}
                onPress={() => select(character)}
                style={[styles.tile, isSelected && styles.selectedTile]}
              >
                <Picture
                  source={{ uri: character.url }}
                  resizeMode="contain"
                  style={{ width: side, height: side }}
                />
                <AppText style={textStyles(colors).bodyBold}>{character.name}</AppText>
              </Tappable>
            );
          })}
        </View>
      ) : state.phase === 'gone' ? null : (
        <AbsentState {...state} onRetry={state.reload} style={styles.absent} />
      )}
      <PrimaryButton
        testID="characters.select"
        title={translationFn(textKeys.select)}
        onPress={() => {
          bottomSheetModalRef.close();
          // Without a tap before it, this hands back the very character the draft started from.
          setUserAvatar(selected);
        }}
      />
    </View>
  );
}

/**
 * Two tiles take 97% of a row, so a third wraps and space-between leaves the other 3% as the gap.
 * Both tile states share the border of 2, so selecting one changes colours without moving the
 * layout.
 */
const selectionStyles = stylesFor((colors) =>
  StyleSheet.create({
    sheet: { gap: 16, padding: 16 },
    absent: { height: 400 },
    grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
    tile: {
      width: '48.5%',
      alignItems: 'center',
      paddingVertical: 7,
      borderRadius: 18,
      borderWidth: 2,
      borderColor: colors.separatorLessOpaque,
    },
    selectedTile: { borderColor: colors.labelsPrimary, backgroundColor: colors.fillSecondary },
  }),
);
