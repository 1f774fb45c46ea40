/*
 * Draws the wheel as a round picture with the options laid over it, a pointer on top and a stand
 * below. Picture and options sit in one animated view, so they turn together while pointer and
 * stand keep still. Sizes follow from the width of the page, and the place of each option from the
 * wheel's rules.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { profileImages } from '@/assets/images/profile';
import { useColors } from '@/core/theme/useColors';
import { environment } from '@/platform/environment';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { usePageWidth } from '@/widgets/usePageWidth';
import { calculateWheelItemPosition } from '../../rules/wheel';
import type { LuckyWheelOption } from '../../services/luckyWheelService';

type Props = {
  /** Absent once the player has spun the wheel: then it is drawn pale. */
  options?: readonly LuckyWheelOption[];
  /** In degrees. */
  turn: Animated.Value;
};

/**
 * Picks the face when the options are not known.
 */
const USUAL_COUNT = 8;

/**
 * The turn moves through the animated value, not through props. With `memo`, a render of the page
 * during the spin, as when the quizzes arrive, leaves the wheel alone.
 */
export const Wheel = memo(function Wheel({ options, turn }: Props) {
  // On a page 400 wide the wheel is 300: an icon is then 33, a title 51 wide beside an icon or 60
  // without one, and its letters 11.25.
  const size = usePageWidth() * 0.75;
  // The range is no limit, as `interpolate` goes on past its ends: a turn of 1800 gives 1800deg,
  // five full rounds.
  const rotate = turn.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  // The face has its segments painted on, so the content server needs a picture for each count in
  // use: six options ask for lucky_wheel_6.webp.
  const face = `app/spinwheelelement/lucky_wheel_${options?.length ?? USUAL_COUNT}.webp`;
  return (
    <View style={[styles.wheel, !options && styles.spun]}>
      <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
        <Picture
          source={{ uri: `${environment.CONTENT_URL}/${face}` }}
          style={{ width: size, height: size, borderRadius: size / 2 }}
        />
        {options?.map((option, index) => (
          <Option
            key={option._id}
            option={option}
            index={index}
            count={options.length}
            wheelSize={size}
          />
        ))}
      </Animated.View>
      <Picture source={profileImages.imgWheelPointer} resizeMode="contain" style={styles.pointer} />
      <Picture
        source={profileImages.imgWheelStand}
        resizeMode="contain"
        style={{ width: size * 0.53, height: size * 0.2 }}
      />
    </View>
  );
});

type OptionProps = {
  option: LuckyWheelOption;
  index: number;
  count: number;
  wheelSize: number;
};

function Option({ option, index, count, wheelSize }: OptionProps) {
  // The box is half as wide and high as the wheel, so 25% from the left and the top centres it,
  // and x and y move it from there. With x 0 and y -30 its top is at -5% and its middle at 20% of
  // the height.
  const { x, y, rotation } = calculateWheelItemPosition(index, count, 0.3);
  const color = useColors().nonAdaptableDarkText;
  const icon = getOptionIcon(option);
  const iconSize = wheelSize * 0.11;
  // As wide as the segment is there: a longer line would run into the next one.
  const width = wheelSize * (icon ? 0.17 : 0.2);
  return (
    <View
      style={[
        styles.option,
        { left: `${25 + x}%`, top: `${25 + y}%`, transform: [{ rotate: `${rotation}deg` }] },
      ]}
    >
      {icon ? (
        <Picture source={icon} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
      ) : null}
      <AppText style={[styles.title, { color, width, fontSize: wheelSize * 0.0375 }]}>
        {option.title}
      </AppText>
    </View>
  );
}

/**
 * An option of type 'none' gets no icon, which leaves its title the wider line.
 */
function getOptionIcon({ type, discountOnFlowType }: LuckyWheelOption) {
  if (type === 'zelk') return generalImages.icZelk;
  if (type !== 'discount') return undefined;
  return discountOnFlowType === 'pass_plan' ? generalImages.icPass : generalImages.icOffer;
}

const styles = StyleSheet.create({
  wheel: { alignItems: 'center' },
  spun: { opacity: 0.5 },
  pointer: { position: 'absolute', top: -22, width: 40, height: 50 },
  option: {
    position: 'absolute',
    width: '50%',
    height: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  title: { fontFamily: 'Urbanist-SemiBold', textAlign: 'center' },
});
