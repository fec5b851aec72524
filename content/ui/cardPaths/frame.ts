/** What the ways of the card game share: clouds above and below the path, and the row of other ways. */
import { WAY } from '../../../src/features/card/paths/way';
import {
  backButton,
  box,
  called,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  list,
  middleRow,
  panel,
  pressable,
  root,
  screen,
  type ViewNode,
} from '../../kit';

const way = (name: string) => `res/ui/card_way/${name}.png`;
/** The path is between these two heights, and its edges are behind the clouds. */
const EDGES = { top: 48, bottom: 116 };
/** The clouds continue beyond the view, because very tall screens show more than that. */
const MARGIN = 160;

interface WayTab {
  readonly name: string;
  readonly icon: string;
  readonly words: string;
  /** The way on which the player is. */
  readonly isChosen?: boolean;
}
/** Leads to another way. Its first child marks the way on which the player is. */
const wayTab = ({ name, icon: sign, words, isChosen = false }: WayTab) =>
  pressable(
    box({ name, width: 92, height: 96 }, [
      called('chosen', image(way('chosen'), { x: -4, y: -8, visible: isChosen })),
      image(icon(sign), { x: 11, width: 70, height: 70 }),
      label(words, 'caption', 100, { x: -4, y: 64 }),
    ]),
    1.12,
  );

interface Frame {
  readonly tabs: readonly WayTab[];
  /** Code arranges the tabs again when it hides some. */
  readonly layout?: string;
  /** The free room above the path, for other things on the screen. */
  readonly head?: number;
  readonly over?: readonly ViewNode[];
}
export const wayPanel = ({ tabs, layout, head = 0, over = [] }: Frame) =>
  root([
    list('scrollView', 848, {
      cell: { width: screen.width, height: WAY.row },
      left: 0,
      right: 0,
      top: EDGES.top + head,
      bottom: EDGES.bottom,
    }),
    image(way('clouds_top'), { centerX: 0, top: head - 22 }),
    image(way('clouds_fill'), { centerX: 0, top: -MARGIN, width: WAY.width, height: MARGIN + head - 20 }),
    image(way('clouds_foot'), { centerX: 0, bottom: 0 }),
    image(way('clouds_fill'), { centerX: 0, bottom: -MARGIN, width: WAY.width, height: MARGIN + 2 }),
    backButton({ y: 52, slider: 'nodeLeftTop' }),
    group({ centerX: 0, bottom: 108 }, [middleRow({ name: layout, gap: 8 }, tabs.map(wayTab))]),
    ...over,
  ]);

/** The player's tickets, and the ticket that rises when it is spent. */
export const tickets: ViewNode = group({ right: 0, top: 0 }, [
  pressable(
    box({ name: 'buttonAddCard', width: 150, height: 64, x: -88, y: 52 }, [
      panel('pill', { x: 8, y: 9, width: 138, height: 46 }),
      image('res/icon/1007.png', { name: 'spriteIcon', x: -8, width: 64, height: 64 }),
      label('0', 'count', 62, { name: 'labelCount', x: 50, y: 17, height: 30 }),
      hidden(image(kit('add'), { name: 'spriteAdd', x: 112, y: 15 })),
    ]),
    1.06,
  ),
  hidden(
    box({ name: 'boxCostCardTicket', width: 110, height: 50, x: -140, y: 84 }, [
      image('res/icon/1007.png', { width: 50, height: 50 }),
      label('-1', 'onNight', 56, { x: 50, y: 8 }),
    ]),
  ),
]);
