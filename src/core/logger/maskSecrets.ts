export const MASK = '***';

/** Names of the fields and address parameters that carry a credential, or prove a payment. */
const SECRET_NAME = String.raw`[\w-]*(?:token|password|secret|otp|(?:api|private|encryption)_?key)|authorization|(?:receipt|order)_?id`;

// Inside a JSON text that is itself a JSON string, every quote is escaped.
const QUOTE = String.raw`\\*"`;
const FIELDS = new RegExp(`(${QUOTE}(?:${SECRET_NAME})${QUOTE}\\s*:\\s*${QUOTE})[^"\\\\]+`, 'gi');
const LOGIN_CODES = new RegExp(`(${QUOTE}code${QUOTE}\\s*:\\s*${QUOTE})\\d{4,8}(?=\\\\*")`, 'gi');
const NUMBER_CODES = new RegExp(`(${QUOTE}otp${QUOTE}\\s*:\\s*)\\d+`, 'gi');
const PARAMETERS = new RegExp(`([?&#](?:${SECRET_NAME})=)[^&#\\s"'\\\\]+`, 'gi');
const BEARER = /(bearer\s+)[^\s"'\\,]+/gi;

/** The text with every token, key and login code in it replaced. */
export function maskSecrets(text: string): string {
  return [FIELDS, LOGIN_CODES, NUMBER_CODES, PARAMETERS, BEARER].reduce(
    (masked, pattern) => masked.replace(pattern, `$1${MASK}`),
    text,
  );
}
