/** The frame of a sealed character's page: her place, what is seen in it, and a card with her keys below. */
import {
  box,
  button,
  type Extra,
  group,
  hidden,
  icon,
  image,
  label,
  middleRow,
  panel,
  progress,
  ribbon,
  root,
  roundButton,
  sprite,
  type ViewNode,
} from '../../kit';

export const CARD = { width: 540, height: 226 };
const INNER = { x: 22, width: CARD.width - 44 };

/** The film of the seal plays here, behind everything that can be pressed. */
export const nodeCenter = group({ name: 'nodeCenter' });

interface Page {
  /** The path of its background. */
  readonly place: string;
  /** What stands between the place and the title. */
  readonly scene?: readonly ViewNode[];
  readonly titles: readonly ViewNode[];
  readonly card: readonly ViewNode[];
  /** Room for the strip of other games. */
  readonly hasOtherGames?: boolean;
  readonly cardName?: string;
  readonly cardHeight?: number;
}

export const page = ({
  place,
  scene = [],
  titles,
  card,
  hasOtherGames = true,
  cardName,
  cardHeight = CARD.height,
}: Page) =>
  root([
    image(place, { centerX: 0, centerY: 0 }),
    ...scene,
    ...titles,
    group({ left: 0, top: 0 }, [roundButton('back', { name: 'buttonClose', x: 48, y: 58 })]),
    ...(hasOtherGames ? [group({ left: 0, centerY: -150 }, [sprite(0, 0, { name: 'spriteJumpOtherGameDrag' })])] : []),
    group({ centerX: 0, bottom: 0 }, [
      panel(
        'card',
        { name: cardName, width: CARD.width, height: cardHeight, x: -CARD.width / 2, y: -cardHeight - 18 },
        card,
      ),
    ]),
  ]);

export const title = (words: string, extra: Extra & { tone?: 'pink' | 'lilac' | 'gold' } = {}) =>
  ribbon(words, { centerX: 0, top: 22, ...extra });

/** How many keys she has, beside a picture of the key. */
export const keyBar = (key: string, tone: 'pink' | 'gold' | 'mint' | 'sky', y = 18) =>
  box({ ...INNER, height: 48, y }, [
    progress(INNER.width - 62, tone, { name: 'barMaskProgress', x: 62, y: 6, height: 36, value: 0 }),
    label('0/0', 'button', INNER.width - 62, { name: 'labelUnlockProgress', x: 62, y: 6, height: 36, fontSize: 22 }),
    image(`res/icon/${key}.png`, { x: -4, y: -10, width: 68, height: 68 }),
  ]);

interface Source {
  readonly picture: string;
  readonly words: string;
  readonly button: string;
  readonly go: string;
  readonly others?: readonly ViewNode[];
}
/** Where keys are won, and the way there. */
export const condition = ({ picture, words, button: name, go }: Source) =>
  box({ name: 'nodeCondition', ...INNER, height: 120, y: 86 }, [
    image(icon(picture), { x: 0, y: 16, width: 92, height: 92 }),
    label(words, 'body', 204, { x: 98, y: 8, height: 108, fontSize: 22, wordWrap: true, align: 'left' }),
    button(go, { name, width: 186, x: INNER.width - 94, y: 62 }),
  ]);

const buy = (name: string, price: number) => button(`${price}`, { name, tone: 'mint', cost: 'diamond', width: 196 });
const watch = (name: string) => button('免费契约', { name, tone: 'gold', sign: 'video', width: 236 });

/** Her contract, for diamonds or an ad. */
export const offer = (
  names: { node: string; layout: string; buy: string; adv: string },
  price: number,
  extra: Extra = {},
) =>
  box({ name: names.node, ...INNER, height: 76, ...extra }, [
    middleRow({ name: names.layout, gap: 20, x: INNER.width / 2 }, [buy(names.buy, price), watch(names.adv)]),
  ]);

/** Takes the place of the condition when she is awake. */
export const contractInfo = (line: ViewNode) =>
  hidden(
    box({ name: 'nodeInfo', ...INNER, height: 130, y: 78 }, [
      line,
      offer(
        { node: 'nodeContract', layout: 'layoutContract', buy: 'buttonBuyContract', adv: 'buttonAdvContract' },
        150,
        { x: 0, y: 46 },
      ),
    ]),
  );

/** She says something. It grows out of its tail, which points down to the left. */
export const bubble = (name: string, words: string, extra: Extra = {}) =>
  box({ name, width: 190, height: 96, anchorX: 0, anchorY: 1, ...extra }, [
    image('res/ui/seals/bubble.png', { width: 190, height: 112 }),
    label(words, 'body', 166, { x: 12, y: 8, height: 74, fontSize: 20, wordWrap: true }),
  ]);
