import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { serverCodeOf } from '../handleErrorResponse';
import { refusalOf } from '../refusals';

/** What the server has against a nickname. */
export type NicknameRefusal = 'taken' | 'prohibited';

export const NICKNAME_REFUSAL_TEXTS = {
  taken: 'SIGNIN_NAME_ALERT_DISABLED_NAME',
  prohibited: 'SIGNIN_NAME_ALERT_PROHIBITED_NAME',
} as const satisfies Record<NicknameRefusal, string>;

const {
  USER_NICKNAME_ALREADY_TAKEN,
  USER_NICKNAME_PROHIBITED,
  USER_NICKNAME_SAME,
  INVALID_PRIVY_TOKEN,
  CONCURRENT_REQUEST_LOCKED,
} = TavioErrorDetailDtoCode;

/** Refusals that say nothing against the nickname, though they come with the same status. */
const OTHER_REASONS: unknown[] = [
  USER_NICKNAME_SAME,
  INVALID_PRIVY_TOKEN,
  CONCURRENT_REQUEST_LOCKED,
];

/** The status says what is wrong only where the server gives no reason that the app knows. */
export function nicknameRefusalOf(failure: unknown): NicknameRefusal | undefined {
  const code = serverCodeOf(failure);
  if (code === USER_NICKNAME_ALREADY_TAKEN) return 'taken';
  if (code === USER_NICKNAME_PROHIBITED) return 'prohibited';
  if (OTHER_REASONS.includes(code)) return undefined;
  const status = refusalOf(failure);
  if (status === 409) return 'taken';
  return status === 400 ? 'prohibited' : undefined;
}
