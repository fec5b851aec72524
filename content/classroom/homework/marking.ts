/** The six screens for marking homework: the homework, three rows for the marks beside it, and the score below. */
import {
  backButton,
  backdrop,
  box,
  button,
  called,
  change,
  digits,
  group,
  holding,
  image,
  label,
  middle,
  panel,
  pressable,
  ribbon,
  root,
  type ViewNode,
  withScript,
} from '../../kit';

export const picture = (name: string, ending = 'png') => `res/ui/pnl_class_stage/${name}.${ending}`;

/** Code writes whose homework it is. */
export const title = ribbon('作业', { textName: 'labelTitle', width: 380, top: 14 });

/** The sheet with homework and marks, counted from the middle of the screen. */
const SHEET = { x: -282, y: -404, width: 564, height: 536 };
/** Below it, the score and its buttons. */
const SCORE_CARD = { x: -282, y: 144, width: 368, height: 340 };
const MARKS_X = 203;
/** The height of the middle row of marks, which is the same on every screen. */
const MIDDLE_ROW_Y = -136;
const STEP = 160;
/** The area for the homework. */
export const HOMEWORK = { x: -74, y: MIDDLE_ROW_Y, width: 384 };
/**
 * The code moves the first score from 253, 247 to the place of the score; that is counted from the middle of the
 * homework.
 */
const SCORES = { x: HOMEWORK.x - 253, y: HOMEWORK.y - 247 };
const SCORE = { x: -96 - SCORES.x, y: 232 - SCORES.y };

const look = (name: 'ok' | 'no') => {
  const face = image(picture(name), { width: 68, height: 68 });
  return [called('on', face), called('off', change(face, { alpha: 0.35, visible: false }))];
};
const markButton = (name: string, sign: 'ok' | 'no', x: number) =>
  pressable(box({ name, width: 68, height: 68, x, y: 18 }, look(sign)), 1.15);

interface Marking {
  /** What each row of marks is for. */
  readonly rows: readonly [string, string, string];
  /** The distance between two rows, by which the code moves the frame. */
  readonly step: 160 | 200;
  readonly isTeacher: boolean;
}

export function marking({ rows, step, isTeacher }: Marking, homework: readonly ViewNode[]): ViewNode {
  const scale = STEP / step;
  const row = (words: string, index: number) => {
    const number = index + 1;
    return group({ y: step * index - 200, scale: 1 / scale }, [
      label(words, 'name', 140, { x: -70, y: -66, height: 36, fontSize: 25 }),
      group({ name: `nodeCheck${number}` }, [
        markButton(`buttonOk${number}`, 'ok', -37),
        markButton(`buttonNo${number}`, 'no', 37),
      ]),
      group({ name: `nodeResult${number}`, y: 16 }, [
        called('correct', image(picture('correct'), { x: -48, y: -48 })),
        called('wrong', image(picture('wrong'), { x: -48, y: -48 })),
      ]),
    ]);
  };
  const frame = group({ name: 'nodeSelected' }, [
    panel('card_on', {
      x: -74 / scale,
      y: -76 / scale,
      width: 148,
      height: 152,
      scale: 1 / scale,
    }),
  ]);
  const sure = holding(
    button(isTeacher ? '公布成绩' : '确定', { name: 'buttonSure', size: 'large', width: 256, textName: 'labelSure' }),
    [
      image(picture('ok'), { name: 'spriteGou', x: 14, y: 12, width: 54, height: 54 }),
      image(picture('flower'), { name: 'spriteFlower', x: 14, y: 12, width: 54, height: 54 }),
    ],
  );
  const again = button('重新评分', { name: 'buttonChange', tone: 'lilac', width: 256 });

  return root([
    backdrop(picture('bg', 'jpg')),
    group({ centerX: 0, centerY: 0 }, [
      panel('card', SHEET),
      panel('card', SCORE_CARD, [
        image(picture('flower'), { x: 104, y: 20, width: 160, height: 160, alpha: 0.2 }),
        label('得分', 'name', SCORE_CARD.width, { y: 10, height: 36, fontSize: 26 }),
      ]),
      group({ x: HOMEWORK.x, y: HOMEWORK.y }, homework),
      group({ x: MARKS_X, y: MIDDLE_ROW_Y - (step - 200) * scale, scale }, [frame, ...rows.map(row)]),
      group(SCORES, [
        digits('100', 'class', 260, { name: 'labelScore', fontSize: 92, ...SCORE, ...middle }),
        isTeacher && digits('100', 'class', 260, { name: 'labelScoreChange', fontSize: 92, x: 253, y: 247, ...middle }),
      ]),
      group({ name: 'nodeSpine', x: 180, y: 470, scale: 0.98 }),
      isTeacher
        ? withScript(group({ name: 'nodeLayoutBtns', x: -96, y: 388 }, [again, sure]), 'UIHVLayout', {
            horizon: false,
            space: 12,
          })
        : group({ x: -96, y: 400 }, [sure]),
    ]),
    title,
    isTeacher && backButton({ x: 44, y: 56 }),
  ]);
}
