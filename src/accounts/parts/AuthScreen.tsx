/*
 * Lays out a scrolling page for the account forms: a picture that follows dark mode, a heading
 * and, below it, the fields and buttons that the caller passes as children. The bar hides its text
 * and background but keeps the way back, which pops the route. The handler from useFoot sits on
 * the view around the children, so it is the form's own layout that gets measured, without the
 * picture and the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { accountsImages } from '@/assets/images/accounts';
import { navigation } from '@/core/navigation/navigation';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';

type Props = { title: string; children: ReactNode; testID: string };

/** The frame of sign-in, sign-up and password recovery. */
export function AuthScreen({ title, children, testID }: Props) {
  const { darkMode } = useAppProvider();
  // On a small phone all of it can be pressed: messages lie on the picture.
  const onLayout = useFoot(Infinity);
  return (
    <Page
      testID={testID}
      startsBesideBar
      bar={{ hideTextAndBG: true, onBackPress: navigation.pop }}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <Picture
          source={darkMode ? accountsImages.imgHeaderDark : accountsImages.imgHeaderLight}
          resizeMode="contain"
          style={styles.picture}
        />
        <AppText
          role="heading"
          style={[textStyles(useColors()).largeHeadlineExtraBold, styles.title]}
        >
          {title}
        </AppText>
        <View onLayout={onLayout} style={styles.form}>
          {children}
        </View>
      </PageScroll>
    </Page>
  );
}

/**
 * The content grows no wider than 480. On a phone 360 wide the padding of 24 on either side leaves
 * 312, in which the picture of 240 still fits.
 */
const styles = StyleSheet.create({
  content: { maxWidth: 480, paddingHorizontal: 24 },
  // All of the sign-in has room on a phone of 360 × 640.
  picture: { alignSelf: 'center', width: 240, height: 150, marginTop: 12 },
  title: { marginTop: 10, textAlign: 'center' },
  form: { marginTop: 16, gap: 16 },
});
