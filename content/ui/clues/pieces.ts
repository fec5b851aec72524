/** What the screens of the detective games share. */
import {
  button,
  called,
  hidden,
  holding,
  image,
  label,
  middle,
  panel,
  paper,
  pictureBox,
  pressable,
  ribbon,
  type ViewNode,
} from '../../kit';

/** The picture of a child. */
export const CARD = { width: 150, height: 200 };
const THING = 84;

/** The place of a thing, with its middle at x, y. */
export const thingIn = (name: string, x: number, y: number, size = THING): ViewNode =>
  pictureBox(size, size, { name, ...middle, x, y });

export const child = (name: string, x: number, y: number): ViewNode =>
  pictureBox(CARD.width, CARD.height, { name, ...middle, x, y });

const DIALOG = 520;
/** Three children, of whom the player chooses one. */
const choice = [1, 2, 3].map((place) => {
  const face = child(`buttonRole${place}`, DIALOG / 2 + (place - 2) * 162, 346);
  const focus = called(
    'focus',
    hidden(image('res/ui/clue_marks/focus.png', { ...middle, x: CARD.width / 2, y: CARD.height / 2 })),
  );
  return pressable(holding(face, [focus]), 1.04);
});

/** Asks who it was. `clue` is between the title and the children. */
export const question = (clue: readonly ViewNode[]): ViewNode =>
  paper({ width: DIALOG, height: 600, close: 'buttonClose' }, [
    ribbon('谁拿走了钥匙？', { width: 380, y: -30 }),
    panel('well', { width: DIALOG - 60, height: 150, x: 30, y: 66 }),
    label('线索：', 'name', 100, { x: 42, y: 72, height: 36, fontSize: 24, align: 'left' }),
    ...clue,
    ...choice,
    button('就选这位', { name: 'buttonSure', size: 'large', width: 220, x: DIALOG / 2, y: 526 }),
  ]);
