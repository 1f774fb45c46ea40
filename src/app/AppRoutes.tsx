/*
 * Draws the whole app inside one root view: the system bars, the screen stack with its layers, and
 * after them the sheet host, the late parts and the snackbar. Siblings are painted in the order
 * they are written, so moving one changes what covers what. Dark mode, sign-in and the current
 * route are read from the appState and navigation stores, and a change there draws the part that
 * depends on it again.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { ScreenStack } from '@/core/navigation/ScreenStack';
import { appState } from '@/core/services/appState';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { useColors } from '@/core/theme/useColors';
import { SystemBars } from '@/platform/SystemBars';
import { VnrBasedLockedQuizProvider } from '@/quiz/parts/rating/VnrBasedLockedQuizProvider';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { fingers } from '@/widgets/fingers';
import { LatePart } from '@/widgets/LatePart';
import { LateSheet } from '@/widgets/LateSheet';
import { UnderLayers } from '@/widgets/layers/UnderLayers';
import { NextFrame } from '@/widgets/NextFrame';
import { renderScreen } from './ScreenFrame';
import { getScreen } from './screens';
import { Snackbar } from './snackbar/Snackbar';

/** Everything that is drawn, from the lowest to the topmost. */
export function AppRoutes() {
  const { backgroundThemePrimary } = useColors();
  // The snapshot is a boolean, so other changes of appState do not draw the tree again.
  const isDark = useSyncExternalStore(appState.subscribe, isDarkMode, isDarkMode);
  return (
    <View {...fingers.watch} style={[styles.fill, { backgroundColor: backgroundThemePrimary }]}>
      <SystemBars isDark={isDark} color={backgroundThemePrimary} />
      <VnrBasedLockedQuizProvider>
        <UnderLayers>
          <ScreenStack renderScreen={renderScreen} getScreen={getScreen} />
        </UnderLayers>
      </VnrBasedLockedQuizProvider>
      <NextFrame>
        <BottomSheetHost />
        <Overlays />
        <Snackbar />
      </NextFrame>
    </View>
  );
}

/**
 * Parts that come by dynamic import. The player parts wait until somebody is signed in and the
 * splash has gone; the login sheet hangs on the ref through which other code shows it.
 */
function Overlays() {
  const isPlaying = useSyncExternalStore(appState.subscribe, isSignedIn, isSignedIn);
  const isStarting = useSyncExternalStore(navigation.subscribe, isSplash, isSplash);
  return (
    <>
      <LatePart name="player parts" load={loadPlayerParts} isNeeded={isPlaying && !isStarting} />
      <LateSheet
        name="ask-for-login sheet"
        load={loadLoginSheet}
        sheet={askForLoginBottomSheetWithRef.bottomSheetRef}
      />
    </>
  );
}

const isDarkMode = () => appState.get().darkMode;
/**
 * Compared with undefined to give a boolean: a new name or token of the same player leaves the
 * snapshot as it was.
 */
const isSignedIn = () => appState.getUser() !== undefined;
const isSplash = () => navigation.getCurrentRoute().name === routes.splash;

/**
 * The loaders stand outside the components, so they are the same functions at each render.
 */
const loadPlayerParts = () => import('./PlayerParts').then((part) => part.PlayerParts);
const loadLoginSheet = () =>
  import('./AskForLoginBottomSheet').then((part) => part.AskForLoginBottomSheet);

const styles = StyleSheet.create({ fill: { flex: 1 } });
