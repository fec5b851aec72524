/** The dialog in which a character can be won chip by chip. She stands on its edge and speaks. */
import {
  box,
  button,
  group,
  hidden,
  image,
  label,
  mask,
  middle,
  middleRow,
  panel,
  priced,
  rays,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

const FRAME = { width: 500, height: 330 };
const CHIP = { size: 78, gap: 88 };
const FIGURE = { width: 262, height: 374 };
const BUTTONS = 218;

interface Chips {
  readonly chip: string;
  /** The names of the nodes that show the chips. */
  readonly places?: readonly string[];
  /** The text of the button that calls the character. */
  readonly call?: string;
}
interface Offer extends Chips {
  /** The character's contract index. */
  readonly role: number;
  /** What the character says at first. */
  readonly words: string;
}
const FIVE = [1, 2, 3, 4, 5].map((place) => `spriteChip${place}`);

/** A place in which a chip is pale until the player has it. Code shows the chip itself. */
export const chipSlot = (chip: string, name: string, size: number, place: { x: number; y?: number }): ViewNode => {
  const skin = `res/icon/${chip}.png`;
  const centre = { ...middle, x: size / 2, y: size / 2 };
  const pale = Math.round(size * 0.775);
  return panel('well', { width: size, height: size, ...place }, [
    image(skin, { ...centre, width: pale, height: pale, alpha: 0.22 }),
    image(skin, { name, ...centre, width: size, height: size }),
  ]);
};

/** The chips, and the buttons for the next one, around the middle of a frame's top edge. */
export function chipBox({ chip, places = FIVE, call = '缔结契约' }: Chips): ViewNode[] {
  const xOf = (index: number) => (index - (places.length - 1) / 2) * CHIP.gap;
  const skin = `res/icon/${chip}.png`;
  const piece = (name: string, x = 0) =>
    image(skin, { name, x, width: CHIP.size, height: CHIP.size, ...middle, scale: 0.9 });
  return [
    group({ name: 'boxProgress', y: 96 }, [
      ...places.map((_, i) =>
        panel('well', { width: CHIP.size, height: CHIP.size, x: xOf(i) - CHIP.size / 2, centerY: 0 }, [
          image(skin, { ...middle, x: CHIP.size / 2, y: CHIP.size / 2, width: 62, height: 62, alpha: 0.22 }),
        ]),
      ),
      ...places.map((name, i) => piece(name, xOf(i))),
      hidden(piece('spriteChipAdd')),
    ]),
    middleRow({ gap: 22, y: BUTTONS - 42 }, [
      priced('增加', 300, { name: 'buttonAdd', countName: 'labelDiamondCount', size: 'large', width: 200 }),
      button('免费增加', { name: 'buttonAddAd', tone: 'gold', size: 'large', width: 200, flag: 'spriteAddAd' }),
    ]),
    hidden(button('确定', { name: 'buttonSure', size: 'large', width: 240, y: BUTTONS })),
    hidden(button(call, { name: 'buttonContract', size: 'large', width: 260, y: BUTTONS })),
  ];
}

export const chipOffer = ({ role, words, ...chips }: Offer): ViewNode =>
  root([
    mask(),
    box({ name: 'bg', ...FRAME, ...middle, centerX: 0, centerY: 90 }, [
      group({ name: 'nodeAll', x: FRAME.width / 2 }, [
        rays({ x: -96, y: -190, width: 470, height: 470 }),
        image(largeFigureOf(role), { ...FIGURE, x: -96 - FIGURE.width / 2, y: -366 }),
        box({ width: 236, height: 130, x: 14, y: -250 }, [
          image('res/ui/seals/bubble.png', { width: 236, height: 146 }),
          label(words, 'body', 206, { name: 'labelSuc', x: 15, y: 10, height: 100, fontSize: 23, wordWrap: true }),
        ]),
        panel('dialog', { ...FRAME, centerX: 0 }),
        ...chipBox(chips),
      ]),
      roundButton('close', { name: 'buttonClose', x: FRAME.width - 10, y: 10 }),
    ]),
  ]);
