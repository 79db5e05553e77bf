import { useEffect, useState } from 'react';
import type { WebPageProps } from './contract';

/** A frame cannot send headers, so the page is fetched for it and shown without its scripts. */
export function WebPage({ url, headers }: WebPageProps) {
  const [page, setPage] = useState<{ srcDoc: string } | { src: string }>();
  const sent = JSON.stringify(headers ?? {});

  useEffect(() => {
    const request = new AbortController();
    fetch(url, { headers: JSON.parse(sent) as HeadersInit, signal: request.signal })
      .then(async (answer) => setPage({ srcDoc: await answer.text() }))
      .catch(() => {
        // The browser's own page tells what is wrong.
        if (!request.signal.aborted) setPage({ src: url });
      });
    return () => request.abort();
  }, [url, sent]);

  if (!page) return null;
  return <iframe title={url} sandbox="" style={{ flex: 1, border: 0 }} {...page} />;
}
