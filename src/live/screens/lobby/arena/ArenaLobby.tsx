/*
 * Draws the lobby of an arena: a bar that stays in place above a scrolling column of notices,
 * arena info and two tabs. The quiz, the lobby state and the handlers come in through the props
 * and are passed on to the parts; the one state kept here is the chosen tab. That tab decides
 * whether the details or the registered people are mounted, so a change to registeredUser shows as
 * soon as the parent renders again with it.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import type { Person } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';
import { BalanceChips } from '../BalanceChips';
import { CutOffNotice } from '../CutOffNotice';
import { LobbyDetails } from '../LobbyDetails';
import { LobbyHeaderCard } from '../LobbyHeader';
import type { OpenLobbyProps } from '../lobbyProps';
import { lobbyUIStyles } from '../lobbyUIStyles';
import { ArenaInfo } from './ArenaInfo';

/**
 * The order here is the order on the screen. Each name is also a key of textKeys and the end of a
 * testID, as in 'lobby.tab.participants', so a renamed tab needs a text of the same name and
 * changed tests.
 */
const tabs = ['participants', 'details'] as const;

export function ArenaLobby(props: OpenLobbyProps) {
  const { quiz, lobby, isHost, onCancelArena } = props;
  const colors = useColors();
  const styles = lobbyUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Players land on the details, so the registrants are not mounted until their tab is pressed.
  const [tab, setTab] = useState<(typeof tabs)[number]>('details');
  return (
    <>
      <LobbyHeaderArena {...props} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
        <View style={styles.column}>
          {props.isCutOff ? <CutOffNotice /> : null}
          <ArenaInfo arena={quiz} isHost={isHost} onCancelArena={onCancelArena} />
          <View role="tablist" style={styles.tabs}>
            {tabs.map((name) => (
              <Tappable
                key={name}
                role="tab"
                testID={`lobby.tab.${name}`}
                aria-selected={name === tab}
                onPress={() => setTab(name)}
                style={[styles.tab, name === tab && styles.chosenTab]}
              >
                <AppText
                  style={name === tab ? [text.bodyBold, styles.chosenTabText] : text.bodyMedium}
                >
                  {sentenceCase(translationFn(textKeys[name]))}
                </AppText>
              </Tappable>
            ))}
          </View>
          {tab === 'details' ? (
            <>
              <LobbyHeaderCard quiz={quiz} joinedUsersInfo={lobby.joinedUsersInfo} />
              <LobbyDetails {...props} />
            </>
          ) : (
            <Registrants people={lobby.registeredUser} />
          )}
        </View>
      </ScrollView>
    </>
  );
}

/**
 * Sits outside the ScrollView, which keeps the close button within reach however far the column is
 * scrolled. The top padding is added inline because usePageRoom tells it at render time.
 */
function LobbyHeaderArena(props: OpenLobbyProps) {
  const colors = useColors();
  const { top } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[lobbyUIStyles(colors).bar, { paddingTop: top }]}>
      <ImageButton
        testID="lobby.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        iconSizePercent={60}
        backgroundColor={colors.fillTertiary}
        borderRadius={20}
        onPress={props.navigateToPreviousScreen}
      />
      <BalanceChips {...props} ink={colors.labelsPrimary} ground={colors.fillTertiary} />
    </View>
  );
}

/**
 * The id is the React key, so two people with the same id would clash. Without a profilePhoto the
 * uri is undefined, and imgUser is handed over as the fallback. An empty list leaves an empty
 * view.
 */
function Registrants({ people }: { people: readonly Person[] }) {
  const colors = useColors();
  const styles = lobbyUIStyles(colors);
  return (
    <View testID="lobby.registrants" style={styles.people}>
      {people.map(({ id, name, profilePhoto }) => (
        <View key={id} style={styles.person}>
          <Picture
            source={{ uri: profilePhoto?.imageUrl }}
            fallback={generalImages.imgUser}
            style={styles.face}
          />
          <AppText style={textStyles(colors).subHeadlineSemiBold}>{sentenceCase(name)}</AppText>
        </View>
      ))}
    </View>
  );
}
