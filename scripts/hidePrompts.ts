export type Prompt = 'check-in' | 'offer' | 'playback';

/**
 * For a page that starts: what comes up by itself has come up already, and doesn't again. The prompts that
 * are let through still do.
 */
export function hidePrompts(letThrough: Prompt[] = []) {
  const artists = ['vellora', 'ondrel', 'pyxane'];
  if (!letThrough.includes('check-in')) {
    for (const artist of artists) {
      for (const day of [0, 1, 2, 3, 4, 5]) {
        localStorage.setItem(`kv.IS_ATTENDANCE_DIALOG_SEEN_${artist}_${day}`, 'true');
      }
    }
  }
  if (!letThrough.includes('offer')) {
    localStorage.setItem('kv.IS_FIRST_PURCHASE_MODAL_SEEN_ARRAY', JSON.stringify(artists));
  }
  if (!letThrough.includes('playback')) {
    localStorage.setItem('kv.IS_LIVE_BACKGROUND_NOTIFICATION_DIALOG_SEEN', 'true');
  }
}
