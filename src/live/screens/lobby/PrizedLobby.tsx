/*
 * Lays out the lobby of a quiz that is not an arena as one scrolling column, header included. A
 * lost connection adds a notice above the details and leaves the rest in place.
 */
import { ScrollView, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { CutOffNotice } from './CutOffNotice';
import { LobbyDetails } from './LobbyDetails';
import { LobbyHeader } from './LobbyHeader';
import type { OpenLobbyProps } from './lobbyProps';
import { lobbyUIStyles } from './lobbyUIStyles';

export function PrizedLobby(props: OpenLobbyProps) {
  const styles = lobbyUIStyles(useColors());
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
      <LobbyHeader {...props} />
      <View style={styles.column}>
        {props.isCutOff ? <CutOffNotice /> : null}
        <LobbyDetails {...props} />
      </View>
    </ScrollView>
  );
}
