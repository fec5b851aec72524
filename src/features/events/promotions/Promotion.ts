import type { StatisticsId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';

export type Count = readonly [event: StatisticsId, value: number];

/** How the promotion cards differ. */
export interface Promotion {
  /** Statistics events: the card opens, the player goes on to the feature, or she closes the card. */
  readonly counts: {
    readonly opened: readonly Count[];
    readonly left?: readonly Count[];
    readonly closed?: readonly Count[];
  };
  /** Leads to the feature. */
  readonly go: Done;
  /**
   * Set if the card closes as soon as the player goes on. Otherwise it closes together with all other screens, or stays
   * below.
   */
  readonly closes?: true;
  /** Set if the card has the button of the native banner. Some cards then move up. */
  readonly banner?: 'usual' | 'raised';
  /** Set if the button to the feature grows and shrinks. */
  readonly breathes?: true;
  /** Set if the card opens and closes without an animation. It then hides a popup below it. */
  readonly isPlain?: true;
}
