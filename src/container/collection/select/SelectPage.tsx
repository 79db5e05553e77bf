import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant, type AppBarProps } from '@/design-system/components/appBar';
import { SCREEN_STYLE } from '@/design-system/theme';

export type SelectPageBar = Pick<AppBarProps, 'Icon' | 'iconProps' | 'iconLabel' | 'onRightClick'>;

interface SelectPageProps extends SelectPageBar {
  title?: ReactNode;
  /** Logs that the app bar's button was pressed. The phone's back key leaves without it. */
  onBack?: () => void;
  children: ReactNode;
}

/** The frame of all pages on which the fan chooses a card. */
export function SelectPage({ onBack, children, ...bar }: SelectPageProps) {
  const navigation = useNavigation();
  const leave = () => {
    navigation.goBack();
    onBack?.();
  };
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        onLeftClick={leave}
        onBackKey={navigation.goBack}
        {...bar}
      />
      {children}
    </SafeAreaView>
  );
}
