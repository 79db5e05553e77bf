import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { colors, fonts } from '@/design-system/tokens';
import { links } from '@/platform/links';

interface Props {
  bannerDescriptionText: string;
  href?: string;
}

/** A one-line banner that opens a link. */
export function SnackBar({ bannerDescriptionText, href }: Props) {
  return (
    <TouchableOpacity
      role={href ? 'link' : undefined}
      style={styles.row}
      onPress={() => {
        if (href) links.open(href).catch(() => undefined);
      }}
    >
      <Text numberOfLines={1} style={styles.text}>
        {bannerDescriptionText}
      </Text>
      {href ? (
        <Image source={assets.ICON_CHEVRON_RIGHT_MONO200} style={styles.arrow} alt="" />
      ) : (
        <View style={styles.noArrow} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: 40,
    paddingLeft: 20,
    paddingRight: 12,
    backgroundColor: '#374A74',
  },
  text: {
    flexShrink: 1,
    fontFamily: fonts.pretenRegular400,
    fontSize: 12,
    color: colors.tavioWhite,
  },
  arrow: { width: 24, height: 24 },
  noArrow: { width: 1, height: 1 },
});
