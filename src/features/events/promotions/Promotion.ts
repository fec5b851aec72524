import type { StatisticsId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';

export type Count = readonly [event: StatisticsId, value: number];

/** What differs between the cards. */
export interface Promotion {
  /** Statistics events: the card opens, the player goes to the feature, or she closes the card. */
  readonly counts: {
    readonly opened: readonly Count[];
    readonly left?: readonly Count[];
    readonly closed?: readonly Count[];
  };
  /** Leads to the feature. */
  readonly go: Done;
  /** The card closes at once when the player goes. Else it closes with all other screens, or stays beneath. */
  readonly closes?: true;
  /** The card offers the button of the native banner. With it, some cards stand higher. */
  readonly banner?: 'usual' | 'raised';
  /** The button to the feature grows and shrinks. */
  readonly breathes?: true;
  /** The card opens and closes without a motion, and hides a popup below it. */
  readonly isPlain?: true;
}
