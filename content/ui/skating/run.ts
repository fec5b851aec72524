/** What the runs on the ice have in common: their bar, the texts that come and go, and the back button. */
import {
  asWideAsText,
  atEdge,
  backButton,
  box,
  button,
  countDown,
  type Extra,
  group,
  hidden,
  holding,
  icon,
  image,
  label,
  largestScreen,
  middle,
  panel,
  pictureBox,
  progress,
  root,
  type ViewNode,
} from '../../kit';

/** The marker moves over this many pixels. */
const WAY = 255;

/** How far the skater has come. */
const course = box({ x: -WAY / 2 - 4, y: 26, width: WAY + 8, height: 34 }, [
  progress(WAY + 8, 'pink', { name: 'barMask', height: 34 }),
  image('res/ui/skating/finish.png', { x: WAY - 14, y: -22, width: 52, height: 52 }),
  group({ x: 4, y: 17 }, [image(icon('skating'), { name: 'spritePosFlag', width: 54, height: 54, ...middle })]),
]);

interface Run {
  /** The nodes in the top bar beside the course; 0 is the middle of the screen. */
  readonly top?: readonly ViewNode[];
  /** Nodes that only this run has. */
  readonly own?: readonly ViewNode[];
  /** The nodes below the word for the result. */
  readonly result?: readonly ViewNode[];
}

export const runView = ({ top = [], own = [], result = [] }: Run): ViewNode =>
  root([
    box({ name: 'boxBackPanel', ...largestScreen }),
    atEdge('boxTop', { centerX: 0, top: 0 }, [course, ...top]),
    atEdge('spritePefect', { centerX: 0, top: 300 }, [image('res/ui/pnl_inside/text2.png', middle)]),
    ...own,
    group({ centerX: 0, top: 124 }, [holding(pictureBox(440, 170, { name: 'spriteResult', x: -220 }), result)]),
    countDown(-80),
    group({ centerX: 0, bottom: 0 }, [
      hidden(button('再来一次', { name: 'buttonAgain', size: 'large', width: 260, y: -96 })),
    ]),
    backButton({ y: 48, slider: 'nodeLeftTop' }),
  ]);

/** A counter on the right below the course. It is placed by the middle of its picture. */
export const counter = (name: string, picture: string, words: readonly ViewNode[]): ViewNode =>
  box({ name, width: 132, height: 52, x: 170, y: 110, anchorX: 22 / 132, anchorY: 0.5 }, [
    panel('pill', { width: 124, height: 46, x: 8, y: 3 }),
    image(picture, { x: 22, y: 26, width: 62, height: 62, ...middle }),
    ...words,
  ]);

/** What the player has to do. It pops up in the middle, and flies to its counter. */
export const request = (words: readonly ViewNode[]): ViewNode =>
  group({ centerX: 0, centerY: -110 }, [
    hidden(panel('dialog', { name: 'spriteRequest', width: 470, height: 150, ...middle }, words)),
  ]);

/** A word of the request, in a label that is as wide as its text. */
export const word = (words: string, extra: Extra = {}): ViewNode =>
  asWideAsText(label(words, 'body', 200, { fontSize: 29, height: 44, ...extra }), 200);
