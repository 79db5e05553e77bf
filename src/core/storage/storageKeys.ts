import { LASTING } from '@/platform/keyValue/contract';

/** The two texts of a stored flag. */
export const ASYNC_STORAGE_BOOLEAN = { TRUE: 'true', FALSE: 'false' } as const;

/**
 * The names under which the app stores its small values on the device. They are kept as they are,
 * odd spellings included: another name would lose what users already have stored.
 */
export const ASYNC_STORAGE_KEY = {
  DeviceLanguage: 'APP_LANG',
  UserMarketingConsentOptinSeen: 'USER_MARKETING_CONSENT_OPT_IN_SEEN',
  UserMarketingConsentSedningSeen: 'USER_MARKETING_CONSENT_SENDING_SEEN',
  UserMarketingConsentSolvaneSeen: 'USER_MARKETING_CONSENT_SOLVANE_SEEN',
  UserMarketingConsentCollectSeen: 'USER_MARKETING_CONSENT_COLLECT_SEEN',
  UserNicknameData: 'USER_NICKNAME_DATA',
  // These two name entries of the credential storage, never plain ones.
  UserAccessToken: 'USER_ACCESS_TOKEN',
  UserRefreshToken: 'USER_REFRESH_TOKEN',
  QRChecked: 'QR_CHECKED',
  SendAcknowledgementShow: 'SEND_ACKNOWLEDGEMENT_SHOW',
  SpecialVosselGuideShow: 'SPECIAL_VOSSEL_GUIDE_SHOW',
  FirstVosselTouchShow: 'FIRST_VOSSEL_TOUCH_SHOW',
  GRID_DETAIL_TOOLTIP_ALREADY_SHOWN: 'GRID_DETAIL_TOOLTIP_ALREADY_SHOWN',
  TransactionPendingList: 'TRANSACTION_PENDING_LIST',
  CombinationPollOnboardingShow: 'COMBINATION_POLL_ONBOARDING_SHOW',
  SelectedArtistIndex: 'SELECTED_ARTIST_INDEX',
  CurrentAppVersion: 'CURRENT_APP_VERSION ',
  IsNewFeatureMainUpdateModalSeen: 'IS_NEW_FEATURE_MAIN_UPDATE_MODAL_SEEN',
  IsNewUser: 'IS_NEW_USER',
  IsEtiquetteShotModalSeen: 'IS_ETIQUETTE_SHOT_MODAL_SEEN',
  IsLenticularModalSeen: 'IS_ETIQUETTE_SHOT_MODAL_SEEN',
  IsMimoraModalSeen: 'IS_MIMORA_MODAL_SEEN',
  IsPinTooltipSeen: 'IS_PIN_TOOLTIP_SEEN',
  IsFirstPurchaseModalSeen: 'IS_FIRST_PURCHASE_MODAL_SEEN_ARRAY',
  PinedVossel: 'PINED_VOSSEL',
  IsFabUsed: 'IS_FAB_USED',
  IsSolvaneOnboardingCtaPressed: 'IS_SOLVANE_ONBOARDING_CTA_PRESSED',
  IsMelodexDataMigrated: 'IsMelodexDataMigrated',
  IsSpinOnboardingShow: 'IS_SPIN_ONBOARDING_SHOW',
  IsSpinVosselSendDialogDoNotShow: 'IS_SPIN_VOSSEL_SEND_DIALOG_DO_NOT_SHOW',
  IsSpinMainBannerDoNotShow: 'IS_SPIN_MAIN_BANNER_DO_NOT_SHOW',
  IsVoteConfirmDialogDoNotShow: 'IS_VOTE_CONFIRM_Dialog_DO_NOT_SHOW',
  FcmTokenForceRefreshedVersion: 'FCM_TOKEN_FORCE_REFRESHED_VERSION',
  LiveSessionLastNotice: 'LIVE_SESSION_LAST_NOTICE',
  UserLiveConnectBubbleSeen: 'USER_LIVE_CONNECT_BUBBLE_SEEN',
  IsPinedVosselMigrated: 'IS_PINED_VOSSEL_MIGRATED',
  IsUnitGridOnboardingShow: 'IS_UNIT_GRID_ONBOARDING_SHOW',
  IsUnitGridCombineDialogDoNotShow: 'IS_UNIT_GRID_COMBINE_DIALOG_DO_NOT_SHOW',
  IsAttendanceDialogSeen: 'IS_ATTENDANCE_DIALOG_SEEN',
  IsLiveBackgroundNotificationDialogSeen: 'IS_LIVE_BACKGROUND_NOTIFICATION_DIALOG_SEEN',
  IsUserSpinPointBubbleSeen: 'IS_USER_SPIN_POINT_BUBBLE_SEEN',
  IsEtiquetteShotTooltipSeen: 'IS_ETIQUETTE_SHOT_TOOLTIP_SEEN',
  IsLiveVosselConfirmDialogDoNotShow: 'IS_LIVE_VOSSEL_CONFIRM_DIALOG_DO_NOT_SHOW',
  LastQualityCheckLiveSessionID: 'LAST_QUALITY_CHECK_LIVE_SESSION_ID',
  IsPrimaryBadgeConfirmDialogDoNotShow: 'IS_PRIMARY_BADGE_CONFIRM_DIALOG_DO_NOT_SHOW',
  RecentSearchUsers: 'RECENT_SEARCH_USERS',
  UnclaimedGridRewards: `${LASTING}UNCLAIMED_GRID_REWARDS`,
} as const;
