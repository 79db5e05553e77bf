let tell = () => {};

/** Ends as soon as the launch picture goes. */
export const isHidden = new Promise<void>((resolve) => (tell = resolve));
export const tellHidden = () => tell();
