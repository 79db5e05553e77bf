import { Reply } from './router';

/** A disturbance that a test or a curious person asks for, for requests whose path begins so. */
export interface Fault {
  path: string;
  /** Meets only this very path, and none that goes on after it. */
  exact?: boolean;
  method?: string;
  status?: number;
  code?: string;
  /** The status comes with a page of whatever stands before the server, which gives no code. */
  gateway?: boolean;
  delayMs?: number;
  /** Never answer. */
  hang?: boolean;
  /** Close the connection without an answer. */
  drop?: boolean;
  /** Do what was asked, then close the connection without an answer. */
  lose?: boolean;
  /** Break off after so many bytes of the answer. */
  cutAfter?: number;
  /** Send the answer as slowly as that. */
  bytesPerSecond?: number;
  /** Send the answer without these fields, each named by the way to it: "posts.0.author". */
  leaveOut?: string[];
  /** Send null in their places. */
  asNull?: boolean;
  /** How many requests it meets; without it, all until faults end. */
  times?: number;
}

/** The answer itself may be a part of the world, which keeps its fields. */
export function withoutFields({ status, body, headers }: Reply, fault: Fault): Reply {
  const { leaveOut = [], asNull } = fault;
  const copy = JSON.parse(JSON.stringify(body)) as object;
  for (const field of leaveOut) {
    const way = field.split('.');
    const name = way.pop() ?? '';
    const owner = way.reduce<unknown>((part, step) => Object(part)[step], copy);
    if (!(owner instanceof Object)) continue;
    if (asNull) Object.assign(owner, { [name]: null });
    else Reflect.deleteProperty(owner, name);
  }
  return new Reply(status, copy, headers);
}

export class Faults {
  private faults: Fault[] = [];

  add(fault: Fault): void {
    this.faults.push({ ...fault });
  }
  clear(): void {
    this.faults = [];
  }

  /** The fault that meets this request, which uses it up by one. */
  take(method: string, path: string): Fault | undefined {
    const fault = this.faults.find(
      (one) =>
        (one.exact ? path === one.path : path.startsWith(one.path)) &&
        (!one.method || one.method === method) &&
        (one.times === undefined || one.times > 0),
    );
    if (fault?.times !== undefined) fault.times -= 1;
    return fault;
  }
}
