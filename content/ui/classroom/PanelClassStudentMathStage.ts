/*
 * Sets up the screen with three sums below each other on one sheet, and handIn to finish.
 */
import { handIn, SUM, SUM_CARDS, sheet, studentStage, tip } from '../../classroom/homework/views';
import { group, panel } from '../../kit';

/**
 * A card and its nodeTest start at the same height, so both must move together. The card is 8
 * lower than its step, which leaves the gap to the next.
 */
export default studentStage(
  tip('数一数，选出正确的答案吧！', 430),
  [
    sheet(3 * SUM.height + 40, -290),
    ...SUM_CARDS.map((card, index) =>
      panel(card, { x: -260, y: -268 + index * SUM.height, width: 520, height: SUM.height - 8 }),
    ),
    ...[0, 1, 2].map((index) =>
      group({ name: `nodeTest${index + 1}`, x: -SUM.width / 2, y: -268 + index * SUM.height }),
    ),
  ],
  [handIn],
);
