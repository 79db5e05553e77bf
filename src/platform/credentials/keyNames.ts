/**
 * The phone's secure store takes only letters, digits, ".", "-" and "_" in a name. Everything else,
 * and "_" itself, becomes "_" and the character's code, so that no two keys meet in one name.
 */
export function encodeKey(key: string): string {
  return `k.${key.replace(/[^A-Za-z0-9.-]/g, (char) => `_${char.charCodeAt(0).toString(16).padStart(4, '0')}`)}`;
}

export function decodeKey(name: string): string {
  return name
    .slice(2)
    .replace(/_([0-9a-f]{4})/g, (_, code: string) => String.fromCharCode(parseInt(code, 16)));
}
