/*
 * Draws a button for each question about the photo, up to the step that has been reached. The rows
 * are a fixed table in the order in which they appear, and each button shows its entry of values
 * and reports a press through openBottomSheet. There is no state here, so the parent decides how
 * many rows are shown.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PostingContent } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { TypeLog } from '../missionLog';
import { MimoraPostingInputButton } from './MimoraPostingInputButton';

/**
 * Holds translation keys rather than texts, so that t looks them up at render in the current
 * language. The filter below relies on the PostingContent values growing in this same order.
 */
const rows = [
  {
    content: PostingContent.ARTIST,
    label: 'MIMORA_POSTING_SELECT_ARTIST_TITLE',
    event: ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TAGS_MEMBER,
  },
  {
    content: PostingContent.SOURCE,
    label: 'MIMORA_DETAIL_SELECTOR_TAG_IMAGE_SOURCE_TITLE',
    event: ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TAGS_SOURCE,
  },
  {
    content: PostingContent.TYPE,
    label: 'MIMORA_DETAIL_SELECTOR_TAG_IMAGE_TYPE_TITLE',
    event: ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TAGS_TYPE,
  },
];

interface MimoraInputButtonGroupProps {
  /** What has been chosen in each row. */
  values: Record<PostingContent, string | undefined>;
  /** The last row that is shown. */
  visibleInputStep: PostingContent;
  openBottomSheet: (content: PostingContent) => void;
  typeLog: TypeLog;
}

/** What there is to say about a photo: who is in it, where it comes from, and what it is. */
export function MimoraInputButtonGroup({
  values,
  visibleInputStep,
  openBottomSheet,
  typeLog,
}: MimoraInputButtonGroupProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.group}>
      {rows
        .filter(({ content }) => content <= visibleInputStep)
        .map(({ content, label, event }) => (
          <MimoraPostingInputButton
            key={content}
            label={t(label)}
            value={values[content]}
            onPress={() => {
              // The event tells which row was pressed, while phase tells how far the fan has come:
              // with all three rows shown, a press on any of them logs the same phase.
              logEvent(event, { phase: visibleInputStep + 1, ...typeLog });
              openBottomSheet(content);
            }}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: 24, paddingHorizontal: 24, paddingBottom: 32 } });
