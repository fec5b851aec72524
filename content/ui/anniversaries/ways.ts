/** The entry page of an anniversary: three cards, each with a button that leads to a feature. */
import {
  type ButtonOptions,
  button,
  hidden,
  icon,
  image,
  kit,
  label,
  middle,
  ofCard,
  panel,
  paper,
  plate,
  ribbon,
  type ViewNode,
} from '../../kit';

const CARD = { width: 500, height: 200, x: 26 };
/** From the top of one card to the next. */
const STEP = 214;

const FRAMES = ['card_pink', 'card_sky', 'card_gold'] as const;

/** The place of a card's button, or of the sign that replaces it. */
const ON_CARD = { width: 176, x: 372, y: 142, ...middle };

interface Way {
  readonly title: string;
  readonly line: string;
  readonly picture: ViewNode;
  readonly ways: readonly ViewNode[];
}

export const waysDialog = (title: string, ways: readonly Way[], note?: string): ViewNode => {
  const top = note ? 92 : 66;
  return paper({ width: CARD.width + 52, height: top + ways.length * STEP + 14, close: 'buttonClose' }, [
    ribbon(title, { top: -26 }),
    image(icon('birthday'), { x: 62, y: 16, width: 104, height: 104, rotation: -8, ...middle }),
    note && label(note, 'note', CARD.width, { x: CARD.x, y: 54, height: 30 }),
    ...ways.map((way, index) =>
      panel(FRAMES[index % FRAMES.length]!, { ...CARD, y: top + index * STEP }, [
        image(kit('shine'), { x: 118, y: 98, width: 190, height: 176, ...middle }),
        way.picture,
        label(way.title, 'name', 258, { x: 226, y: 22, height: 40, fontSize: 29 }),
        label(way.line, 'note', 258, { x: 226, y: 64, height: 30, fontSize: 19 }),
        ...way.ways,
      ]),
    ),
  ]);
};

export const wayButton = (options: ButtonOptions): ViewNode =>
  ofCard({ ...CARD, x: 0 }, button('前往', { ...ON_CARD, ...options }));
/** Replaces a button when there is nothing more to get. */
export const doneSign = (words: string): ViewNode =>
  hidden(plate('pill', words, 150, 50, { name: 'spriteTip', ...ON_CARD, fontSize: 23 }));
