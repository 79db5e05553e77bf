/*
 * Gives each part of a profile that can be hidden its title and its name for logging. The Record
 * covers each key of UserProfileVisibility, so a new key there doesn't compile until it has an
 * entry here.
 */
import type { UserProfileVisibility } from '@/domain/user';

interface PrivacyOption {
  /**
   * A translation key, which useProfilePrivacy passes through t before it is shown.
   */
  title: string;
  /** Its name in what is logged. */
  type: string;
}

/** What can be hidden of a profile. */
export const PRIVACY_OPTIONS: Record<keyof UserProfileVisibility, PrivacyOption> = {
  activity: { title: 'PROFILE_PRIVACY_SETTING_HISTORY_SWTICH_TITILE', type: 'activity' },
  favoritedVossel: { title: 'PROFILE_PRIVACY_SETTING_BOOKMARK_SWTICH_TITILE', type: 'pin_vossel' },
  overview: { title: 'PROFILE_PRIVACY_SETTING_OVERVIEW_SWTICH_TITILE', type: 'overview' },
  connectedChannel: { title: 'PROFILE_PRIVACY_SETTING_CHANNEL_SWTICH_TITILE', type: 'channel' },
  badge: { title: 'PROFILE_PRIVACY_SETTING_BADGE_SWTICH_TITILE', type: 'badge' },
  ranking: { title: 'PROFILE_PRIVACY_SETTING_RANKING_SWTICH_TITILE', type: 'ranking' },
  vosselStatistics: {
    title: 'PROFILE_PRIVACY_SETTING_STATISTICS_SWTICH_TITILE',
    type: 'statistics_vossel',
  },
};
