export type SessionRoutes = {
  ArtistFollow: { from: 'switch' | 'manage' };
  /** `t` is the ticket of the device that wants to sign in. */
  WebLogin: { t: string };
};
