/*
 * Lets a fan pick several channels from a list and join them with one button. The view model owns
 * the choice, the number of free slots and the request; the screen adds the two heights it
 * measures for its layout. A press on an item goes to the model, and the new selection comes back
 * into the title, the list and the buttons.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { CTAWithResetButtonRow } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LinearLoading } from '@/design-system/components/loading';
import { SelectableListView } from '@/design-system/components/memberPicker';
import { RichText } from '@/design-system/components/richText';
import { TavioLoading } from '@/design-system/overlays/loading';
import { APP_BAR_THEME, SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useLiveSlotConnectViewModel } from './useLiveSlotConnectViewModel';

/** Where a fan chooses whose channels fill the free slots of their membership. */
function LiveSlotConnectScreen({ navigation }: MainScreenProps<'LiveSlotConnectScreen'>) {
  const { t } = useTranslation();
  const { selected, available, ...model } = useLiveSlotConnectViewModel();
  // Both heights start at zero, so the longer padding waits until the content is measured as
  // taller than its area.
  const [areaHeight, setAreaHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);

  // Stands after the hooks, which must run in the same number at each render.
  if (model.isLoading) return <LinearLoading />;
  // The join button also checks the upper limit, because the free slots can become fewer after the
  // choice: with 3 selected and 2 available it is disabled, while reset still works.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        onLeftClick={navigation.goBack}
        title={
          <RichText
            role="heading"
            i18nKey="LIVE_CHANNEL_ARTIST_SELECT_SCREEN_TITLE"
            values={{ selected: selected.length, available }}
            style={APP_BAR_THEME.title}
          />
        }
      />
      <ScrollView
        onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        contentContainerStyle={[styles.content, contentHeight > areaHeight && styles.longContent]}
      >
        <SelectableListView
          mode="multi"
          items={model.candidates}
          selected={selected}
          onItemPressed={model.choose}
        />
      </ScrollView>
      <CTAWithResetButtonRow
        ctaButtonLabel={t('LIVE_CHANNEL_JOIN_CTA')}
        isResetButtonDisabled={selected.length === 0}
        isCtaButtonDisabled={selected.length === 0 || selected.length > available}
        onResetButtonClick={model.clear}
        onCTAButtonClick={model.connect}
      />
      {model.isConnecting && <TavioLoading />}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(LiveSlotConnectScreen);

/**
 * The longer padding replaces the lower 12 with 40. In an area of 600, content of 620 grows to
 * 648, so it stays too long and the padding does not flip back.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 12, paddingHorizontal: 20 },
  longContent: { paddingBottom: 40 },
});
