import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useGetArtistList } from '@/data';
import { AppBar, AppBarVariant, type AppBarProps } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { ProfileIcon, SaveIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { SmallPhone } from './SmallPhone';

const profile = (
  <Pressable role="button" aria-label="Profile" style={{ padding: 8 }}>
    <ProfileIcon width={28} color={tavioColors.Mono300} />
  </Pressable>
);
const POINTS = { variant: AppBarVariant.BACK_POINT_BUTTON, pointAmount: 128_400 };

const bars: Record<string, AppBarProps> = {
  'Artist, shop, VUNO': { variant: AppBarVariant.ARTIST_SHOP_VUNO },
  'Artist, icon': { variant: AppBarVariant.ARTIST_ICON, Icon: SaveIcon, iconLabel: 'Save' },
  'Artist, profile': { variant: AppBarVariant.ARTIST_PROFILE, profileComponent: profile },
  Back: { variant: AppBarVariant.BACK },
  'Back, title': { variant: AppBarVariant.BACK_TITLE, title: 'Notice' },
  'Back, title, icon': {
    variant: AppBarVariant.BACK_TITLE,
    title: 'A title that is longer than its place',
    Icon: SaveIcon,
    iconLabel: 'Save',
  },
  'Back, shop, VUNO': { variant: AppBarVariant.BACK_SHOP_VUNO },
  'Back, title, VUNO': { variant: AppBarVariant.BACK_TITLE_VUNO, title: 'Solvane' },
  Close: { variant: AppBarVariant.CLOSE },
  'Close, left': { variant: AppBarVariant.CLOSE_LEFT },
  'Back, text button': {
    variant: AppBarVariant.BACK_TEXT_BUTTON,
    TextButton: <TextButton text="Done" />,
  },
  'Back, points': { ...POINTS, isPointUIVisible: true },
  'Back, points not known yet': POINTS,
};

function Bars() {
  const [pressed, setPressed] = useState('nothing');
  return (
    <View>
      <Text role="status" style={styles.caption}>{`Pressed: ${pressed}`}</Text>
      {Object.entries(bars).map(([name, bar]) => (
        <View key={name} role="group" aria-label={name} style={styles.bar}>
          <AppBar
            {...bar}
            onLeftClick={() => setPressed(`${name}, left`)}
            onRightClick={() => setPressed(`${name}, right`)}
          />
        </View>
      ))}
    </View>
  );
}

function Shop() {
  const navigation = useNavigation();
  return (
    <View>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title="The shop"
        onLeftClick={() => navigation.goBack()}
      />
    </View>
  );
}

function AllBars() {
  const { artistList, artistStringList } = useGetArtistList();
  const { selectedArtistName, setSelectedArtistName } = useArtistStore();
  useEffect(() => {
    if (artistList?.[0]) setSelectedArtistName(artistList[0].id);
  }, [artistList, setSelectedArtistName]);

  return (
    <View>
      <View style={styles.artists}>
        {artistStringList.map((artist) => (
          <TextButton
            key={artist}
            text={artist}
            color={artist === selectedArtistName ? 'Primary' : 'Assistive'}
            onPress={() => setSelectedArtistName(artist)}
          />
        ))}
      </View>
      <SmallPhone height={1000} screens={{ Bars, Shop }} />
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'Bars',
    Example: () => (
      <AsFan>
        <AllBars />
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({
  artists: { flexDirection: 'row' },
  caption: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500, margin: 16 },
  bar: { marginBottom: 16, overflow: 'hidden', backgroundColor: '#ffffff08' },
});
