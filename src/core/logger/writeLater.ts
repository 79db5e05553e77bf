import { whenIdle } from '@/utils/whenIdle';

type Write = () => void;

const waiting: Write[] = [];

function flush() {
  waiting.splice(0).forEach((write) => write());
}

/** Runs the writes in their order once the script thread has nothing more urgent to do. */
export function writeLater(write: Write): void {
  if (waiting.push(write) === 1) whenIdle(flush);
}
