/** The channel is in slow mode, and the user's wait has not ended. The channel's state tells when it does. */
export class SlowModeError extends Error {}
