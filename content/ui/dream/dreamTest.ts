/** The three steps of a dream. Code slides the buttons in, and shows one step at a time. */
import { circlePicture, type Dream, placePicture } from '../../dreams/dreams';
import {
  backButton,
  backdrop,
  called,
  change,
  group,
  image,
  label,
  middle,
  panel,
  pressable,
  root,
  sprite,
  type ViewNode,
} from '../../kit';

const CARD = { width: 252, height: 262 };
const GAP = 16;
/**
 * These numbers become part of the names of the progress marks, such as `spriteActive2`, and match
 * the three `step` calls below.
 */
const STEPS = [1, 2, 3];
const TITLE = { width: 470, height: 84 };
const picture = (name: string) => `res/ui/pnl_dream_test/${name}.png`;

/** Four cards in two rows around the middle of the step. */
const card = (
  name: string,
  index: number,
  frame: 'card_pink' | 'card_sky' | 'card_gold',
  face: ViewNode,
  words: string,
) => {
  // The size is needed to centre the face. A face that states none counts as 0, and its corner
  // instead of its middle would land on the point.
  const { width = 0, height = 0 } = face.props;
  // Index 0 to 3 runs left to right, then down: index 2 is column 0 of row 1.
  const column = index % 2;
  const row = Math.floor(index / 2);
  // Subtracting 0.5 puts the cards at -134 and 134 across and at -139 and 139 down, which leaves
  // the gap of 16 between them. A face of 156 by 156 gets x 48, y 26, so its middle is at y 104
  // whatever its height.
  return pressable(
    panel(frame, { name, ...CARD, x: (column - 0.5) * (CARD.width + GAP), y: (row - 0.5) * (CARD.height + GAP) }, [
      change(face, { x: (CARD.width - width) / 2, y: 104 - height / 2 }),
      called(
        'labelName',
        label(words, 'name', CARD.width - 24, { x: 12, y: CARD.height - 66, height: 44, fontSize: 28 }),
      ),
    ]),
    1.05,
  );
};

/**
 * The steps lie on top of each other at the same y, so two visible ones would overlap.
 */
const step = (number: number, cards: readonly ViewNode[]) => group({ name: `boxStep${number}`, y: 46 }, cards);

/**
 * Circle pictures are numbered on from `firstCircle`, one for each entry of `circles`. Step 3
 * takes just the number of cards from `places`; its icons and words start empty. The two marks of
 * a step share a place, x 38 for step 2, and the active one comes later, so it covers the normal
 * one while both are visible.
 */
export const dreamTest = ({ firstCircle, circles, places }: Dream): ViewNode =>
  root([
    backdrop('res/ui/bg/dream_bg.jpg'),
    group({ name: 'nodeParticle', centerX: 0, centerY: 0 }),
    group({ centerX: 0, centerY: 0 }, [
      panel('dialog_lilac', { name: 'spriteTitle', ...TITLE, x: -TITLE.width / 2, y: -402 }, [
        label('', 'name', TITLE.width - 50, { name: 'labelTitle', x: 25, y: 16, height: 46, fontSize: 30 }),
      ]),
      label('进度：', 'onNight', 90, { x: -136, y: -306, height: 40 }),
      ...STEPS.flatMap((number) =>
        Object.entries({ Normal: 'mark_off', Active: 'mark_on' }).map(([kind, mark]) =>
          image(picture(mark), { name: `sprite${kind}${number}`, ...middle, x: -24 + (number - 1) * 62, y: -286 }),
        ),
      ),
      step(
        1,
        circles.map((words, index) =>
          card(`buttonStep1${index + 1}`, index, 'card_pink', image(circlePicture(firstCircle + index)), words),
        ),
      ),
      step(
        2,
        places.map(({ name, id }, index) =>
          card(`buttonStep2${index + 1}`, index, 'card_sky', image(placePicture(id)), name),
        ),
      ),
      step(
        3,
        places.map((_, index) =>
          card(`buttonStep3${index + 1}`, index, 'card_gold', called('itemIcon', sprite(156, 156)), ''),
        ),
      ),
    ]),
    group({ centerX: 0, bottom: 0 }, [image(picture('gate'), { x: -115, y: -176, scale: 0.64 })]),
    backButton({ y: 52 }),
  ]);
