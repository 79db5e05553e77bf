import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useArtistStore } from '@/stores/ArtistStore';
import type { IconComponent, IconProps } from '../../icons';
import { tavioColors } from '../../tokens';
import { AppBarBase, type AppBarBaseProps } from './AppBarBase';
import { AppBarVariant } from './AppBarVariant';
import { ArtistSelectButton } from './ArtistSelectButton';
import { BarButton, CloseButton, GoBackButton } from './BarButton';
import { PointButton } from './PointButton';
import { ShopButton } from './ShopButton';
import { useNewShopItem } from './useNewShopItem';
import { VunoInfo } from './VunoInfo';

export interface AppBarProps {
  variant: AppBarVariant;
  onLeftClick?: () => void;
  /** What the phone's back key does where it is no press on the way back. */
  onBackKey?: () => void;
  onRightClick?: () => void;
  /** A text, or an element that is shown as it is. */
  title?: ReactNode;
  Icon?: IconComponent;
  iconProps?: IconProps;
  /** What the icon on the right does. */
  iconLabel?: string;
  profileComponent?: ReactElement;
  TextButton?: ReactElement;
  pointAmount?: number;
  isPointUIVisible?: boolean;
}

/** The bar at the top of a screen. All it does by itself is to open the shop. */
export function AppBar(props: AppBarProps) {
  const { variant, onLeftClick, onRightClick, title, Icon, iconProps, iconLabel } = props;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const selectedArtistName = useArtistStore((state) => state.selectedArtistName);
  const isNewShopItem = useNewShopItem(selectedArtistName, variant);

  const openShop = () => navigation.navigate('Shop');
  const openShopFromTab = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_TAB, { tab_name: 'shop' });
    openShop();
  };

  const artist = (
    <ArtistSelectButton selectedArtistName={selectedArtistName} onPress={onLeftClick} />
  );
  const back = <GoBackButton onPress={onLeftClick} onBackKey={props.onBackKey} />;
  const shop = <ShopButton isNewShopItem={isNewShopItem} onPress={openShop} />;
  const shopOfTab = <ShopButton isNewShopItem={isNewShopItem} onPress={openShopFromTab} />;
  const vuno = <VunoInfo selectedArtistName={selectedArtistName} />;
  const points = (
    <PointButton
      pointAmount={props.pointAmount}
      isPointUIVisible={props.isPointUIVisible}
      onPress={onRightClick}
    />
  );
  const icon = (color?: ColorValue) =>
    Icon && (
      <BarButton
        Icon={Icon}
        iconProps={{ color, ...iconProps }}
        aria-label={iconLabel}
        onPress={onRightClick}
      />
    );

  const bars: Record<AppBarVariant, AppBarBaseProps> = {
    [AppBarVariant.ARTIST_SHOP_VUNO]: { isTabScreen: true, left: artist, right: [shopOfTab, vuno] },
    [AppBarVariant.ARTIST_ICON]: {
      isTabScreen: true,
      left: artist,
      right: [shopOfTab, icon(tavioColors.Mono300)],
    },
    [AppBarVariant.ARTIST_PROFILE]: {
      isTabScreen: true,
      left: artist,
      right: [shopOfTab, props.profileComponent],
    },
    [AppBarVariant.BACK]: { left: back },
    [AppBarVariant.BACK_TITLE]: { left: back, title, right: [icon()] },
    [AppBarVariant.BACK_SHOP_VUNO]: { left: back, right: [shop, vuno] },
    [AppBarVariant.BACK_TITLE_VUNO]: { left: back, title, right: [vuno] },
    [AppBarVariant.CLOSE]: { left: <CloseButton onPress={onRightClick} /> },
    [AppBarVariant.CLOSE_LEFT]: { left: <CloseButton onPress={onLeftClick} /> },
    [AppBarVariant.BACK_TEXT_BUTTON]: { left: back, right: [props.TextButton] },
    [AppBarVariant.BACK_POINT_BUTTON]: { left: back, right: [points] },
  };

  return bars[variant] ? <AppBarBase {...bars[variant]} /> : null;
}
