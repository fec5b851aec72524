/** The ranking of the arena: three on the podium, the others below, and the player's own place. */
import { backButton, called, group, label, list, panel, ribbon, root, sizeOf } from '../../kit';
import playerItem from '../../prefab/cardArena/RankCardPvpItem';
import { GROUND, hall, podium } from '../ranks/podium';

/**
 * A heading ends at 22 + 30 = 52, just above the list, which starts at 60.
 */
const head = (text: string, x: number, width: number) => label(text, 'count', width, { x, y: 22, height: 30 });

/**
 * The panel is held by its top and bottom, and the list inside it likewise, so a taller screen
 * shows more rows. The cell is measured from the item itself and follows a change of it. The
 * player's own place reaches up to 56 + 28 = 84, below the panel's end at 112.
 */
export default root([
  hall,
  podium({ sign: 'res/ui/pnl_card_pvp/wins.png' }),
  panel('dialog', { width: 548, centerX: 0, top: GROUND + 4, bottom: 112, height: 484 }, [
    head('排名', 38, 112),
    head('名字', 238, 158),
    head('胜利次数', 398, 104),
    list('scroll', 400, { x: 26, cell: sizeOf(playerItem), top: 60, bottom: 24 }),
  ]),
  ribbon('排行榜', { width: 250, top: 8 }),
  backButton({ name: 'btnClose', y: 48 }),
  group({ centerX: 0, bottom: 56 }, [
    panel('pill', { name: 'myRankItem', x: -190, y: -28, width: 380, height: 56 }, [
      called('name', label('', 'name', 360, { x: 10, y: 8, height: 40, fontSize: 23 })),
    ]),
  ]),
]);
