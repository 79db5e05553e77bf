/*
 * Offers one sheet each for the members, the source and the type of a photo, and stores the
 * answers in tags. All three are drawn together, and sheet.openContent decides which one is
 * visible. Members lead on to the source and the source to the type, whose answer ends the chain.
 */
import { useTranslation } from 'react-i18next';
import { PostingContent } from '@/constants/enumerations';
import { MemberSelectBottomSheet } from '@/design-system/components/memberPicker';
import { BottomSheet } from '@/design-system/overlays/sheet';
import type { ArtistMembers } from '@/domain/artist';
import { MimoraSourceBottomSheetContent } from './MimoraSourceBottomSheetContent';
import { MimoraTypeBottomSheetContent } from './MimoraTypeBottomSheetContent';
import type { PostingSheet } from './useMimoraPostingBottomSheet';
import type { PhotoTags } from './usePhotoTags';

interface MimoraPostingBottomSheetProps {
  sheet: PostingSheet;
  tags: PhotoTags;
}

/** The sheets in which a photo is described. Each answer leads on to the next question. */
export function MimoraPostingBottomSheet({ sheet, tags }: MimoraPostingBottomSheetProps) {
  const { t } = useTranslation();
  // Binds a sheet to its content, so that close tells closeBottomSheet which one is meant.
  const sheetOf = (content: PostingContent) => ({
    isVisible: sheet.openContent === content,
    close: () => sheet.closeBottomSheet(content),
  });
  const source = sheetOf(PostingContent.SOURCE);
  const type = sheetOf(PostingContent.TYPE);

  return (
    <>
      <MemberSelectBottomSheet
        {...sheetOf(PostingContent.ARTIST)}
        mode="multi"
        items={tags.artistList}
        initialSelected={tags.members}
        onApply={(members) => {
          tags.selectMembers(members as ArtistMembers[]);
          sheet.advance(PostingContent.SOURCE);
        }}
      />
      <BottomSheet
        {...source}
        title={t('MIMORA_DETAIL_SELECTOR_TAG_IMAGE_SOURCE_TITLE')}
        isScrollView={false}
      >
        <MimoraSourceBottomSheetContent
          sources={tags.sources}
          onSelect={(selected) => {
            source.close();
            // The next sheet depends on this: its types are the children of the chosen source, and
            // its list is empty while there is none.
            tags.selectSource(selected);
            sheet.advance(PostingContent.TYPE);
          }}
        />
      </BottomSheet>
      <BottomSheet {...type} title={t('MIMORA_DETAIL_SELECTOR_TAG_IMAGE_TYPE_TITLE')}>
        <MimoraTypeBottomSheetContent
          types={tags.source?.children ?? []}
          onSelect={(selected) => {
            // This is the last question, so the sheet closes without advancing to another.
            type.close();
            tags.selectType(selected);
          }}
        />
      </BottomSheet>
    </>
  );
}
