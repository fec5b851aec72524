/** What all pages with the doll on her stage share. */
import {
  atEdge,
  backButton,
  backdrop,
  box,
  list,
  plate,
  ribbon,
  root,
  type Size,
  screen,
  sheet,
  type ViewNode,
} from '../../kit';

/** The sky behind the stage. It is centred, like the doll. */
export const sky = backdrop('res/ui/bg/suit_bg.jpg');

/** A drag here turns the doll. */
export const touchArea = (bottom: number) =>
  box({ name: 'touchNode', width: screen.width, height: 700, left: 0, right: 0, top: 0, bottom });

/** As wide as the widest screen. */
const WIDTH = screen.maxWidth;

/** The parts below the doll, in rows that scroll sideways. Code slides them in. `more` may be anywhere in `SHELF`. */
export function partsBelow(cell: Size, rows: number, more: readonly ViewNode[] = []) {
  const height = cell.height * rows + 36;
  const parts = list('reuseScrollParts', 552, {
    cell,
    columns: rows,
    vertical: false,
    isSpread: true,
    y: 24,
  });
  return box({ width: WIDTH, height, centerX: 0, bottom: 0 }, [
    box({ name: 'bottomNode', width: WIDTH, height }, [sheet(height, { name: 'imagePartBg' }), parts, ...more]),
  ]);
}
/** The place of buttons below parts that code has lifted for them, in the coordinates of `partsBelow` with two rows. */
export const BUTTONS = { x: WIDTH / 2, y: 246 };

/** A note on the edge of the sheet, beside the doll's feet. */
export const note = (words: string, y = -34) => {
  const width = 40 + 21 * words.length;
  return plate('card_gold', words, width, 50, { name: 'spriteTips', x: 102, y, fontSize: 21 });
};

interface Preview {
  /** Without it, code writes the title into the label "cc_labelSuit". */
  readonly title?: string;
  readonly below: ViewNode;
  readonly more?: readonly ViewNode[];
}
/** A page that only shows the rewards of a feature. */
export const preview = ({ title = '', below, more = [] }: Preview): ViewNode =>
  root([
    sky,
    touchArea(296),
    below,
    atEdge('topNode', { centerX: 22, top: 14 }, [ribbon(title, { textName: 'labelSuit', width: 390 })]),
    backButton({ y: 52, slider: 'topLeftNode' }),
    ...more,
  ]);

export const SUIT_PART = { width: 130, height: 130 };
