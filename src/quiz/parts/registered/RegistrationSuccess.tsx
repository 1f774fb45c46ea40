/*
 * Lays out the page that follows a registration: a burst of a green disc, and over it the content
 * that fades in. The two animation values and `isContentShown` come from the caller, so timing is
 * decided outside and this code only applies it. `RegistrationSuccess` stacks the two layers;
 * `Content` then scrolls the heading, the ticket, the button, the caller's children and the
 * suggested quizzes. Presses go back to the caller through the handlers in the props.
 */
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Page } from '@/widgets/page/Page';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SpokenText } from '@/widgets/SpokenText';
import type { SharePlatform } from '@/widgets/shareService';
import { PrizedQuizzes, type QuizzesPress } from '../PrizedQuizzes';
import { RegisteredCard, type Registered } from './RegisteredCard';
import { registrationSuccessStyles } from './registrationSuccessStyles';

type Props = {
  /**
   * Without a quiz the ticket is left out, and the rest of the page stands as it is.
   */
  quiz?: Registered;
  suggestedPrizedQuizzes: readonly Mcq[];
  /**
   * Scale of the green disc, where 1 is its laid-out size.
   */
  tickBGAnimationValue: Animated.Value;
  /**
   * Opacity of the whole content, from 0 to 1.
   */
  showContentAnimationValue: Animated.Value;
  /** Nothing takes a press before it can be seen. */
  isContentShown: boolean;
  onBackPress: () => void;
  onSharePress: (platform: SharePlatform) => void;
  onViewAllRegisteredQuizzesPress: () => void;
  onQuizzesItemOrButtonPress: (press: QuizzesPress) => void;
  /** Under the button. */
  children?: ReactNode;
};

/** The good news after a registration, and what there is to do next. */
export function RegistrationSuccess(props: Props) {
  // A view with an opacity of 0 still takes touches, so `pointerEvents` has to shut them out until
  // `isContentShown` is true.
  const { isContentShown, showContentAnimationValue: opacity } = props;
  const styles = registrationSuccessStyles(useColors());
  return (
    <Page testID="registered">
      <Burst scale={props.tickBGAnimationValue} />
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.content,
          { opacity, pointerEvents: isContentShown ? 'auto' : 'none' },
        ]}
      >
        <Content {...props} />
      </Animated.View>
    </Page>
  );
}

/**
 * The tick and the white disc are children of the green one, so a single transform scales all
 * three together.
 */
function Burst({ scale }: { scale: Animated.Value }) {
  const colors = useColors();
  const styles = registrationSuccessStyles(colors);
  const { width } = useWindowDimensions();
  // A radius of half the side makes the square a circle. In a window 400 wide the green disc
  // measures 240, the white one 120 and the tick 80; at a scale of 4 the green one reaches 960.
  const disc = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.centred]}>
      <Animated.View
        style={[styles.centred, styles.green, disc(width * 0.6), { transform: [{ scale }] }]}
      >
        <View style={[styles.centred, styles.white, disc(width * 0.3)]}>
          <Icon name="check" size={width * 0.2} color={colors.shadesGreen} />
        </View>
      </Animated.View>
    </View>
  );
}

function Content(props: Props) {
  const { quiz, suggestedPrizedQuizzes, onBackPress, onSharePress } = props;
  const colors = useColors();
  const styles = registrationSuccessStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The padding goes on the scrolled content and not on the scroll view, so the content can pass
  // through the page's margins while it moves.
  const { top, bottom } = usePageRoom();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}
    >
      <Arc />
      <View style={styles.topBar}>
        <ImageButton
          testID="registered.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" color={colors.nonAdaptableDarkText} />}
          iconSizePercent={60}
          onPress={onBackPress}
        />
        <SpokenText role="heading" style={[textStyles(colors).headlineBold, styles.title]}>
          {translationFn(textKeys.registeredSuccessfully)}
        </SpokenText>
      </View>
      <View style={styles.column}>
        {quiz ? <RegisteredCard quiz={quiz} onSharePress={onSharePress} /> : null}
        <PrimaryButton
          testID="registered.viewAll"
          title={translationFn(textKeys.viewAllRegisteredQuizzes)}
          onPress={props.onViewAllRegisteredQuizzesPress}
          style={styles.pill}
        />
        {props.children}
      </View>
      <PrizedQuizzes
        quizzes={suggestedPrizedQuizzes}
        sectionTitle={translationFn(textKeys.quizzesYouMightBeInterested)}
        flow="suggestedPrizedQuizzes"
        hideDivider
        onQuizzesItemOrButtonPress={props.onQuizzesItemOrButtonPress}
      />
    </ScrollView>
  );
}

/** The lower edge of a circle that is four windows wide. */
function Arc() {
  // Drawn first and positioned absolutely, so the heading lies over it and it scrolls along with
  // the content.
  const styles = registrationSuccessStyles(useColors());
  const { width } = useWindowDimensions();
  const side = width * 4;
  // The left offset is 1.5 windows, which puts the centre in the middle of the window. At a width
  // of 400 the side is 1600 and `left` is -600, so the centre is at -600 + 800 = 200.
  const place = { left: -side * 0.375, width: side, height: side, borderRadius: side / 2 };
  // `top` is chosen so that the lowest point lies at 190 whatever the width. At 400 wide the edge
  // rises by about 25 points towards the sides of the window.
  return <View aria-hidden style={[styles.green, styles.arc, place, { top: 190 - side }]} />;
}
