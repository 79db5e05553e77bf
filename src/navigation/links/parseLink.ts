export interface ParsedLink {
  /** In lower case. */
  host: string;
  /** Begins with "/", or is empty. */
  path: string;
  query: ReadonlyMap<string, string>;
  /** The whole link, its host in lower case. */
  text: string;
}

/**
 * Reads a link of the app's own scheme. The standard `URL` does not serve: hosts are artist names
 * here, which it refuses when they hold a blank and leaves in upper case.
 */
export function parseLink(link: string): ParsedLink {
  const hostStart = link.indexOf('://') + '://'.length;
  const hostLength = link.slice(hostStart).search(/[/?#]|$/);
  const host = link.slice(hostStart, hostStart + hostLength).toLowerCase();
  const afterHost = link.slice(hostStart + hostLength);

  const [beforeFragment = ''] = afterHost.split('#');
  const queryStart = beforeFragment.indexOf('?');
  const hasQuery = queryStart >= 0;
  return {
    host,
    path: hasQuery ? beforeFragment.slice(0, queryStart) : beforeFragment,
    query: parseQuery(hasQuery ? beforeFragment.slice(queryStart + 1) : ''),
    text: link.slice(0, hostStart) + host + afterHost,
  };
}

/** The first occurrence of a name counts. Pairs that cannot be decoded are left out. */
function parseQuery(query: string): ReadonlyMap<string, string> {
  const values = new Map<string, string>();
  for (const pair of query.split('&')) {
    const nameEnd = pair.search(/=|$/);
    try {
      const name = decode(pair.slice(0, nameEnd));
      if (!values.has(name)) values.set(name, decode(pair.slice(nameEnd + 1)));
    } catch {
      continue;
    }
  }
  return values;
}

const decode = (text: string) => decodeURIComponent(text.replaceAll('+', ' '));
