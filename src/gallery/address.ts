import { useSyncExternalStore } from 'react';

/** The page's address with another component, language or user. */
export function addressWith(name: 'c' | 'lang' | 'as', value: string): string {
  const query = new URLSearchParams(location.search);
  if (value) query.set(name, value);
  else query.delete(name);
  return `${location.pathname}?${query}`;
}

const listen = (notify: () => void) => {
  window.addEventListener('popstate', notify);
  return () => window.removeEventListener('popstate', notify);
};

/** The component in the address, or nothing while the index shows. */
export const useShownComponent = () =>
  useSyncExternalStore(listen, () => new URLSearchParams(location.search).get('c') ?? '');

/** Shows another component without loading the page again. */
export function showComponent(name: string) {
  history.pushState(null, '', addressWith('c', name));
  window.dispatchEvent(new PopStateEvent('popstate'));
}
