/** The paper of the picture scrolls, between its two rollers. */
import { group, image, panel, type ViewNode } from '../../kit';

const PAPER = { width: 552, height: 776 };
const MARGIN = 12;
/** How far the landscape is from the edges of the paper. */
export const PAGE = { x: MARGIN, y: MARGIN, width: PAPER.width - 2 * MARGIN, height: PAPER.height - 2 * MARGIN };

const roller = (y: number) => image('res/ui/pnl_collect_role/roller.png', { x: -288, y });

export const scrollPaper = (pages: readonly ViewNode[], name?: string): ViewNode =>
  group({ name, centerX: 0, centerY: -6 }, [
    panel('card', { ...PAPER, centerX: 0, centerY: 0 }, pages),
    roller(-PAPER.height / 2 - 30),
    roller(PAPER.height / 2 - 28),
  ]);
