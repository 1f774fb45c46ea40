/*
 * Puts a route of the stack on the screen, wrapped from the outside in by an error boundary, room
 * for the keyboard, the page insets and the loading of its content. An error thrown while drawing
 * ends at the boundary, whereas a failed load is reported by ScreenContent; both lead to the same
 * view with a different text and their own retry. Until the content is there, a loader may show.
 * Loader and error view alike take their way back from the place of the route in the stack.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLate } from '@/core/kit/useIsLate';
import { navigation } from '@/core/navigation/navigation';
import { ScreenContent } from '@/core/navigation/ScreenContent';
import type { Route } from '@/core/navigation/stack';
import { useCustomTranslation } from '@/core/services/translation';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { ErrorBoundary } from '@/widgets/ErrorBoundary';
import { FailedState } from '@/widgets/FailedState';
import { LoaderScreen } from '@/widgets/LoaderScreen';
import { PageRoomContext } from '@/widgets/page/usePageRoom';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ScreenRoom } from './ScreenRoom';
import { getScreen } from './screens';

/** A screen of the stack; a loader or an error stands in its place while it cannot be shown. */
export const renderScreen = (route: Route, isAhead: boolean) => (
  <ScreenFrame route={route} isAhead={isAhead} />
);

/**
 * Both props are compared by identity, so a route has to stay the same object while the stack
 * around it changes, or its screen is drawn again.
 */
type FrameProps = { route: Route; isAhead: boolean };

/** Memoised: opening and closing screens must not draw those below again. */
const ScreenFrame = memo(function ScreenFrame({ route, isAhead }: FrameProps) {
  // Hooks called here, useInsets below among them, run outside the boundary that this component
  // returns, so that boundary does not catch what they throw.
  const { translationFn } = useCustomTranslation();
  const { noConnection, somethingWentWrong } = textKeys;
  return (
    <ErrorBoundary
      where={`screen ${route.name}`}
      renderFailure={(retry) => (
        <Trouble route={route} text={translationFn(somethingWentWrong)} onRetry={retry} />
      )}
    >
      <ScreenRoom route={route}>
        <PageRoomContext value={useInsets()}>
          <ScreenContent
            route={route}
            entry={getScreen(route.name)}
            isAhead={isAhead}
            renderWaiting={({ failed, retry }) =>
              failed ? (
                <Trouble route={route} text={translationFn(noConnection)} onRetry={retry} />
              ) : (
                <Waiting route={route} />
              )
            }
          />
        </PageRoomContext>
      </ScreenRoom>
    </ErrorBoundary>
  );
});

/**
 * The text comes translated, and onRetry belongs to whoever noticed the trouble: the boundary or
 * the loader of the content.
 */
type TroubleProps = { route: Route; text: string; onRetry: () => void };

/** Below the lowest screen there is nothing to go back to. */
const wayBackFrom = ({ key }: Route) =>
  navigation.getRoutes()[0].key === key ? undefined : () => navigation.dismiss(key);

/**
 * After a drawing error this stands in place of ScreenRoom and all within it, so it brings its own
 * full-size layout and cannot count on the page insets.
 */
function Trouble({ route, text, onRetry }: TroubleProps) {
  const { translationFn } = useCustomTranslation();
  // Undefined for the lowest route, which then gets no button. With the keys a and b in the stack,
  // b gets a function that dismisses b, and a gets none. Naming the key ties the button to this
  // screen and not to whichever is on top.
  const leave = wayBackFrom(route);
  return (
    <View style={styles.trouble}>
      <FailedState text={text} onRetry={onRetry} />
      {leave ? (
        <PrimaryButton
          testID="failedState.leave"
          look="outlined"
          title={translationFn(textKeys.goBack)}
          onPress={leave}
          style={styles.leave}
        />
      ) : null}
    </View>
  );
}

/** Most screens are there before a loader could be seen. */
const Waiting = ({ route }: { route: Route }) =>
  useIsLate(true, 250) ? <LoaderScreen isLoading onLeave={wayBackFrom(route)} /> : null;

const styles = StyleSheet.create({
  trouble: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  leave: { minWidth: 180 },
});
