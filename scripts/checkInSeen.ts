/** For a page that starts: today's check-in has come up by itself already, and doesn't again. */
export function checkInSeen() {
  for (const artist of ['vellora', 'ondrel', 'pyxane']) {
    for (const day of [0, 1, 2, 3, 4, 5]) {
      localStorage.setItem(`kv.IS_ATTENDANCE_DIALOG_SEEN_${artist}_${day}`, 'true');
    }
  }
}
