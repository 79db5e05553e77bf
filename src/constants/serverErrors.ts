import { sameNames, type ValueOf } from '@/utils/constantRecord';

export const TavioErrorDetailDtoCode = sameNames(
  'BAD_REQUEST',
  'VALIDATION_ERROR',
  'UNAUTHORIZED',
  'FORBIDDEN',
  'NOT_FOUND',
  'INTERNAL_SERVER_ERROR',
  'CONCURRENT_REQUEST_LOCKED',
  'UNKNOWN_ERROR',
  'INVALID_TOKEN',
  'TOKEN_EXPIRED',
  'INVALID_PRIVY_TOKEN',
  'INVALID_RECAPTCHA',
  'INVALID_HEADER',
  'USER_NOT_FOUND',
  'USER_ALREADY_EXISTS',
  'USER_ACCESS_DENIED',
  'USER_PROFILE_NOT_FOUND',
  'USER_NICKNAME_ALREADY_TAKEN',
  'USER_NICKNAME_PROHIBITED',
  'USER_NICKNAME_SAME',
  'USER_NICKNAME_CHANGE_LOCKED',
  'USER_DELETED',
  'ARTIST_NOT_FOUND',
  'ARTIST_MEMBER_NOT_FOUND',
  'FORM_EVENT_NOT_FOUND',
  'FORM_EVENT_APPLICATION_NOT_FOUND',
  'ALREADY_USED_VOSSEL',
  'UNUSED_VOSSEL',
  'NOTICE_NOT_FOUND',
  'VOSSEL_NOT_FOUND',
  'VOSSEL_NOT_TRANSFERABLE',
  'VOSSEL_OWNER_NOT_MATCH',
  'POINT_NOT_ENOUGH',
  'POLL_NOT_FOUND',
  'SEASONS_NOT_FOUND',
  'CURRENT_SEASON_NOT_FOUND',
  'SPIN_NOT_AVAILABLE_FOR_VOSSEL',
  'SPIN_NOT_READY',
  'SPIN_ALREADY_ABORTED',
  'SPIN_RESULT_ALREADY_EXISTS',
  'SPIN_NO_IN_PROGRESS_TICKET',
  'SPIN_ALREADY_SELECTED',
);
export type TavioErrorDetailDtoCode = ValueOf<typeof TavioErrorDetailDtoCode>;

/** What the server says about a request that it refuses: the field `error` of the answer's body. */
export interface TavioErrorDetailDto {
  code: TavioErrorDetailDtoCode;
  /** Names the failure in the server's own records. */
  traceId: string;
}

/** Whether this is the server's own reason. Whoever else answers in its place knows none. */
export const isTavioErrorDetailDto = (error: unknown): error is TavioErrorDetailDto =>
  typeof error === 'object' && error !== null && 'code' in error && 'traceId' in error;
