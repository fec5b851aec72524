/** What the pages share on which a staff is freed piece by piece. */
import {
  atEdge,
  box,
  button,
  group,
  icon,
  image,
  kit,
  label,
  middleRow,
  panel,
  progress,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';

const CARD = { width: 540, height: 188 };
const BAR = { width: 400, height: 36 };

interface Page {
  readonly title: string;
  readonly place: string;
  readonly inside: readonly ViewNode[];
  /** Further buttons in the top left corner. */
  readonly corner?: readonly ViewNode[];
}
export const sealPage = ({ title, place, inside, corner = [] }: Page) =>
  root([
    image(`res/ui/pnl_collect_staff/${place}.jpg`, { centerX: 0, centerY: 0 }),
    ribbon(title, { tone: 'lilac', centerX: 22, top: 22 }),
    atEdge('nodeLeftTop', { left: 0, top: 0 }, [roundButton('back', { name: 'buttonClose', x: 48, y: 58 }), ...corner]),
    group({ centerX: 0, bottom: 0 }, inside),
  ]);

interface Condition {
  readonly chip: string;
  /** The icon of the game that gives the pieces. */
  readonly game: string;
  readonly words: ViewNode;
}
/** How many pieces there are, and the button that leads to the next one. */
export const condition = ({ chip, game, words }: Condition) =>
  panel('card', { name: 'nodeCondition', ...CARD, x: -CARD.width / 2, y: -CARD.height - 24 }, [
    image(`res/icon/${chip}.png`, { x: 16, y: 6, width: 72, height: 72 }),
    progress(BAR.width, 'pink', {
      name: 'barMaskProgress',
      countName: 'labelUnlockProgress',
      x: 98,
      y: 22,
      height: BAR.height,
      value: 0,
    }),
    image(icon(game), { x: 16, y: 84, width: 80, height: 80 }),
    words,
    button('立即前往', { name: 'buttonGo', width: 190, x: CARD.width - 112, y: 126 }),
  ]);
export const WORDS = { x: 102, y: 74, width: 214, height: 100 } as const;

/** A choice between diamonds and an ad, on a card. */
export const choice = (name: string, buttons: readonly ViewNode[]) => middleRow({ name, gap: 20, y: -118 }, buttons);

export const tip = (name: string, words: string, y: number) =>
  box({ name, width: 500, height: 44, x: -250, y }, [
    image(kit('pill'), { width: 500, height: 44 }),
    label(words, 'name', 480, { x: 10, y: 4, height: 36, fontSize: 22 }),
  ]);
