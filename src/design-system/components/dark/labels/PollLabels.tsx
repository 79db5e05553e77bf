import { DarkLabel } from './DarkLabel';
import { LabelRow } from './LabelRow';
import { RankLabel } from './RankLabel';
import { StepLabel } from './StepLabel';

export interface PollLabelsProps {
  stateLabelText?: string;
  /** The poll's number, from 1. */
  pollIdx?: number;
  pollsLength?: number;
  /** 0 or none: no rank. */
  rank?: number;
}

/** The rank of a poll's outcome; without one, the poll's state and its place in the vote. */
export const PollLabels = ({
  stateLabelText,
  pollIdx = 1,
  pollsLength = 1,
  rank,
}: PollLabelsProps) => (
  <LabelRow>
    {rank ? (
      <RankLabel rank={rank} />
    ) : (
      <>
        <DarkLabel labelText={stateLabelText} />
        <StepLabel poll={pollIdx} pollsLength={pollsLength} />
      </>
    )}
  </LabelRow>
);
