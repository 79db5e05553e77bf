import type { Vossel } from '@/domain/cards';
import type { AttendanceMissionParams } from './common';

export type MyPageRoutes = {
  MarketingConsentOptIn: { from: 'signup' | 'send' | 'solvane' | 'collect' };
  MyAccount: undefined;
  MyPage: undefined;
  EditProfileScreen: { vossel: Omit<Vossel, 'vosselNo'>; onPressRetry?: () => void };
  MyQRCodeScreen: undefined;
  EditNicknameScreen: { nickname: string };
  PointDetailScreen: undefined;
  ExternalAccountConnectScreen: AttendanceMissionParams | undefined;
  TwitterPostVerificationScreen: undefined;
  ProfilePrivacySettingScreen: undefined;
};
