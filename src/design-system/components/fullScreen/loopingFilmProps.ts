export interface LoopingFilmProps {
  source: string;
  /** Called each time that the film is ready to play. */
  onReadyForDisplay?: () => void;
}
