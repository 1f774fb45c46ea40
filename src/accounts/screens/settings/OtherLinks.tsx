/*
 * Builds two cards of pressable links for the settings, one for general links and one that leads
 * to deleting the account. Each card is a list of entries with their own press handlers, and
 * LinkCard draws both lists alike. The handlers just call functions from the props, so sheets, web
 * pages and navigation stay with the parent.
 */
import { StyleSheet } from 'react-native';
import type { IconName } from '@/assets/icons';
import { routes } from '@/core/config/routes';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { SettingsCard, SettingsRow } from './SettingsCard';
import type { SettingsProps } from './SettingsUI';

/**
 * A tuple, so the order of its parts matters. The id is the React key and the test id and has to
 * be unique within a card; the title is already translated.
 */
type Entry = [id: string, icon: IconName, title: string, onPress: () => void];

export function OtherLinks(props: SettingsProps) {
  const { user, openBottomSheet, openLink, openScreen, logout } = props;
  const { translationFn: text } = useCustomTranslation();
  const { referralLifelinePacks, whatsNewListController, login } = routes;
  // The order of this list is the order on screen. Signed out it ends up with six entries: theme,
  // language, three web links and login. Signed in it has eight, with two more after language and
  // logout in place of login.
  const entries: Entry[] = [
    ['theme', 'palette', text(textKeys.theme), () => openBottomSheet('theme')],
    ['language', 'translate', text(textKeys.language), () => openBottomSheet('language')],
  ];
  // These two entries are left out without a user.
  if (user) {
    const whatsNew = sentenceCase(text(textKeys.whatsNew));
    entries.push(
      [
        'refer',
        'cardGiftcard',
        text(textKeys.referAndEarn),
        () => openScreen(referralLifelinePacks),
      ],
      ['whatsNew', 'newReleases', whatsNew, () => openScreen(whatsNewListController)],
    );
  }
  // The last entry depends on the user too: logout calls the prop directly, whereas login opens a
  // screen.
  entries.push(
    ['helpCenter', 'support', text(textKeys.helpCenter), () => openLink('helpCenter')],
    ['termsOfUse', 'description', text(textKeys.termsOfUse), () => openLink('termsOfUse')],
    ['privacyPolicy', 'privacyTip', text(textKeys.privacyPolicy), () => openLink('privacyPolicy')],
    user
      ? ['logout', 'logout', text(textKeys.logout), logout]
      : ['login', 'login', text(textKeys.login), () => openScreen(login)],
  );
  return <LinkCard id="links" title={text(textKeys.otherLinks)} entries={entries} />;
}

/**
 * Pressing the entry deletes nothing yet; it opens the deleteAccount screen.
 */
export function DangerousArea({ openScreen }: Pick<SettingsProps, 'openScreen'>) {
  const { translationFn: text } = useCustomTranslation();
  const open = () => openScreen(routes.deleteAccount);
  return (
    <LinkCard
      id="danger"
      title={text(textKeys.dangerousArea)}
      entries={[['deleteAccount', 'delete', text(textKeys.deleteAccount), open]]}
    />
  );
}

/**
 * Wraps each row in a Tappable, so the whole line can be pressed and not just its label. The last
 * entry is told so and gets no line below it; in a card with a single entry that is entry 0.
 */
function LinkCard({ id, title, entries }: { id: string; title: string; entries: Entry[] }) {
  const colors = useColors();
  return (
    <SettingsCard testID={`settings.${id}`} title={title}>
      {entries.map(([name, icon, label, onPress], at) => (
        <Tappable key={name} testID={`settings.${name}`} onPress={onPress}>
          <SettingsRow icon={icon} isLast={at === entries.length - 1}>
            <AppText style={[textStyles(colors).subHeadlineSemiBold, styles.label]}>
              {label}
            </AppText>
            <Icon name="chevronRight" color={colors.iconsSecondary} />
          </SettingsRow>
        </Tappable>
      ))}
    </SettingsCard>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
