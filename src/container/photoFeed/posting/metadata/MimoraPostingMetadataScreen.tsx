/*
 * Lets the fan say who is in the chosen photo, where it comes from and what type it is, and then
 * posts it. The answers live in usePhotoTags, while useMimoraPostingBottomSheet holds which sheet
 * is open and how many rows are visible; both objects go to MimoraPostingBottomSheet, where the
 * choices are made. The button at the bottom opens a confirmation, and only that dialog calls post
 * from usePostPhoto. The close icon goes through a dialog of its own before the page is left.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PostingContent } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { artistMembersQuery } from '@/data/artist/useGetArtistDetails';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { CloseIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MimoraDialogContainer } from '../confirm/MimoraDialogContainer';
import { typeLogOf } from '../missionLog';
import { MimoraInputButtonGroup } from './MimoraInputButtonGroup';
import { MimoraPostingBottomSheet } from './MimoraPostingBottomSheet';
import { typeKeyOf } from './mimoraTags';
import { mimoraTagsQuery } from './useGetMimoraTag';
import { useMimoraPostingBottomSheet } from './useMimoraPostingBottomSheet';
import { useMimoraPostingCloseDialog } from './useMimoraPostingCloseDialog';
import { usePhotoTags } from './usePhotoTags';
import { usePostPhoto } from './usePostPhoto';

type Props = MainScreenProps<'MimoraPostingMetadataScreen'>;

/** Describes the chosen photo, and posts it. */
function MimoraPostingMetadataScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const page = useRef<ScrollView>(null);
  // Both queries are named here, before usePhotoTags runs. Its first hook suspends until the tags
  // are there, which would hold back the read of the members that follows it.
  useReadTogether(artistQuery(artistMembersQuery, useCurrentArtistId()), mimoraTagsQuery);
  const typeLog = typeLogOf(route.params);
  const tags = usePhotoTags(typeLog);
  const { members, source, type } = tags;
  // Without sources no sheet opens by itself. The sheet hook uses this value as its initial state,
  // so it counts on the first render only.
  const initial = tags.sources.length > 0 ? PostingContent.ARTIST : undefined;
  const sheet = useMimoraPostingBottomSheet({ typeLog, initial });
  const { visibleInputStep } = sheet;
  const [isConfirming, setIsConfirming] = useState(false);
  const { isPosting, post } = usePostPhoto({ navigation, route }, typeLog);
  const { onPressClose } = useMimoraPostingCloseDialog({
    visibleInputStep,
    typeLog,
    // This leaves the whole posting flow, down to the first page of the stack, and not just this
    // page.
    leave: () => navigation.popToTop(),
  });

  // As an effect event it sees the current typeLog without making it a reason to log again.
  const logStep = useEffectEvent(() => {
    // Events get the step's number plus one, the same phase that the close dialog sends.
    const properties = { phase: visibleInputStep + 1, ...typeLog };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_TAGS, properties);
  });
  // Runs on opening and after each change of the step. The step only moves forward, so a sheet
  // that is opened again to correct an answer doesn't log a phase.
  useEffect(() => logStep(), [visibleInputStep]);

  // Nothing is uploaded yet: this shows the dialog and logs the answers. The button that calls it
  // is disabled until there is at least one member and a type.
  const confirm = () => {
    setIsConfirming(true);
    // The source has its own property, so typeKeyOf takes it out of the type's name:
    // self_made_stage from the source self_made is sent as stage.
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TAGS_CTA, {
      mimora_members: members.map(({ name }) => name),
      mimora_source: source?.tag.aliasKey,
      mimora_type: type && typeKeyOf(type, source),
      ...typeLog,
    });
  };

  // The dialog is drawn only while there is a type, because its post needs type.id. Closing it
  // keeps all answers.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('MIMORA_CREATE_POST_TITLE')}
        Icon={CloseIcon}
        iconLabel={t('CLOSE')}
        onRightClick={onPressClose}
      />
      <ScrollView
        ref={page}
        // On a small phone, a new row would lie below the screen.
        onContentSizeChange={() => page.current?.scrollToEnd()}
        style={styles.page}
      >
        <View style={styles.preview}>
          <Image
            source={route.params.imgData.uri}
            contentFit="contain"
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
        </View>
        <MimoraInputButtonGroup
          values={{
            [PostingContent.ARTIST]: tags.membersText,
            [PostingContent.SOURCE]: source?.tag.content,
            [PostingContent.TYPE]: type?.content,
          }}
          visibleInputStep={visibleInputStep}
          openBottomSheet={sheet.openBottomSheet}
          typeLog={typeLog}
        />
      </ScrollView>
      <View style={styles.footer}>
        <SolidButton
          text={t('MIMORA_CREATE_POST_CTA')}
          disabled={members.length === 0 || !type}
          onPress={confirm}
        />
      </View>
      <MimoraPostingBottomSheet sheet={sheet} tags={tags} />
      {isConfirming && type && (
        <MimoraDialogContainer
          typeLog={typeLog}
          close={() => setIsConfirming(false)}
          post={() => post({ artistMemberIds: tags.memberIds, tagId: type.id })}
        />
      )}
      {isPosting && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}
/**
 * The page suspends while its queries load, and a component can't show a fallback for its own
 * suspension, so the wrapper has to stand outside it.
 */
export default withSuspenseFallback(MimoraPostingMetadataScreen);

/**
 * The preview is 150 wide and, at 95 to 168, about 265 high. A photo of another shape is shown
 * whole, with the background filling the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  preview: {
    alignSelf: 'center',
    width: 150,
    aspectRatio: 95 / 168,
    margin: 40,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
