/*
 * Lets the fan choose the order of the comments and narrow them to one kind of writer. The choice
 * itself lives with the caller: a press hands up just the part that changes through onChoose and
 * logs the event, and the menu and chips show the new state once chosen comes back with it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, type logEvent } from '@/core/analytics';
import { ChipButton } from '@/design-system/components/buttons';
import { DropDownTextButton } from '@/design-system/overlays/dropdown';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { RoomCommentFilterType, RoomCommentOrderType } from '@/domain/rooms';
import type { CommentChoice } from './commentList';

/**
 * Each order that chosen can hold needs an entry here, as the menu looks its item up and asserts
 * that it is found. The kind goes to analytics, apart from the key that goes to the server.
 */
const orders = [
  { key: RoomCommentOrderType.NEWEST, text: 'MIMORA_SORT_OPTION_NEWEST', kind: 'latest' },
  { key: RoomCommentOrderType.OLDEST, text: 'MIMORA_SORT_OPTION_OLDEST', kind: 'oldest' },
];
const filters = [
  { key: RoomCommentFilterType.ARTIST_COMMENT, text: 'ARTIST_COMMENT', kind: 'artists' },
  { key: RoomCommentFilterType.MY_COMMENT, text: 'MY_COMMENT', kind: 'myself' },
];

interface RoomCommentSectionProps {
  chosen: CommentChoice;
  onChoose: (change: Partial<CommentChoice>) => void;
  handleLogEvent: typeof logEvent;
}

/** Stands above the comments: their order, and whose they are. */
export function RoomCommentSection({ chosen, onChoose, handleLogEvent }: RoomCommentSectionProps) {
  const { t } = useTranslation();
  // The texts are translated on render, so a change of language reaches the menu as well.
  const orderItems = orders.map(({ key, text }) => ({ key, value: t(text) }));

  const choose = (change: Partial<CommentChoice>, kind: string) => {
    onChoose(change);
    handleLogEvent(ANALYTICS_EVENT_KEY.CLICK_COMMENT_FILTER, { kind });
  };

  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text role="heading" style={tavioTypography.TitleSB18}>
          {t('COMMENT')}
        </Text>
        <DropDownTextButton
          items={orderItems}
          selectedItem={orderItems.find(({ key }) => key === chosen.order)!}
          onDropDownItemClick={(item) => {
            // The menu gives back its own item, which lacks the kind, so the entry is looked up
            // again by key.
            const order = orders.find(({ key }) => key === item.key)!;
            choose({ order: order.key }, order.kind);
          }}
          buttonTextStyle={styles.order}
          iconSize={16}
          iconColor={tavioColors.Mono300}
          align="right"
        />
      </View>
      <View style={styles.chips}>
        {filters.map(({ key, text, kind }) => {
          // At most one chip is active, since chosen has room for a single filter. Pressing the
          // active one sends filter: undefined explicitly: the change is spread over the old
          // choice, where a missing key would leave the filter as it was.
          const isChosen = key === chosen.filter;
          return (
            <ChipButton
              key={key}
              label={t(text)}
              activated={isChosen}
              onPress={() =>
                isChosen ? choose({ filter: undefined }, 'total') : choose({ filter: key }, kind)
              }
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16, paddingBottom: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  order: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  chips: { flexDirection: 'row', gap: 8 },
});
