/*
 * Lets the player pick one recipient from recent contacts or search results. The search text, the
 * results and the loading phase live in the peers object, and the selection lives in the caller,
 * so this code only draws both and reports changes. Typing goes through peers.type, which brings
 * back new results, and a press on a player goes through onSelect. The list adds the selected
 * player to the results when a search would otherwise drop them.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import type { Person } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { EmptyState } from '@/widgets/EmptyState';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Tappable } from '@/widgets/Tappable';
import { TextField } from '@/widgets/TextField';
import type { Peers } from './usePeers';

type Props = {
  peers: Peers;
  /**
   * Undefined until a player is picked. The whole record is kept, not just its id, because the
   * list must still draw the player when the results no longer contain them.
   */
  selected: Person | undefined;
  onSelect: (peer: Person) => void;
  disabled: boolean;
};

/** Recent contacts and a search, to choose who gets the Zelks. */
export function PeerChoice({ peers, ...choice }: Props) {
  const colors = useColors();
  const styles = peerChoiceStyles(colors);
  const { bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Text made of spaces alone does not count as a search, so the heading stays on recent contacts.
  // The clear button tests the untrimmed text instead, so it also appears for spaces and can
  // remove them.
  const isSearch = peers.text.trim() !== '';
  return (
    <>
      <AppText style={bodySemiBold}>{`${translationFn(textKeys.selectAPeerToTransfer)}:`}</AppText>
      <View>
        <TextField
          testID="transferZelks.search"
          icon="search"
          label={translationFn(textKeys.typHereToSearchPeers)}
          autoCorrect={false}
          returnKeyType="search"
          value={peers.text}
          onChangeText={peers.type}
        />
        {peers.text ? (
          <ImageButton
            testID="transferZelks.clear"
            label={translationFn(textKeys.clear)}
            imageSource={<Icon name="close" />}
            onPress={() => peers.type('')}
            style={styles.clear}
          />
        ) : null}
      </View>
      <AppText style={bodySemiBold}>
        {`${translationFn(isSearch ? textKeys.searchResults : textKeys.recentlyContacted)}:`}
      </AppText>
      <PeerList peers={peers} {...choice} />
    </>
  );
}

/**
 * Draws the players first and the state of the loading below them, so a selected player stays
 * visible and selectable during loading, after a failure and when nothing is found.
 */
function PeerList({ peers, selected, onSelect, disabled }: Props) {
  const styles = peerChoiceStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Without results yet, the list counts as empty, which lets the code below work on an array in
  // every phase.
  const found = peers.peers ?? [];
  // The chosen player stays in sight, whatever is searched next.
  const isHidden = selected && !found.some(({ _id }) => _id === selected._id);
  // With A selected, results of B and C are shown as A, B, C, while results of B and A keep their
  // order. Adding A only when it is absent also keeps the keys unique. The empty state below looks
  // at found, not at this list, so it appears even while a selected player is shown.
  const shown = isHidden ? [selected, ...found] : found;
  return (
    <View style={styles.area}>
      <View role="radiogroup" style={styles.peers}>
        {shown.map((peer) => (
          <Peer
            key={peer._id}
            peer={peer}
            isSelected={peer._id === selected?._id}
            disabled={disabled}
            onPress={() => onSelect(peer)}
          />
        ))}
      </View>
      {peers.phase === 'loading' || peers.phase === 'failed' ? (
        <AbsentState phase={peers.phase} onRetry={peers.reload} />
      ) : found.length === 0 ? (
        <EmptyState
          testID="transferZelks.nobody"
          picture={generalImages.imgNoPeers}
          text={translationFn(
            peers.text ? textKeys.noPeersFoundBasedOnYourSearch : textKeys.noPeersFound,
          )}
        />
      ) : null}
    </View>
  );
}

type PeerProps = { peer: Person; isSelected: boolean; disabled: boolean; onPress: () => void };

/**
 * The selection is drawn twice, as a ring around the photo and as a bold coloured name, and is
 * also exposed through aria-checked. The name is cut to one line to keep the rows even.
 */
function Peer({ peer, isSelected, disabled, onPress }: PeerProps) {
  const colors = useColors();
  const styles = peerChoiceStyles(colors);
  const { captionSemiBold, captionBold } = textStyles(colors);
  // Undefined for a player without a profile photo, which is why a fallback picture is passed
  // along with the uri.
  const photo = peer.profilePhoto?.imageUrl;
  return (
    <Tappable
      role="radio"
      aria-checked={isSelected}
      testID={`transferZelks.peer.${peer._id}`}
      disabled={disabled}
      onPress={onPress}
      style={styles.peer}
    >
      <Picture
        source={{ uri: photo }}
        fallback={generalImages.imgUser}
        style={[styles.photo, isSelected && styles.ringed]}
      />
      <AppText
        numberOfLines={1}
        style={isSelected ? [captionBold, styles.chosen] : captionSemiBold}
      >
        {sentenceCase(peer.name)}
      </AppText>
    </Tappable>
  );
}

/**
 * Each player takes 25% of the width, so a fifth one wraps to a second row. The photo has a 3
 * point transparent border at all times; selecting only colours it, so nothing shifts. A radius of
 * 35 on a 70 point square makes it a circle.
 */
const peerChoiceStyles = stylesFor((colors) =>
  StyleSheet.create({
    clear: { position: 'absolute', top: 8, right: 8 },
    area: { minHeight: 118 },
    peers: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
    peer: { width: '25%', alignItems: 'center', gap: 4, paddingHorizontal: 4 },
    photo: {
      width: 70,
      height: 70,
      borderRadius: 35,
      borderWidth: 3,
      borderColor: 'transparent',
    },
    ringed: { borderColor: colors.shadesOrange },
    chosen: { color: colors.labelsOrange },
  }),
);
