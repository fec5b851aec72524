/** The classroom: three rows of two desks in front of the blackboard, where new students introduce themselves. */
import {
  adFlag,
  backdrop,
  box,
  button,
  called,
  feature,
  group,
  hidden,
  image,
  label,
  otherGamesPlace,
  panel,
  pressable,
  progress,
  ribbon,
  root,
  roundButton,
  sprite,
  type ViewNode,
  withScript,
} from '../../kit';
import { giftBag } from '../gifts/giftBag';

/**
 * Pictures of this folder are png unless the caller says otherwise, as the backdrop does with
 * 'jpg'.
 */
const picture = (name: string, ending = 'png') => `res/ui/pnl_class_room/${name}.${ending}`;
/**
 * Where the students of each row are, seen from the middle of the screen. Their desks hide their feet. Every second row
 * is shifted, so that no head covers the desk behind it.
 */
const ROWS = [-72, 90, 252];
/**
 * Half the way between the two desks of a row, which are at -136 and 136 before the row is
 * shifted.
 */
const COLUMN = 136;
/**
 * How far a row is shifted: the first and the third to the left, the second to the right.
 */
const ASIDE = 62;
/** The room for a new student in front of the blackboard. */
const PLACE = 170;

const call = (seat: number) => {
  // Builds one face of the button. Both faces look the same and differ only in the name by which
  // code finds them, so each needs nodes of its own. The panel fills 48 of the 64 in height, which
  // leaves 8 above and below it that still belong to the box.
  const plus = (name: string) =>
    called(
      name,
      box({ width: 128, height: 64 }, [
        panel('card_gold', { width: 128, height: 48, y: 8 }, [
          adFlag(30, { x: 8, y: 7 }),
          label('立即加人', 'name', 84, { x: 40, y: 8, height: 30, fontSize: 18 }),
        ]),
      ]),
    );
  // The seat number is part of the name, so the button, nodeSeat and the student of one seat are
  // found by the same number.
  return pressable(
    box({ name: `buttonFindSeat${seat}`, width: 128, height: 64, y: -86 }, [plus('normal'), plus('strict')]),
  );
};
/**
 * The rows go from the back to the front, so a nearer row is drawn over the one behind it.
 */
const seats = ROWS.flatMap((y, row): ViewNode[] => [
  ...[-1, 1].map((side, column) => {
    // Seats count from 1, from left to right and then row by row: row 1, column 0 gives 1 * 2 + 0
    // + 1 = 3, and the last desk is 6.
    const seat = row * 2 + column + 1;
    // The first row has its desks at -136 - 62 = -198 and 136 - 62 = 74, the second at -74 and
    // 198. The order inside matters: the student, then the desk that hides the feet, then the
    // button in front of both.
    return group({ x: side * COLUMN + (row % 2 ? ASIDE : -ASIDE), y, scale: 0.8 }, [
      group({ name: `nodeSeat${seat}` }),
      image(picture(`desk_${row + 1}`), { x: -95, y: -56 }),
      call(seat),
    ]);
  }),
]);

/**
 * The same height as buttonStart, which is 250 wide in the middle, so these two and that one must
 * not show together. At -104 and 104 they keep 22 between them.
 */
const atDesks = { width: 186, y: 366 };

/**
 * The new students come before the seats and the gift bags after them, so desks cover the former
 * but not the latter. Both back buttons have the same place; nodeLeftTop2 starts hidden, and code
 * that shows it should hide nodeLeftTop.
 */
export default root([
  backdrop(picture('bg', 'jpg')),
  group({ centerX: 0, centerY: 0 }, [
    withScript(
      group(
        { name: 'nodeLayoutNewRole', y: -236, scale: 0.8 },
        [1, 2].map((place) =>
          box({ name: `nodeNewRole${place}`, width: PLACE, height: 0 }, [called('nodeSpine', group({ x: PLACE / 2 }))]),
        ),
      ),
      'UIHVLayout',
      { itemSize: PLACE, space: 10 },
    ),
    ...seats,
    giftBag(1, 244, -126),
    giftBag(2, -244, 32),
    giftBag(3, 244, 262),
    box({ width: 500, height: 52, x: -250, y: 292 }, [
      label('', 'onNight', 500, { name: 'labelOperateTips', height: 44, fontSize: 26 }),
    ]),
    button('开始上课', { name: 'buttonStart', size: 'large', width: 250, y: 366, textName: 'labelStart' }),
    button('我是学生', { name: 'buttonStartStudent', ...atDesks, x: -104 }),
    button('我是老师', { name: 'buttonStartTeacher', tone: 'mint', ...atDesks, x: 104 }),
  ]),
  ribbon('彩妆课堂', { width: 300, top: 16 }),
  group({ left: 0, top: 0 }, [
    group({ name: 'nodeLeftTop' }, [roundButton('back', { name: 'buttonClose', x: 48, y: 62 })]),
    hidden(group({ name: 'nodeLeftTop2' }, [roundButton('back', { name: 'buttonClose2', x: 48, y: 62 })])),
  ]),
  group({ right: 0, top: 0 }, [
    sprite(72, 72, { name: 'spriteRoleHead', x: -88, y: 26 }),
    sprite(80, 80, { name: 'gameIcon', x: -92, y: 112 }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    withScript(
      group({ name: 'nodeLayout', y: -60 }, [
        feature('yearbook', '新同学', { name: 'buttonGraduation' }),
        pressable(
          box({ name: 'buttonFind', width: 190, height: 84 }, [
            panel('pill', { width: 190, height: 72, y: 6 }),
            sprite(72, 72, { name: 'findRoleIcon', x: 6, y: 4 }),
            label('00:00', 'count', 96, { name: 'labelFindTime', x: 82, y: 8, height: 34 }),
            progress(96, 'mint', { name: 'barMaskFind', x: 82, y: 42, height: 22 }),
            adFlag(36, { name: 'findAdv', x: 162, y: -8 }),
          ]),
        ),
      ]),
      'UIHVLayout',
      { space: 30 },
    ),
  ]),
  group({ name: 'gridAdNode', right: 140, centerY: -222 }),
  otherGamesPlace({ left: 0, centerY: -402 }),
]);
