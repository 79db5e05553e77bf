/** The picture that stands from the touch of the app's icon until its first screen is ready. */
export interface LaunchScreen {
  /** Call early: without it the system takes the picture away as soon as anything is drawn. */
  keep(): void;
  hide(): void;
  /** Ends as soon as the picture goes. Until then nobody sees what the app shows. */
  isHidden: Promise<void>;
}
