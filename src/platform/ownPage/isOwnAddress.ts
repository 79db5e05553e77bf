function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export const originOf = (address: string): string | undefined => parse(address)?.origin;

/** Whether the address is that of the web site that begins at the base. */
export function isOwnAddress(address: string, base: string): boolean {
  const page = parse(address);
  const site = parse(base);
  if (!page || !site || page.origin === 'null' || page.origin !== site.origin) return false;
  // A server may take these for slashes, and ".." with them for the folder above.
  if (/%2f|%5c/i.test(page.pathname)) return false;
  const root = site.pathname.replace(/\/+$/, '');
  return page.pathname === root || page.pathname.startsWith(`${root}/`);
}
