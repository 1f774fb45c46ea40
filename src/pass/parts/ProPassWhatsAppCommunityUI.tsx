/*
 * Invites pass members to a WhatsApp group and opens the link when they join. If the parent passes
 * `close`, the card also gets a cross. Pressing that stores that the invitation was seen and opens
 * a notice on where to join later; closing the notice then calls the parent's `close`. Joining
 * stores nothing and leaves the card where it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { translationFn, useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { links } from '@/platform/links';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { FaintCircles } from '@/widgets/FaintCircles';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ShadowCard } from '@/widgets/ShadowCard';

/**
 * `close` decides whether the card can be dismissed: without it neither the cross nor the notice
 * is rendered.
 */
type Props = { groupLink: string; close?: () => void };

/**
 * Catches a failed opening itself, logs it and tells the member in a snackbar, so the button can
 * call it without handling the promise.
 */
async function openWACommunityUrl(groupLink: string) {
  try {
    await links.open(groupLink);
  } catch (error) {
    logger.logAPI('Error ::: found in openWACommunityUrl while opening link', error);
    // This is the imported `translationFn`, because a hook cannot be called outside a component.
    // Inside the components below, the one from `useCustomTranslation` shadows it.
    const text = translationFn(textKeys.somethingWentWrongPleaseTryAgain);
    snackbarRef.showSnackbar(text, 'error');
  }
}

/** Invites members to their community. Where it can be closed, it does not come back. */
export function ProPassWhatsAppCommunityUI({ groupLink, close }: Props) {
  const colors = useColors();
  const styles = communityStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Nothing sets this back to false, so the notice goes away when the parent stops rendering the
  // card in answer to `close`.
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  // The order matters: the cross opens the notice and does not call `close` yet. The notice is a
  // child of this card, so a parent that removed the card at once would take the notice with it.
  const leave = () => {
    setIsNoticeShown(true);
    // Stored on the press of the cross, not when the notice closes, so the choice is already on
    // its way to storage if the app is left in between. The notice does not wait for the write.
    void storageService.setDataInUserActionBasedInfo('hasUserSeenWhatsAppCommunityFeature', true);
  };
  // `FaintCircles` comes first so that the later children are drawn over it. Both ways out of the
  // notice, its button and the popup's own closing, lead to the same `close`.
  return (
    <ShadowCard shadowSize={3} shadowColor={colors.shadowsOverlayShadow}>
      <View testID="community" style={styles.card}>
        <FaintCircles />
        <Invitation />
        <PrimaryButton
          testID="community.join"
          title={translationFn(textKeys.joinWhatsappCommunity)}
          color={colors.nonAdaptableLightText}
          onPress={() => openWACommunityUrl(groupLink)}
        />
        {close ? (
          <>
            <ImageButton
              testID="community.close"
              label={translationFn(textKeys.close)}
              imageSource={<Icon name="close" color={colors.nonAdaptableLightText} />}
              buttonSize={32}
              iconSizePercent={65}
              onPress={leave}
              style={styles.close}
            />
            <Popup isVisible={isNoticeShown} onClose={close} testID="community.notice">
              <Notice onClose={close} />
            </Popup>
          </>
        ) : null}
      </View>
    </ShadowCard>
  );
}

/**
 * The row's end padding keeps the title clear of the cross: 16 of the card plus 24 here makes 40,
 * and the cross reaches 38 in from the edge (6 offset and 32 wide).
 */
function Invitation() {
  const styles = communityStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.row}>
      <Picture source={generalImages.icAppIconPro} style={styles.icon} />
      <View style={styles.words}>
        <View style={styles.titleRow}>
          <AppText role="heading" style={styles.title}>
            {translationFn(textKeys.proPassWhatsappCommunity)}
          </AppText>
          <BrandIcon name="whatsapp" size={22} />
        </View>
        <AppText style={styles.text}>
          {translationFn(textKeys.proPassWhatsappCommunityText)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The default for `onClose` lets the notice render without a handler; the button then does
 * nothing.
 */
function Notice({ onClose = () => undefined }: { onClose?: () => void }) {
  const colors = useColors();
  const styles = communityStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.notice}>
      <BrandIcon name="whatsapp" size={56} />
      <AppText role="heading" style={[text.headlineBold, styles.centred]}>
        {translationFn(textKeys.joinLaterFromTheProfileMenu)}
      </AppText>
      <AppText style={[text.subHeadlineRegular, text.labelsSecondary, styles.centred]}>
        {translationFn(textKeys.joinLaterFromTheProfileMenuText)}
      </AppText>
      <PrimaryButton
        testID="community.notice.close"
        title={translationFn(textKeys.okayGotIt)}
        onPress={onClose}
        style={styles.wide}
      />
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the decoration to the rounded corners. The cross is positioned
 * absolutely, so it takes no room in the column and the card keeps its layout with or without it.
 */
const communityStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      gap: 14,
      padding: 16,
      overflow: 'hidden',
      borderRadius: 20,
      backgroundColor: colors.nonAdaptableSteelBlue,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingEnd: 24 },
    icon: {
      width: 56,
      height: 56,
      borderRadius: 14,
      borderWidth: 2,
      borderColor: colors.nonAdaptableLightText,
    },
    words: { flex: 1, gap: 4 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    title: {
      flexShrink: 1,
      fontFamily: 'Urbanist-Bold',
      fontSize: 16,
      color: colors.nonAdaptableLightText,
    },
    text: {
      fontFamily: 'Urbanist-Medium',
      fontSize: 13,
      lineHeight: 18,
      color: colors.nonAdaptableLightText,
    },
    close: { position: 'absolute', top: 6, right: 6 },
    notice: { alignItems: 'center', gap: 12 },
    centred: { lineHeight: 22, textAlign: 'center' },
    wide: { alignSelf: 'stretch', marginTop: 8 },
  }),
);
