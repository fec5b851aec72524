import type { ValueOf } from '../../tables/types';

/** What `mGoal.commit` does with its value. */
export const COMMIT_MODE = {
  /** The value is added to the counter. */
  add: 0,
  /** The value replaces the counter. */
  set: 1,
  /** The larger of the two is kept. */
  keepLarger: 2,
} as const;
export type CommitMode = ValueOf<typeof COMMIT_MODE>;
