/*
 * Fills a sheet about a sponsor from top to bottom: head, film, description and the button to its
 * website. The film gets a component of its own, so its sound setting and its focus check exist
 * just where there is a video address. Turning the sound off redraws the film and leaves the rest
 * of the sheet alone.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/core/config/routes';
import { useIsFocused } from '@/core/navigation/useRoute';
import type { Sponsor } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { VideoView, type VideoHandle } from '@/platform/VideoView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { SupporterHead } from './SupporterHead';
import { VisitSiteButton } from './VisitSiteButton';

/**
 * `flow` is not used for the layout; it is passed on to the button, which reports it with the
 * click.
 */
type Props = { sponsor: Sponsor; flow: RouteName };

/** What a sheet says of a sponsor: its film, a few words and the way to its website. */
export function QuizathonSponsorBottomSheet({ sponsor, flow }: Props) {
  const colors = useColors();
  const styles = sponsorStyles(colors);
  return (
    <View testID="sponsor" style={styles.content}>
      <SupporterHead supporter={sponsor} />
      {sponsor.video?.cfUrl ? <Film address={sponsor.video.cfUrl} /> : null}
      <AppText style={[textStyles(colors).bodyMedium, styles.text]}>{sponsor.description}</AppText>
      <VisitSiteButton sponsor={sponsor} flow={flow} />
    </View>
  );
}

/** The sponsor's film, which plays again and again. */
function Film({ address }: { address: string }) {
  const colors = useColors();
  const styles = sponsorStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Null while the video is not mounted, hence the `?.` where the end of the film starts it from 0
  // again.
  const video = useRef<VideoHandle>(null);
  // Kept here and not in the video, which is unmounted when the screen loses focus: a player who
  // has muted the film finds it still muted on coming back.
  const [isMuted, setIsMuted] = useState(false);
  // Decides about the video alone. The dark frame and the sound button stay, so the sheet keeps
  // its height.
  const isFocused = useIsFocused();
  return (
    <View style={styles.film}>
      {/* Below another screen it would sound on. */}
      {isFocused ? (
        <VideoView
          ref={video}
          testID="sponsor.film"
          address={address}
          volume={isMuted ? 0 : 1}
          onEnd={() => video.current?.playFrom(0)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <ImageButton
        testID="sponsor.sound"
        label={translationFn(isMuted ? textKeys.unmute : textKeys.mute)}
        imageSource={<Icon name={isMuted ? 'volumeOff' : 'volumeUp'} />}
        buttonSize={28}
        iconSizePercent={64}
        borderRadius={14}
        tintColor={colors.nonAdaptableLightText}
        backgroundColor={colors.nonAdaptableBackdrop}
        onPress={() => setIsMuted(!isMuted)}
        style={styles.sound}
      />
    </View>
  );
}

/**
 * The video fills the frame absolutely and adds no height, so `aspectRatio` is what gives the film
 * its size: 320 wide makes 180 high. `overflow` cuts the picture at the round corners.
 */
const sponsorStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 16, padding: 16, paddingTop: 24 },
    film: {
      overflow: 'hidden',
      aspectRatio: 16 / 9,
      borderRadius: 15,
      backgroundColor: colors.nonAdaptableDarkText,
    },
    sound: { position: 'absolute', right: 10, bottom: 10 },
    text: { lineHeight: 21 },
  }),
);
