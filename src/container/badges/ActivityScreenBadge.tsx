/*
 * Shows the heading of a profile's badges and a card with one badge or a text for having none. The
 * total count decides what the card says, while the owner flag decides whether the heading can be
 * pressed to open the list of badges. It loads nothing itself: the badge comes from the parent,
 * and categoryLine builds the line below the title.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { Picture } from '@/design-system/components/images';
import { RichText } from '@/design-system/components/richText';
import { SectionTitle } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { PinnedBadge } from '@/domain/badges';
import type { MainStackParamList } from '@/navigation/main/params';
import { categoryLine } from './categoryLine';

interface ActivityScreenBadgeProps {
  /** Of the profile's owner. */
  latestBadge: PinnedBadge;
  /**
   * When false, the heading gets neither the link text nor the press handler.
   */
  isMyProfile: boolean;
}

/** A profile's badges: the one that its owner shows first, and how many more there are. */
export function ActivityScreenBadge({ latestBadge, isMyProfile }: ActivityScreenBadgeProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // An empty object stands for a profile without badges: the count becomes 0 and the empty text is
  // shown. The count alone decides this, so a title with a count of 0 is not displayed.
  const { image, title, totalCount = 0 } = latestBadge;

  const openBadges = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_BADGE);
    // Passes no params, so nothing here tells that screen whose badges to show. The handler is
    // handed out on the fan's own profile alone.
    navigation.navigate('MyBadgeScreen');
  };

  // Spreading false adds no props, which is how the heading stays plain on other profiles. The
  // picture falls back to the placeholder for an empty address as well as a missing one. The badge
  // on show is part of the total, so 5 gives "4 more", and 1 gives no such line.
  return (
    <View>
      <SectionTitle
        title={t('ACTIVITY_BADGE_TITLE')}
        {...(isMyProfile && { description: t('VIEW_ALL'), onPress: openBadges })}
      />
      <View style={styles.card}>
        <Picture
          source={image || assets.IMAGE_BADGE_PLACEHOLDER}
          contentFit="cover"
          accessibilityLabel=""
          style={styles.picture}
        />
        {totalCount > 0 ? (
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <Text style={styles.category}>{categoryLine(latestBadge)}</Text>
            {totalCount > 1 && (
              <RichText
                i18nKey="ACTIVITY_MORE_BADGE_DESC"
                values={{ n: totalCount - 1 }}
                style={styles.more}
              />
            )}
          </View>
        ) : (
          <Text style={styles.empty}>{t('MY_BADGE_EMPTY_PLACE_HOLDER')}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * Both the texts and the empty text take the width left beside the picture. This keeps a long
 * title wrapping inside the card and centres the empty text in the remaining space.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  picture: { width: 88, height: 88 },
  texts: { flex: 1, gap: 4 },
  title: tavioTypography.SubtitleSB16,
  category: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  more: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  empty: {
    ...tavioTypography.BodyM14,
    flex: 1,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
});
