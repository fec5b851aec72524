/** What several screens of the ladder show. */
import { icon, image, label, panel, pressable, type ViewNode } from '../../kit';

export const FOLDER = 'res/ui/pnl_pvp';

/** How many crystals the player has. A tap explains their use. */
export const crystals = (x: number, y: number): ViewNode =>
  pressable(
    panel('pill', { name: 'buttonCrystal', width: 132, height: 64, x, y }, [
      image(`${FOLDER}/icon_shuijing.png`, { x: 2, y: 3, width: 56, height: 56 }),
      label('0', 'count', 66, { name: 'labelCrystal', x: 56, y: 15, height: 32, fontSize: 24 }),
    ]),
  );

/** The theme of a match: the symbols of its two styles. */
export const theme: ViewNode = panel('card', { width: 330, height: 78, x: -165 }, [
  label('比赛主题：', 'name', 138, { x: 22, y: 19, height: 40, fontSize: 25 }),
  image(icon('star'), { name: 'tag1', x: 170, y: 7, width: 64, height: 64 }),
  image(icon('star'), { name: 'tag2', x: 244, y: 7, width: 64, height: 64 }),
]);
