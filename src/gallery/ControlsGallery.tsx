import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import {
  BannerButton,
  LinkButton,
  OutlinedButton,
  PointColorButton,
  PointWebShopFloatingButton,
} from '@/design-system/components/buttons';
import { CheckCircle, Switch } from '@/design-system/components/controls';
import { Disclaimer, DotItems, SnappableFlatList } from '@/design-system/components/lists';
import { ChevronRightIcon, InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { AsFan } from './AsFan';
import type { Example } from './example';

function Presses({ children }: { children: (onPress: () => void) => ReactNode }) {
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.column}>
      {children(() => setPresses((count) => count + 1))}
      <Text style={styles.note}>{`Presses: ${presses}`}</Text>
    </View>
  );
}

function Switches({ size }: { size: 'medium' | 'small' }) {
  const [isOn, setIsOn] = useState(true);
  return (
    <View style={styles.row}>
      <Switch size={size} isOn={isOn} onToggle={setIsOn} aria-label="Notifications" />
      <Switch size={size} isOn={!isOn} onToggle={() => setIsOn(!isOn)} aria-label="Opposite" />
      <Switch size={size} isOn={false} onToggle={() => {}} aria-label="Owner that never changes" />
    </View>
  );
}

function Checks() {
  const [isChecked, setIsChecked] = useState(true);
  const toggle = () => setIsChecked(!isChecked);
  return (
    <View style={styles.row}>
      <CheckCircle isChecked={isChecked} aria-label="Agree" onPress={toggle} />
      <CheckCircle isChecked={!isChecked} width={24} height={24} />
    </View>
  );
}

const icon = (color: string) =>
  function Icon() {
    return <InfoIcon width={20} color={color} />;
  };
const LONG = 'A text that goes on for longer than a phone is wide, and so takes up a second line';

export const examples: Example[] = [
  {
    title: 'Outlined',
    Example: () => (
      <Presses>
        {(onPress) => (
          <>
            <OutlinedButton
              text="Choose a member"
              size="M16"
              leftIcon={icon(tavioColors.Mono400)}
              rightIcon={() => <ChevronRightIcon width={20} color={tavioColors.Mono400} />}
              onPress={onPress}
            />
            <OutlinedButton text={LONG} rightIcon={icon(tavioColors.Mono400)} />
          </>
        )}
      </Presses>
    ),
  },
  {
    title: 'Link',
    Example: () => (
      <Presses>
        {(onPress) => (
          <>
            {(['M14', 'R12'] as const).map((size) => (
              <View key={size} style={styles.row}>
                <LinkButton text="Primary" size={size} onPress={onPress} />
                <LinkButton text="Secondary" color="Secondary" size={size} />
                <LinkButton text="Assistive" color="Assistive" size={size} />
                <LinkButton text="Blue" color="Blue" size={size} />
              </View>
            ))}
            <View style={styles.row}>
              <LinkButton text="Disabled" disabled onPress={onPress} />
              <LinkButton text="With an icon" leftIcon={icon(tavioColors.Violet300)} />
            </View>
          </>
        )}
      </Presses>
    ),
  },
  {
    title: 'Banner',
    Example: () => (
      <View style={styles.column}>
        <BannerButton
          title="First purchase"
          description="Three more cards in every pack"
          ImageComponent={
            <Image source={assets.IMAGE_APPICON} style={styles.picture} accessibilityLabel="" />
          }
          BadgeComponent={<Text style={styles.badge}>NEW</Text>}
        />
        <BannerButton title="Point history" description="Since your first day" textReverse />
        <BannerButton title={LONG} description={LONG} />
      </View>
    ),
  },
  {
    title: 'Point colour',
    Example: () => (
      <PointColorButton>
        <Text style={tavioTypography.BodyM14}>Go to Recharge Points</Text>
      </PointColorButton>
    ),
  },
  {
    title: 'Web shop',
    Example: () => (
      <AsFan>
        <View style={styles.floor}>
          <PointWebShopFloatingButton path="gallery" containerStyle={styles.floating} />
        </View>
      </AsFan>
    ),
  },
  { title: 'Switch, medium', Example: () => <Switches size="medium" /> },
  { title: 'Switch, small', Example: () => <Switches size="small" /> },
  { title: 'Round check marks', Example: Checks },
  { title: 'Dotted list', Example: () => <DotItems items={['A short item', LONG]} /> },
  {
    title: 'Disclaimer',
    Example: () => (
      <Disclaimer
        content={[{ text: LONG }, { text: 'Read the operation policy', onPress: () => {} }]}
      />
    ),
  },
  {
    title: 'Disclaimer without title',
    Example: () => <Disclaimer isTitleVisible={false} content={[{ text: LONG }]} />,
  },
  {
    title: 'List that rests at steps',
    Example: () => (
      <SnappableFlatList
        horizontal
        snapPageWidth={140}
        data={Array.from({ length: 12 }, (_, index) => index + 1)}
        keyExtractor={String}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.steps}
        renderItem={({ item }) => (
          <View style={styles.step}>
            <Text style={tavioTypography.DisplayB20}>{item}</Text>
          </View>
        )}
      />
    ),
  },
];

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  note: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  picture: { width: 40, height: 40, borderRadius: 8 },
  badge: { ...tavioTypography.CaptionM10, color: tavioColors.PointLime },
  floor: { height: 80, borderRadius: 12, backgroundColor: tavioColors.Mono800 },
  floating: { bottom: 16 },
  steps: { paddingHorizontal: 20 },
  step: {
    width: 128,
    height: 96,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: tavioColors.Mono700,
  },
});
