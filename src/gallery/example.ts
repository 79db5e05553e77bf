import type { ComponentType } from 'react';

/** One variant or state of a component. The title names its region on the page, also for tests. */
export interface Example {
  title: string;
  Example: ComponentType;
}
