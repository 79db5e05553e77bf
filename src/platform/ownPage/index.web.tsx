import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { OwnPageProps } from './contract';
import { isOwnAddress, originOf } from './isOwnAddress';

/** The frame's window while it shows a page of this origin. Others can't be read. */
function readable(frame: HTMLIFrameElement | null): Window | undefined {
  try {
    const window = frame?.contentWindow;
    return window?.location.href ? window : undefined;
  } catch {
    return undefined;
  }
}

const statusOf = ({ performance }: Window) => {
  const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return load?.responseStatus ?? 0;
};

export function OwnPage({
  url,
  base,
  language,
  cssVariables = {},
  onMessage,
  onLoadStart,
  onFailure,
  ref,
}: OwnPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isOwnPageDue = useRef(true);
  const [round, setRound] = useState(0);
  const ownWindow = () => {
    const window = readable(frame.current);
    return window && isOwnAddress(window.location.href, base) ? window : undefined;
  };

  useImperativeHandle(ref, () => ({
    reload: () => {
      const window = ownWindow();
      if (window) return window.location.reload();
      onLoadStart?.();
      setRound((count) => count + 1);
    },
    goBack: () => {
      const window = readable(frame.current);
      if (window && !window.navigation.canGoBack) return false;
      // Another site's page lies in the app's own history.
      (window ?? globalThis).history.back();
      return true;
    },
  }));

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    const window = ownWindow();
    if (!window || source !== window || typeof data !== 'string') return;
    onMessage(data, (text) => ownWindow()?.postMessage(text, originOf(base)!));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const follow = ({ destination }: NavigateEvent) => {
    if (destination.sameDocument || !isOwnAddress(destination.url, base)) return;
    isOwnPageDue.current = true;
    onLoadStart?.();
  };

  const load = () => {
    const window = readable(frame.current);
    // An empty frame loads before it is given its address.
    if (window?.location.href === 'about:blank') return;
    const wasOwnPageDue = isOwnPageDue.current;
    isOwnPageDue.current = false;
    // After a lost connection the frame shows a page of the browser's own.
    if (!window) return wasOwnPageDue && onFailure();
    window.addEventListener('keydown', ({ key }) => key === 'Escape' && simulatedPhone.back());
    window.navigation.addEventListener('navigate', follow);
    if (statusOf(window) >= 400) return onFailure();
    for (const [name, value] of Object.entries(cssVariables)) {
      window.document.documentElement.style.setProperty(name, value);
    }
  };

  useEffect(() => {
    // A frame sends no headers of ours.
    document.cookie = `accept-language=${language}; path=${new URL(base).pathname}; SameSite=Strict`;
    isOwnPageDue.current = true;
    if (frame.current) frame.current.src = url;
  }, [url, base, language, round]);

  return (
    <iframe
      key={round}
      ref={frame}
      title={url}
      sandbox="allow-scripts allow-same-origin allow-forms"
      onLoad={load}
      style={{ flex: 1, border: 0 }}
    />
  );
}
