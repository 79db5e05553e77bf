import type {
  NativeStackNavigationOptions,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { lazyAgain } from '@/utils/lazyAgain';
import { ScreenPaths, type ScreenPath } from '../links/vocabulary';
import type { MainStackParamList } from './params';

export type MainRouteName = keyof MainStackParamList;

/** What the screen of a route receives: `MainScreenProps<'Detail'>`. */
export type MainScreenProps<Name extends MainRouteName> = NativeStackScreenProps<
  MainStackParamList,
  Name
>;

interface MainRoute<Name extends MainRouteName> {
  /** Loads on the first visit. */
  screen: ComponentType<MainScreenProps<Name>>;
  /** The path by which links reach the route. */
  linkPath?: ScreenPath;
  options?: NativeStackNavigationOptions;
  initialParams?: Partial<MainStackParamList[Name]>;
  /**
   * The fan may select another artist here. Every other page stays with the artist for whom it was opened:
   * what it shows is of them, and what the fan does there counts for them.
   */
  mayChangeArtist?: true;
}

const noBackGesture: NativeStackNavigationOptions = { gestureEnabled: false };

/** Every page that opens above the bottom tabs. The navigator and the links both read this table. */
export const mainRoutes: {
  readonly [Name in Exclude<MainRouteName, 'BottomTabNavigator'>]: MainRoute<Name>;
} = {
  MarketingConsentOptIn: {
    screen: lazyAgain(() => import('@/container/marketingConsent/MarketingConsentOptIn')),
  },
  ArtistFollow: {
    screen: lazyAgain(() => import('@/container/artists/follow/ArtistFollowPage')),
    mayChangeArtist: true,
  },
  ChallengeDetail: {
    screen: lazyAgain(() => import('@/container/followChallenge/ChallengeDetail')),
    linkPath: ScreenPaths.SNS_FOLLOW,
  },
  ChallengeGrid: {
    screen: lazyAgain(() => import('@/container/grids/special/ChallengeGridScreen')),
    linkPath: ScreenPaths.GRID_DETAIL,
  },
  Detail: {
    screen: lazyAgain(() => import('@/container/cardDetail/Detail')),
    linkPath: ScreenPaths.VOSSEL_DETAIL,
  },
  SendVossel: { screen: lazyAgain(() => import('@/container/sendCard/recipient/SendVossel')) },
  TransactionResultScreen: {
    screen: lazyAgain(() => import('@/container/transactionResult/TransactionResultScreen')),
    options: noBackGesture,
  },
  MyAccount: { screen: lazyAgain(() => import('@/container/myPage/account/MypageAccount')) },
  MintGuide: { screen: lazyAgain(() => import('@/container/registration/guide/MintGuide')) },
  MintMain: { screen: lazyAgain(() => import('@/container/registration/scanner/MintMain')) },
  SpinScreen: {
    screen: lazyAgain(() => import('@/container/spin/main/SpinScreen')),
    linkPath: ScreenPaths.COLLECT_VOSSEL_SPIN,
  },
  SpinSelectCardScreen: {
    screen: lazyAgain(() => import('@/container/spin/pick/SpinSelectCardScreen')),
    options: noBackGesture,
  },
  SpinOtherCardScreen: {
    screen: lazyAgain(() => import('@/container/spin/pick/SpinOtherCardScreen')),
  },
  SpinSendErrorScreen: {
    screen: lazyAgain(() => import('@/container/spin/sendError/SpinSendErrorScreen')),
    options: noBackGesture,
  },
  SingleViewOnboardingScreen: {
    screen: lazyAgain(() => import('@/container/news/onboarding/SingleViewOnboardingScreen')),
  },
  ActivityFullWebviewScreen: {
    screen: lazyAgain(() => import('@/container/activityPage/ActivityFullWebviewScreen')),
    linkPath: ScreenPaths.ACTIVITY_DETAIL,
    mayChangeArtist: true,
  },
  RankingScreen: {
    screen: lazyAgain(() => import('@/container/rankings/screen/RankingScreen')),
  },
  MyBadgeScreen: {
    screen: lazyAgain(() => import('@/container/badges/list/MyBadgeScreen')),
    linkPath: ScreenPaths.ACTIVITY_MY_BADGE,
  },
  MyBadgeDetailScreen: {
    screen: lazyAgain(() => import('@/container/badges/detail/MyBadgeDetailScreen')),
    linkPath: ScreenPaths.ACTIVITY_MY_BADGE_DETAIL,
  },
  ActivityHistoryScreen: {
    screen: lazyAgain(() => import('@/container/activity/history/ActivityHistoryScreen')),
  },
  MyVosselScreen: {
    screen: lazyAgain(() => import('@/container/activity/ownedVossel/MyVosselScreen')),
  },
  EditUserProfileScreen: {
    screen: lazyAgain(() => import('@/container/profileEditing/EditUserProfileScreen')),
  },
  EditIntroductionScreen: {
    screen: lazyAgain(() => import('@/container/profileEditing/EditIntroductionScreen')),
  },
  SearchProfileScreen: {
    screen: lazyAgain(() => import('@/container/userSearch/screen/SearchProfileScreen')),
  },
  OtherUserProfileScreen: {
    screen: lazyAgain(() => import('@/container/profile/OtherUserProfileScreen')),
  },
  ActivitySendCollectionSelectScreen: {
    screen: lazyAgain(() => import('@/container/sendCard/card/ActivitySendCollectionSelectScreen')),
    mayChangeArtist: true,
  },
  ActivitySendVosselsInCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/sendCard/card/ActivitySendVosselsInCollectionSelectScreen'),
    ),
  },
  MyPage: {
    screen: lazyAgain(() => import('@/container/myPage/Mypage')),
    linkPath: ScreenPaths.MY,
  },
  EditProfileScreen: {
    screen: lazyAgain(() => import('@/container/profileSettings/image/EditProfileScreen')),
  },
  MyQRCodeScreen: { screen: lazyAgain(() => import('@/container/myQrCode/MyQRCodeScreen')) },
  EditNicknameScreen: {
    screen: lazyAgain(() => import('@/container/profileSettings/nickname/EditNicknameScreen')),
  },
  PointDetailScreen: { screen: lazyAgain(() => import('@/container/points/PointDetailScreen')) },
  ExternalAccountConnectScreen: {
    screen: lazyAgain(
      () => import('@/container/externalAccount/linking/ExternalAccountConnectScreen'),
    ),
  },
  TwitterPostVerificationScreen: {
    screen: lazyAgain(
      () => import('@/container/externalAccount/postVerification/TwitterPostVerificationScreen'),
    ),
    linkPath: ScreenPaths.TWITTER_HOT_POST,
  },
  ProfilePrivacySettingScreen: {
    screen: lazyAgain(
      () => import('@/container/profileSettings/privacy/ProfilePrivacySettingScreen'),
    ),
  },
  LenticularPreview: {
    screen: lazyAgain(() => import('@/container/cardDetail/lenticular/LenticularPreviewScreen')),
  },
  TopLoaderScreen: { screen: lazyAgain(() => import('@/container/topLoader/TopLoaderScreen')) },
  VoteClosed: {
    screen: lazyAgain(() => import('@/container/votes/onboarding/VoteClosed')),
    options: { presentation: 'transparentModal' },
  },
  SolvaneOnboarding: {
    screen: lazyAgain(() => import('@/container/votes/onboarding/SolvaneOnboarding')),
  },
  SolvaneDescription: {
    screen: lazyAgain(() => import('@/container/votes/detail/SolvaneDescription')),
    linkPath: ScreenPaths.SOLVANE_DETAIL,
  },
  SolvaneResult: {
    screen: lazyAgain(() => import('@/container/votes/results/SolvaneResult')),
  },
  SolvanePollChooseOptionSingle: {
    screen: lazyAgain(() => import('@/container/votes/choice/SolvanePollChooseOptionSingle')),
  },
  SolvanePollDecideVunoAmount: {
    screen: lazyAgain(() => import('@/container/votes/amount/SolvanePollDecideVunoAmount')),
  },
  PastSolvaneScreen: {
    screen: lazyAgain(() => import('@/container/votes/past/PastSolvaneScreen')),
  },
  NativeVideoPlayer: {
    screen: lazyAgain(() => import('@/container/videoPlayer/NativeVideoPlayer')),
  },
  NewsTavioExclusiveListScreen: {
    screen: lazyAgain(() => import('@/container/news/exclusive/NewsTavioExclusiveListScreen')),
    linkPath: ScreenPaths.NEWS_TAVIO_EXCLUSIVE,
  },
  NewsFeedListScreen: {
    screen: lazyAgain(() => import('@/container/news/feed/NewsFeedListScreen')),
    linkPath: ScreenPaths.NEWS_FEED,
  },
  NewsFeedDetailScreen: {
    screen: lazyAgain(() => import('@/container/news/feedDetail/NewsFeedDetailScreen')),
    linkPath: ScreenPaths.NEWS_FEED_DETAIL,
  },
  AttendanceChallengeResultScreen: {
    screen: lazyAgain(
      () => import('@/container/attendance/result/AttendanceChallengeResultScreen'),
    ),
  },
  EtiquetteCameraScreen: {
    screen: lazyAgain(() => import('@/container/proofShot/camera/EtiquetteCameraScreen')),
    linkPath: ScreenPaths.PROOFSHOTS,
    options: noBackGesture,
    initialParams: { vosselToOverlay: null },
  },
  EtiquetteResultScreen: {
    screen: lazyAgain(() => import('@/container/proofShot/result/EtiquetteResultScreen')),
  },
  MimoraPostingScreen: {
    screen: lazyAgain(() => import('@/container/photoFeed/posting/MimoraPostingScreen')),
  },
  MimoraPostingMetadataScreen: {
    screen: lazyAgain(
      () => import('@/container/photoFeed/posting/metadata/MimoraPostingMetadataScreen'),
    ),
  },
  MimoraFeedScreen: {
    screen: lazyAgain(() => import('@/container/photoFeed/feed/MimoraFeedScreen')),
    linkPath: ScreenPaths.MIMORA_FEED,
  },
  MimoraMyScreen: {
    screen: lazyAgain(() => import('@/container/photoFeed/my/MimoraMyScreen')),
    linkPath: ScreenPaths.MIMORA_MY,
  },
  ManualClaimScreen: {
    screen: lazyAgain(() => import('@/container/eventRewards/ManualClaimScreen')),
  },
  WebLogin: {
    screen: lazyAgain(() => import('@/container/webLogin/WebLogin')),
    linkPath: ScreenPaths.WEB_LOGIN,
  },
  MelodexDetailScreen: {
    screen: lazyAgain(() => import('@/container/albums/player/album/MelodexDetailScreen')),
  },
  MelodexDownloadScreen: {
    screen: lazyAgain(() => import('@/container/albums/download/MelodexDownloadScreen')),
  },
  MelodexTrackScreen: {
    screen: lazyAgain(() => import('@/container/albums/player/track/MelodexTrackScreen')),
  },
  ShopDetail: {
    screen: lazyAgain(() => import('@/container/shop/detail/ShopDetail')),
  },
  LiveSessionScreen: {
    screen: lazyAgain(() => import('@/container/live/viewer/LiveSessionScreen')),
    linkPath: ScreenPaths.LIVE_SESSION,
  },
  LiveVideoScreen: {
    screen: lazyAgain(() => import('@/container/replay/player/LiveVideoScreen')),
    linkPath: ScreenPaths.LIVE_VIDEO,
  },
  LiveSlotConnectScreen: {
    screen: lazyAgain(() => import('@/container/rooms/member/slots/LiveSlotConnectScreen')),
  },
  Shop: {
    screen: lazyAgain(() => import('@/container/shop/list/ShopScreen')),
    linkPath: ScreenPaths.SHOP,
  },
  LiveMembershipScreen: {
    screen: lazyAgain(() => import('@/container/membership/LiveMembershipScreen')),
    linkPath: ScreenPaths.LIVE_MEMBERSHIP,
  },
  LiveMembershipPromotionScreen: {
    screen: lazyAgain(() => import('@/container/promotion/offer/LiveMembershipPromotionScreen')),
    linkPath: ScreenPaths.LIVE_MEMBERSHIP_PROMOTION,
  },
  VosselsInCollectionScreen: {
    screen: lazyAgain(() => import('@/container/collection/copies/VosselsInCollectionScreen')),
  },
  ProofshotCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/select/ProofshotCollectionSelectScreen'),
    ),
  },
  EditProfileCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/select/EditProfileCollectionSelectScreen'),
    ),
  },
  SpinCollectionSelectScreen: {
    screen: lazyAgain(() => import('@/container/collection/select/SpinCollectionSelectScreen')),
  },
  SpinVosselsInCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/copies/SpinVosselsInCollectionSelectScreen'),
    ),
  },
  DetailLenticularCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/select/DetailLenticularCollectionSelectScreen'),
    ),
  },
  DetailLenticularVosselsInCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/copies/DetailLenticularVosselsCollectionSelectScreen'),
    ),
  },
  TopLoaderCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/select/TopLoaderCollectionSelectScreen'),
    ),
  },
  MultipleLenticularCollectionSelectScreen: {
    screen: lazyAgain(
      () => import('@/container/collection/select/MultipleLenticularCollectionSelectScreen'),
    ),
    mayChangeArtist: true,
  },
  MultipleLenticularVosselsInCollectionSelectScreen: {
    screen: lazyAgain(
      () =>
        import('@/container/collection/copies/MultipleLenticularVosselsInCollectionSelectScreen'),
    ),
  },
  UnitGridScreen: {
    screen: lazyAgain(() => import('@/container/grids/unit/UnitGridScreen')),
  },
  BasicGridComplete: {
    screen: lazyAgain(() => import('@/container/grids/result/BasicGridCompleteScreen')),
    options: noBackGesture,
  },
  UnitGridResultScreen: {
    screen: lazyAgain(() => import('@/container/grids/unit/result/UnitGridResultScreen')),
    options: noBackGesture,
  },
  LiveVosselGalleryScreen: {
    screen: lazyAgain(() => import('@/container/moments/gallery/LiveVosselGalleryScreen')),
  },
  LiveVosselCropScreen: {
    screen: lazyAgain(() => import('@/container/moments/crop/LiveVosselCropScreen')),
  },
  LiveVosselDecoScreen: {
    screen: lazyAgain(() => import('@/container/moments/decoration/LiveVosselDecoScreen')),
  },
  LiveVosselResultScreen: {
    screen: lazyAgain(() => import('@/container/moments/result/LiveVosselResultScreen')),
  },
  RoomArtistScreen: {
    screen: lazyAgain(() => import('@/container/rooms/member/room/RoomArtistScreen')),
    linkPath: ScreenPaths.ROOM_ARTIST,
  },
  RoomPostMediaDetailScreen: {
    screen: lazyAgain(() => import('@/container/rooms/post/media/RoomPostMediaDetailScreen')),
  },
  RoomPostDetailScreen: {
    screen: lazyAgain(() => import('@/container/rooms/post/RoomPostDetailScreen')),
    linkPath: ScreenPaths.ROOM_POST_DETAIL,
  },
  OfflineEventListScreen: {
    screen: lazyAgain(() => import('@/container/offlineEvents/OfflineEventListScreen')),
    linkPath: ScreenPaths.OFFLINE_EVENT_LIST,
  },
  OfflineEventFormScreen: {
    screen: lazyAgain(() => import('@/container/offlineEvents/OfflineEventFormScreen')),
  },
  NoticeListScreen: {
    screen: lazyAgain(() => import('@/container/notices/NoticeListScreen')),
    linkPath: ScreenPaths.NOTICE,
  },
  NoticeDetailScreen: { screen: lazyAgain(() => import('@/container/notices/NoticeDetailScreen')) },
  NoticeMediaDetailScreen: {
    screen: lazyAgain(() => import('@/container/notices/NoticeMediaDetailScreen')),
  },
  AttendanceGridOnboardingSelectMemberScreen: {
    screen: lazyAgain(
      () =>
        import('@/container/startChallenge/memberChoice/AttendanceGridOnboardingSelectMemberScreen'),
    ),
  },
  AttendanceGridOnboardingMissionScreen: {
    screen: lazyAgain(
      () => import('@/container/startChallenge/mission/AttendanceGridOnboardingMissionScreen'),
    ),
  },
  AttendanceGridOnboardingGuideScreen: {
    screen: lazyAgain(
      () => import('@/container/startChallenge/mission/AttendanceGridOnboardingGuideScreen'),
    ),
  },
  AttendanceClassOnboardingScreen: {
    screen: lazyAgain(
      () => import('@/container/startChallenge/classes/AttendanceClassOnboardingScreen'),
    ),
  },
};
