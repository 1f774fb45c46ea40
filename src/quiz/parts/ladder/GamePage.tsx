import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { OnDark } from '@/core/theme/useColors';
import { Page } from '@/widgets/page/Page';
import { PracticeGamesHeader } from './PracticeGamesHeader';

type Props = {
  header: ComponentProps<typeof PracticeGamesHeader>;
  /** As that of a `Page`. */
  foot?: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The page of a game's levels, or of a level's questions: dark in both themes. */
export const GamePage = ({ header, foot, children, style }: Props) => (
  <OnDark>
    <Page
      head={<PracticeGamesHeader headerColor="#1E1E1E" {...header} />}
      foot={foot}
      style={[{ backgroundColor: '#131F24' }, style]}
    >
      {children}
    </Page>
  </OnDark>
);
