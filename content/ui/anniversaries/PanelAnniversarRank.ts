/** The popularity of the characters: three on the podium, the others on a dark board on which their pale names glow. */
import { backButton, button, group, label, list, panel, ribbon, root } from '../../kit';
import { GROUND, hall, podium } from '../ranks/podium';
import { COLUMNS, LINE } from './ranking';

const BOARD = { width: 548, height: 470 };
/** The lines begin this far from the left edge of the board. */
const MARGIN = 26;

const head = (words: string, { x, width }: { readonly x: number; readonly width: number }) =>
  label(words, 'name', width, { x: MARGIN + x, y: 26, height: 38 });

export default root([
  hall,
  podium({ nodes: (place) => ({ head: `cc_spriteRankIcon${place}`, name: `cc_labelRank${place}` }) }),
  panel('dialog_lilac', { ...BOARD, centerX: 0, top: GROUND + 20 }, [
    head('名次', COLUMNS.rank),
    head('角色', COLUMNS.role),
    head('人气', COLUMNS.count),
    list('listRank', 5 * LINE.height, { cell: LINE, x: MARGIN, y: 70 }),
  ]),
  ribbon('最爱角色人气排名', { width: 400, top: 8 }),
  backButton({ name: 'btnClose', y: 48 }),
  group({ centerX: 0, bottom: 56 }, [
    panel('pill', { x: -268, y: -28, width: 300, height: 56 }, [
      label('我的排名', 'name', 120, { x: 14, y: 8, height: 40, fontSize: 23 }),
      label('', 'count', 150, { name: 'labelMyRank', x: 136, y: 8, height: 40 }),
    ]),
    button('好的', { name: 'buttonGo', x: 156, width: 200 }),
  ]),
]);
