import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { logger } from '@/core/services/logger';
import { useColors } from '@/core/theme/useColors';
import { RiveView } from '@/platform/RiveView';
import { ErrorBoundary } from '@/widgets/ErrorBoundary';
import type { Festival } from '../../rules/festival';
import { festivalShowcase } from '../../services/festivalShowcase';

type Props = { festival: Festival; onPress: (festival: Festival) => void };

/** How long the animation may take to come to rest; otherwise the app goes on without it. */
const PATIENCE = 12_000;

/** Covers the landing until its animation has come to rest and the player presses it. */
export function FestivalShowcase({ festival, onPress }: Props) {
  const { shadesDeepNavy } = useColors();
  const { after } = useLifetime();
  const [isAnimated, setAnimated] = useState(false);
  useEffect(() => {
    if (!isAnimated) return after(PATIENCE, festivalShowcase.close);
  }, [after, isAnimated]);
  const onState = (state: string) => {
    if (state !== 'Floating' || isAnimated) return;
    festivalShowcase.noteSeen(festival);
    setAnimated(true);
  };
  return (
    <View testID="festival" style={[styles.screen, { backgroundColor: shadesDeepNavy }]}>
      <ErrorBoundary where="festival" renderFailure={() => <MakeWay />}>
        <RiveView
          address={festival.url}
          artboard="artBoard1"
          stateMachine="State Machine 1"
          onState={onState}
          onError={(error) => {
            logger.info('Error showing festival:', error);
            festivalShowcase.close();
          }}
          style={StyleSheet.absoluteFill as object}
        />
      </ErrorBoundary>
      {isAnimated ? (
        <Pressable
          role="button"
          testID="festival.open"
          onPress={() => onPress(festival)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

/** In place of an animation that cannot even be drawn: it would take Home with it at each start. */
function MakeWay() {
  useEffect(() => festivalShowcase.close(), []);
  return null;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
