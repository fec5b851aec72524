/** What the pages share on which a staff is freed piece by piece. */
import {
  atEdge,
  backdrop,
  button,
  group,
  icon,
  image,
  middleRow,
  panel,
  progress,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';

const CARD = { width: 540, height: 188 };

interface Page {
  readonly title: string;
  readonly place: string;
  readonly inside: readonly ViewNode[];
  /** Further buttons in the top left corner. */
  readonly corner?: readonly ViewNode[];
}
export const sealPage = ({ title, place, inside, corner = [] }: Page) =>
  root([
    backdrop(`res/ui/pnl_collect_staff/${place}.jpg`),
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
    progress(400, 'pink', {
      name: 'barMaskProgress',
      countName: 'labelUnlockProgress',
      x: 98,
      y: 22,
      height: 36,
    }),
    image(icon(game), { x: 16, y: 84, width: 80, height: 80 }),
    words,
    button('立即前往', { name: 'buttonGo', width: 190, x: CARD.width - 112, y: 126 }),
  ]);
export const WORDS = { x: 102, y: 74, width: 214, height: 100 };

/** A choice between diamonds and an ad, on a card. */
export const choice = (name: string, buttons: readonly ViewNode[]) => middleRow({ name, gap: 20, y: -118 }, buttons);
