/** A sum: things, a sign, more things, and the answer; below it are three numbers to choose from. */
import { SUM } from '../../classroom/homework/views';
import { box, called, digits, group, middle, panel, pressable, sprite, type ViewNode, withScript } from '../../kit';

const THING = 44;
/**
 * The middle line of the sum. Things, well and answer are placed on it by their middles; the sign
 * and "=" are raised by half their height, 24 and 34.
 */
const Y = 8 + SUM.things / 2;

/** Three rows of things, close together around their middle. */
const things = (number: 1 | 2, x: number): ViewNode => {
  // A row starts empty and has no width of its own, so its x is the middle line of the things. Row
  // 2 of the first number is nodeItem12.
  const row = (index: number) =>
    withScript(box({ name: `nodeItem${number}${index}`, width: 0, height: THING }), 'UIHVLayout', { itemSize: THING });
  // The outer layout runs downwards, with a step of 46 for rows of 44, which leaves 2 between
  // them.
  return withScript(group({ name: `nodeItemAll${number}`, x, y: Y }, [row(1), row(2), row(3)]), 'UIHVLayout', {
    horizon: false,
    itemSize: THING + 2,
  });
};

/**
 * The keys become the names of the child nodes, so renaming one breaks any lookup by that name.
 */
const FRAMES = { normal: 'card', correct: 'card_mint', wrong: 'card_pink' } as const;
const answer = (number: number) => {
  const size = { width: 124, height: 64 };
  const looks = Object.entries(FRAMES).map(([name, frame]) => called(name, panel(frame, size)));
  // The second answer is at the middle of the sum and the others 146 to each side, which leaves
  // 146 - 124 = 22 between them. All three frames lie on one another under the digits.
  return pressable(
    box({ name: `buttonAnswer${number}`, ...size, x: SUM.width / 2 + (number - 2) * 146, y: 178 }, [
      ...looks,
      called('answer', digits('0', 'math', 120, { x: 2, y: -4, height: 56, fontSize: 46 })),
    ]),
  );
};

export default group({}, [
  box({ name: 'nodeBox', width: SUM.width, height: SUM.height }, [
    things(1, 80),
    sprite(48, 48, { name: 'imageOperate', x: 156, y: Y - 24 }),
    things(2, 280),
    digits('=', 'math', 50, { x: 354, y: Y - 34, height: 68, fontSize: 54 }),
    panel('well', { name: 'imageNoAnswer', width: 96, height: 96, x: 460, y: Y, ...middle }),
    digits('', 'math', 120, { name: 'labelEndAnswer', x: 460, y: Y, height: 84, fontSize: 66, ...middle }),
    answer(1),
    answer(2),
    answer(3),
  ]),
]);
