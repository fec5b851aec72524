/*
 * Samples the constellation test, mostly for a player with a chosen sign, an age and earlier
 * progress.
 */
import { mgrConstellationTest } from '../../features/quizzes/signs/mgrConstellationTest';
import { CURRENCY } from '../../tables/items';
import { nothing, type Samples } from '../Sample';

/** The player has tried some signs before, and is eight. */
function chooseSign() {
  for (const [id, progress] of [
    [1, 40],
    [5, 100],
    [9, 80],
  ] as const) {
    mgrConstellationTest.addConstellationProgress(id, progress);
  }
  // The chosen sign is the one given the most progress above, 100 against 40 and 80, so the books
  // show it beside two others.
  mgrConstellationTest.setConstellationId(5);
  mgrConstellationTest.setConstellationAge(8);
}

export default {
  PanelConstellationTestBook: { prepare: chooseSign },
  PanelAgeconstellation: { context: { fOnNext: nothing } },
  PanelConstellationTest: { prepare: chooseSign },
  PanelConstellationTestOver: {
    prepare: chooseSign,
    context: { guardian: 8, chip: null, gift: { itemId: CURRENCY.diamond, count: 1 } },
    isComplete: 'cc_buttonNext',
  },
} satisfies Samples;
