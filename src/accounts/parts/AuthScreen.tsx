import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { accountsImages } from '@/assets/images/accounts';
import { navigation } from '@/core/navigation/navigation';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { TopBar } from '@/widgets/TopBar';

type Props = { title: string; children: ReactNode; testID: string };

/** The frame of sign-in, sign-up and password recovery. */
export function AuthScreen({ title, children, testID }: Props) {
  const { darkMode } = useAppProvider();
  const { top, bottom } = useInsets();
  return (
    <View testID={testID} style={styles.screen}>
      <TopBar hideTextAndBG onBackPress={navigation.pop} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + 32, paddingBottom: bottom + 12 },
        ]}
      >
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
        <View style={styles.form}>{children}</View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 24 },
  // All of the sign-in has room on a phone of 360 × 640.
  picture: { alignSelf: 'center', width: 240, height: 150 },
  title: { marginTop: 10, textAlign: 'center' },
  form: { marginTop: 16, gap: 16 },
});
