export { Bubble } from './Bubble';
export { CoachMarks } from './CoachMarks';
export { BUBBLE_GEOMETRY } from './geometry';
