/** What a QR code turns out to be: "foreign" if another site's, "incorrect" if none that can be sent. */
export type Code = { kind: 'card' | 'album'; serial: string } | 'foreign' | 'incorrect';

/** Passwords, second factors and ways into an account are not for the server. */
const SECRETS = /^(wifi|otpauth|otpauth-migration|tavio):/i;

const KINDS: Readonly<Record<string, 'card' | 'album'>> = { '/mint': 'card', '/melodex': 'album' };

/** Cards are printed with an address, albums with one or with the bare serial. */
export function readCode(text: string): Code {
  if (!text.startsWith('https://')) {
    const serial = text.trim();
    return serial && !SECRETS.test(serial) ? { kind: 'album', serial } : 'incorrect';
  }
  try {
    const { pathname, searchParams } = new URL(text);
    const serial = searchParams.get('n');
    if (!serial) return 'incorrect';
    const kind = Object.hasOwn(KINDS, pathname) && KINDS[pathname];
    return kind ? { kind, serial } : 'foreign';
  } catch {
    return 'incorrect';
  }
}
