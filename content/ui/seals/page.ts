/** The frame of a sealed character's page: her place, the things in it, and a card with her keys below. */
import {
  backButton,
  backdrop,
  box,
  button,
  type Extra,
  group,
  hidden,
  icon,
  image,
  label,
  middleRow,
  otherGamesPlace,
  panel,
  progress,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';

const CARD_WIDTH = 540;
const MARGIN = 22;
/** The room in a card. */
export const WIDTH = CARD_WIDTH - 2 * MARGIN;
const EDGE = 18;

/** A card at the bottom edge of the screen, or this far above it. */
export const card = (
  height: number,
  children: readonly ViewNode[],
  { name, above = EDGE }: { name?: string; above?: number } = {},
) =>
  panel('card', { name, width: CARD_WIDTH, height, x: -CARD_WIDTH / 2, y: -height - above }, [
    box({ x: MARGIN, width: WIDTH, height }, children),
  ]);

/** The film of the seal plays here, behind all buttons. */
export const nodeCenter = group({ name: 'nodeCenter' });

interface Page {
  /** The path of its background. */
  readonly place: string;
  /** The nodes between the place and the title. */
  readonly scene?: readonly ViewNode[];
  readonly titles: readonly ViewNode[];
  readonly cards: readonly ViewNode[];
  /** Room for the strip of other games. */
  readonly hasOtherGames?: boolean;
}

export const page = ({ place, scene = [], titles, cards, hasOtherGames = true }: Page) =>
  root([
    backdrop(place),
    ...scene,
    ...titles,
    backButton({ y: 58 }),
    hasOtherGames && otherGamesPlace({ left: 0, centerY: -150 }),
    group({ centerX: 0, bottom: 0 }, cards),
  ]);

export const title = (words: string, extra: Extra & { tone?: 'pink' | 'lilac' | 'gold' } = {}) =>
  ribbon(words, { top: 22, ...extra });

const CONDITION = 146;
/** How many keys the player has, beside a picture of the key. It stays when the card below it is replaced by magic. */
export const keyBar = (key: string, tone: 'pink' | 'gold' | 'mint' | 'sky') =>
  card(
    70,
    [
      progress(WIDTH - 62, tone, {
        name: 'barMaskProgress',
        countName: 'labelUnlockProgress',
        x: 62,
        y: 16,
        height: 36,
      }),
      image(`res/icon/${key}.png`, { x: -6, y: -2, width: 68, height: 68 }),
    ],
    { above: EDGE + CONDITION + 6 },
  );

interface Source {
  readonly picture: string;
  readonly words: string;
  readonly button: string;
  readonly go: string;
}
/** Where keys are won, what a key costs there, and the button that leads there. */
export const condition = ({ picture, words, button: name, go }: Source) =>
  card(
    CONDITION,
    [
      image(icon(picture), { y: 22 }),
      label(words, 'body', 200, { x: 104, y: 8, height: 92, fontSize: 22, wordWrap: true, align: 'left' }),
      label('每把需看广告或150钻石', 'body', 200, { x: 104, y: 104, height: 26, fontSize: 17, align: 'left' }),
      button(go, { name, width: 184, x: WIDTH - 92, y: 71 }),
    ],
    { name: 'nodeCondition' },
  );

/** The character's contract, for diamonds or an ad. */
export const offer = (
  names: { node?: string; layout: string; buy: string; adv: string },
  price: number,
  extra: Extra,
) =>
  box({ name: names.node, width: WIDTH, height: 76, ...extra }, [
    middleRow({ name: names.layout, gap: 20, x: WIDTH / 2 }, [
      button(`${price}`, { name: names.buy, cost: 'diamond', width: 196 }),
      button('免费契约', { name: names.adv, sign: 'video', width: 236 }),
    ]),
  ]);

/** Replaces the condition when the character is awake. */
export const contractInfo = (line: ViewNode) => {
  const names = {
    node: 'nodeContract',
    layout: 'layoutContract',
    buy: 'buttonBuyContract',
    adv: 'buttonAdvContract',
  };
  return hidden(card(CONDITION, [line, offer(names, 150, { y: 60 })], { name: 'nodeInfo' }));
};
