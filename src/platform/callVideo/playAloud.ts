/**
 * Plays a video in the browser. Before the first touch on a page browsers play only what makes no sound; the
 * sound then comes with that touch. Returns what ends the waiting for it.
 */
export function playAloud(video: HTMLVideoElement): () => void {
  const end = new AbortController();
  const unmute = () => {
    video.muted = false;
    end.abort();
  };
  video.play().catch((refusal: Error) => {
    if (refusal.name !== 'NotAllowedError' || end.signal.aborted) return;
    video.muted = true;
    for (const touch of ['pointerup', 'keyup']) {
      window.addEventListener(touch, unmute, { capture: true, signal: end.signal });
    }
    video.play().catch(() => undefined);
  });
  return () => end.abort();
}
