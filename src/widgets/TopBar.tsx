import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from './AppText';
import { BarGround } from './BarGround';
import { Icon } from './Icon';
import { ImageButton } from './ImageButton';

export type TopBarProps = {
  title?: string;
  onBackPress?: () => void;
  hasShareButton?: boolean;
  onSharePress?: () => void;
  /** Leaves only the buttons, over the screen's own picture. */
  hideTextAndBG?: boolean;
  /** At the right end, in place of the share button. */
  customComponent?: ReactNode;
  /** One row below the title. */
  customBottomComponent?: ReactNode;
};

/** Without the phone's own bar. */
export const BAR_HEIGHT = 56;
/** What a row below the title adds: as high as what can be pressed in it, and the gap. */
export const BELOW_TITLE = 54;

/** A title of more letters than this is smaller, and may take two lines. */
const LONG_TITLE = 30;

/** Lies over the top of a `Page`, which leaves room for it. */
export const TopBar = memo(function TopBar(props: TopBarProps) {
  const { title = '', onBackPress, onSharePress, hasShareButton, hideTextAndBG } = props;
  const { customComponent, customBottomComponent } = props;
  const colors = useColors();
  const { subHeadlineBold, bodyBold } = textStyles(colors);
  const { top } = useInsets();
  const { translationFn } = useCustomTranslation();
  const button = {
    buttonSize: 36,
    backgroundColor: colors.groupedBackgroundTertiary,
    borderColor: colors.separatorNonOpaque,
    tintColor: colors.iconsPrimary,
  };
  return (
    <View style={[styles.bar, { paddingTop: 10 + top }, hideTextAndBG && styles.clearBar]}>
      {hideTextAndBG ? null : <BarGround />}
      <View style={styles.row}>
        <ImageButton
          {...button}
          testID="topBar.back"
          label={translationFn(textKeys.goBack)}
          imageSource={<Icon name="arrowBack" />}
          onPress={onBackPress}
        />
        <AppText
          numberOfLines={2}
          role="heading"
          style={[
            title.length > LONG_TITLE ? [bodyBold, styles.twoLines] : subHeadlineBold,
            styles.title,
            hideTextAndBG && styles.clear,
          ]}
        >
          {title}
        </AppText>
        {hasShareButton && !customComponent ? (
          <ImageButton
            {...button}
            testID="topBar.share"
            label={translationFn(textKeys.share)}
            imageSource={<Icon name="share" />}
            iconSizePercent={60}
            onPress={onSharePress}
          />
        ) : null}
        {customComponent}
      </View>
      {customBottomComponent ? <View style={styles.below}>{customBottomComponent}</View> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    gap: 10,
    paddingStart: 24,
    paddingEnd: 16,
    paddingBottom: 10,
  },
  clearBar: { pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  title: { flex: 1 },
  twoLines: { lineHeight: 17 },
  below: { height: BELOW_TITLE - 10, justifyContent: 'center' },
  clear: { opacity: 0, pointerEvents: 'none' },
});
