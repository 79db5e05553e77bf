import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type SignInStackParamList = {
  LandingScreen: undefined;
  SignInEmailScreen: undefined;
  /** The address that the code was sent to. */
  SignInCodeScreen: { email: string };
};

export type SignInScreenProps<Name extends keyof SignInStackParamList> = NativeStackScreenProps<
  SignInStackParamList,
  Name
>;

export type SignUpParamList = {
  Terms: undefined;
  Birth: undefined;
  /** "yyyy-MM-dd" */
  Nickname: { birth: string };
};

export type SignUpScreenProps<Name extends keyof SignUpParamList> = NativeStackScreenProps<
  SignUpParamList,
  Name
>;
