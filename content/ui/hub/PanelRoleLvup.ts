/*
 * Tells the player that a level was gained and shows what it brings: an amount of coins at once,
 * and a rate at which more are saved. Both itemCount and perSecValue start empty, so code has to
 * fill them. The caption makes the player read perSecValue as coins per minute.
 */
import { button, icon, image, kit, label, middle, panel, paper, ribbon } from '../../kit';

const width = 480;
const height = 560;
/**
 * The middle of the paper. The label of 240 starts 120 to its left, so it spans 120 to 360.
 */
const half = width / 2;

export default paper({ width, height, isParty: true }, [
  ribbon('等级提升', { tone: 'gold', width: 330, top: -26 }),
  image(kit('shine'), { x: half, y: 178, width: 280, height: 262, ...middle }),
  image(icon('coin'), { name: 'itemIcon', x: half, y: 166, width: 150, height: 150, ...middle }),
  label('', 'name', 240, { name: 'itemCount', x: half - 120, y: 246, height: 44, fontSize: 32 }),
  panel('card_gold', { x: 40, y: 312, width: 400, height: 92 }, [
    image(icon('coin'), { x: 18, y: 14, width: 60, height: 60 }),
    label('我每分钟帮你攒', 'body', 190, { x: 84, y: 24, height: 40, fontSize: 22 }),
    label('', 'name', 110, { name: 'perSecValue', x: 276, y: 22, height: 44, fontSize: 32 }),
  ]),
  button('太棒了', { name: 'buttonOk', size: 'large', width: 230, x: half, y: height - 82 }),
]);
