/*
 * Lays a guided tour over the whole landing and counts its steps. `OnboardingGuidedTour` draws
 * nothing in place but puts `Tour` on a layer; `Tour` measures that layer, and `Steps` works out
 * from the size which tab to leave bright. Card, dimming and pointer all follow from the step and
 * that one hole. The last press saves the tour as seen, and the landing stops drawing it once its
 * device record says so.
 */
import { useId, useRef, useState, type ComponentRef } from 'react';
import { Pressable, StyleSheet, View, type LayoutRectangle } from 'react-native';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { useDialogFocus } from '@/widgets/layers/dialogFocus';
import { useLayer } from '@/widgets/layers/useLayer';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Circle, Defs, Mask, Rect, Svg } from '@/widgets/svg/svg';
import { getTourHole, getTourTab } from '../../../rules/getTourHole';
import { NAVIGATION_HEIGHT } from '../LandingBottomNavigation';
import { Pointer } from './Pointer';
import { TourCard } from './TourCard';
import { tourSteps } from './tourSteps';

type Props = { tabCount: number };

/**
 * The mascot shows a newcomer the tabs. Each press anywhere goes one step on; until the last, nothing
 * else can be reached.
 */
export function OnboardingGuidedTour({ tabCount }: Props) {
  const { bottom } = usePageRoom();
  useLayer(<Tour tabCount={tabCount} belowTabs={bottom} />);
  return null;
}

/** `belowTabs` is what the phone's own bar takes. */
type TourProps = Props & { belowTabs: number };

function Tour(props: TourProps) {
  // Unknown until the first layout, and no step is drawn before, as the hole needs the real size.
  // A later change of size moves the hole but keeps the step.
  const [body, setBody] = useState<LayoutRectangle>();
  return (
    <View
      onLayout={({ nativeEvent }) => setBody(nativeEvent.layout)}
      style={StyleSheet.absoluteFill}
    >
      {body ? <Steps {...props} body={body} /> : null}
    </View>
  );
}

function Steps({ body, tabCount, belowTabs }: TourProps & { body: LayoutRectangle }) {
  const [step, setStep] = useState(0);
  const box = useRef<ComponentRef<typeof View>>(null);
  const tab = getTourTab(step, tabCount);
  // The tabs end above the phone's own bar: a body 800 high with 34 below the tabs counts as 766.
  const tabs = { width: body.width, height: body.height - belowTabs };
  // A step that speaks of no tab has no hole: all is dimmed, there is no pointer, and the mascot
  // stands on the right.
  const hole = tab === undefined ? undefined : getTourHole(tab, tabCount, tabs, NAVIGATION_HEIGHT);
  // With five steps, presses at 0 to 3 move on and the press at 4 saves. Nothing is closed here;
  // the step stays until the landing removes the tour.
  const goOn = () => {
    if (step + 1 < tourSteps.length) setStep(step + 1);
    else void saveDeviceMetaInfo({ isOnboardingGuidedTourSeen: true });
  };
  useDialogFocus(box, goOn);
  // The key gives each step a new card, which restarts its arrival. The pointer is placed from the
  // bottom: for a height of 800 and a hole at 740 with radius 40, 800 - 740 + 40 = 100, the hole's
  // upper edge.
  return (
    <Pressable ref={box} testID="tour" role="button" onPress={goOn} style={styles.steps}>
      <Dimming hole={hole} />
      <TourCard key={step} step={step} isMascotLeft={hole ? hole.x > body.width / 2 : false} />
      {hole ? <Pointer x={hole.x} bottom={body.height - hole.y + hole.r} /> : null}
    </Pressable>
  );
}

/** Darkens everything but the tab that the mascot speaks of. */
function Dimming({ hole }: { hole: ReturnType<typeof getTourHole> | undefined }) {
  // The mask is found by its id, which must therefore be unique in the document. White parts of it
  // keep the shade and the black circle lets the tab show through.
  const id = useId();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.shade]}>
      <Svg width="100%" height="100%">
        <Defs>
          <Mask id={id}>
            <Rect width="100%" height="100%" fill="white" />
            {hole ? <Circle cx={hole.x} cy={hole.y} r={hole.r} fill="black" /> : null}
          </Mask>
        </Defs>
        <Rect width="100%" height="100%" fill="black" fillOpacity={0.7} mask={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/**
 * The shade lets presses through to the `Pressable`. The outline is set to no width, as the whole
 * screen holds the focus.
 */
const styles = StyleSheet.create({
  steps: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  shade: { pointerEvents: 'none' },
});
