/** On a phone a touch belongs to the view where it began, also once that view is gone. */
export function keepTouch(): void {}
