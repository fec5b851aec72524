/**
 * The parts of both balls: the pad with its pens, the card that shows who has come, and the things that the guests can
 * throw.
 */
import { penPicture, pens } from '../../dances/pens';
import {
  atEdge,
  box,
  button,
  group,
  hidden,
  image,
  label,
  middle,
  panel,
  plate,
  pressable,
  row,
  sprite,
  type ViewNode,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_dance/${name}.png`;

const BOARD = { width: 560, height: 548 };
const PEN = 64;
const PAD = 408;
const PAD_Y = 92;

const pen = (index: number) =>
  pressable(box({ name: `buttonColor${index}`, width: PEN, height: PEN }, [image(penPicture(index))]), 1.12);

/**
 * The board at the bottom edge, with everything that is drawn and pressed on it. Code lowers it at first. `words` hang
 * over its top edge.
 */
export const drawBoard = (words?: string): ViewNode =>
  atEdge('nodeDrawPanel', { centerX: 0, bottom: 0 }, [
    panel('dialog_lilac', { ...BOARD, centerX: 0, y: -BOARD.height + 14 }, [
      image(picture('pad'), { x: (BOARD.width - PAD) / 2 - 14, y: PAD_Y - 14 }),
      image(picture('begun_circle'), { ...middle, x: BOARD.width / 2, y: PAD_Y + PAD / 2 }),
      // The ring and the star of the chosen colour reach over the frame of the pad.
      row(
        { gap: 10, x: 26, y: 20 },
        pens.map((_, index) => pen(index)),
      ),
      box({ name: 'nodePad', width: PAD, height: PAD, ...middle, x: BOARD.width / 2, y: PAD_Y + PAD / 2 }),
      group({ name: 'nodeDrawCenter', x: BOARD.width / 2, y: PAD_Y + PAD / 2 }),
      words && plate('pill', words, 470, 40, { centerX: 0, y: -26, fontSize: 21 }),
      hidden(
        button('召 唤', {
          name: 'buttonOk',
          size: 'large',
          width: 220,
          x: BOARD.width / 2,
          y: 486,
          flag: 'spriteOkVideo',
        }),
      ),
      hidden(group({ name: 'nodeSelectColor' }, [image(picture('pen_chosen'), { x: -31, y: -33 })])),
    ]),
  ]);

/** The finished drawing flies here. */
export const drawingPlace: ViewNode = group({ name: 'nodePadEffect', centerX: 0, centerY: -60 });

const CARD = { width: 520, height: 262 };
const ICON = 168;
/** The card that shows who has come, and what will be danced. It opens from its middle. */
export const resultCard: ViewNode = group({ centerX: 0, bottom: 0 }, [
  hidden(
    group({ name: 'nodeResult', y: -170 }, [
      box({ ...CARD, centerX: 0, centerY: 0 }, [
        image(picture('result')),
        box({ width: ICON, height: ICON, centerX: 0, y: -104 }, [
          image(picture('dance_frame'), { x: -10, y: -10 }),
          sprite(ICON, ICON, { name: 'spriteDanceBg' }),
          sprite(118, 118, { name: 'spriteDanceIcon', x: 25, y: 25 }),
        ]),
        label('', 'onNight', 480, { name: 'labelRoleInfo', x: 20, y: 74 }),
        label('', 'onNight', 480, { name: 'labelDanceInfo', x: 20, y: 118 }),
        button('开始跳舞', { name: 'buttonDance', size: 'large', width: 250, x: CARD.width / 2, y: 212 }),
      ]),
    ]),
  ),
]);

type Cheer = 'stars' | 'hearts' | 'flowers' | 'envelope' | 'firework';
const CHEER = 92;
/** Three things that the player can throw to the dancers. The first button has the number `first`. */
export const cheerButtons = (name: string, first: number, cheers: readonly [Cheer, Cheer, Cheer]): ViewNode =>
  group({ centerX: 0, bottom: 0 }, [
    hidden(
      group(
        { name, y: -100 },
        cheers.map((cheer, index) =>
          pressable(
            box({ name: `buttonInteraction${first + index}`, width: CHEER, height: CHEER, x: (index - 1) * 132 }, [
              image(picture(`cheer_${cheer}`)),
            ]),
            1.14,
          ),
        ),
      ),
    ),
  ]);

/** Shows that the channel records the screen. */
export const recordingBadge: ViewNode = group({ right: 0, top: 0 }, [
  hidden(
    panel('pill', { name: 'nodeRecording', width: 118, height: 38, x: -134, y: 26 }, [
      image(picture('recording'), { x: 10, y: 9 }),
      label('录屏中', 'name', 78, { x: 32, y: 2, height: 32, fontSize: 20 }),
    ]),
  ),
]);
