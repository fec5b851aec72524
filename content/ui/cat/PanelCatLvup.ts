/** The lucky cat as it will be at its next level, with the benefits and the price. */
import { box, button, icon, image, label, middle, palette, panel, paper, rays, ribbon, type ViewNode } from '../../kit';

const width = 480;
/**
 * The price and the button are placed from the bottom edge, at 690 - 86 = 604, and move along when
 * the height changes. The rows above have fixed heights.
 */
const height = 690;
const half = width / 2;

/** What increases, and by how much. */
const rise = (picture: string, words: string, name: string, y: number): ViewNode =>
  panel('card_gold', { x: 40, y, width: 400, height: 74 }, [
    image(icon(picture), { x: 14, y: 8, width: 54, height: 54 }),
    label(words, 'body', 180, { x: 78, y: 16, height: 40, align: 'left' }),
    label('', 'name', 130, { name, x: 256, y: 14, height: 44, fontSize: 32, color: palette.berry }),
  ]);

/**
 * The cat is anchored at its feet: it stands on y 354 and reaches up to 74, so a taller one grows
 * upwards and not into the first row at 388. The second row starts at 472, which leaves 10 below
 * the first.
 */
export default paper({ width, height, centerY: 20, close: 'buttonClose' }, [
  rays({ x: half, y: 196, width: 400, height: 400 }),
  box({ name: 'spriteCat', width: 280, height: 280, x: half, y: 354, anchorX: 0.5, anchorY: 1 }),
  rise('coin', '每分钟攒金币', 'descLabel1', 388),
  rise('pack_coin_2', '最多能存金币', 'descLabel2', 472),
  panel('pill', { width: 176, height: 60, x: 132, y: height - 86, ...middle }, [
    image(icon('coin'), { x: 10, y: 8, width: 42, height: 42 }),
    label('', 'count', 112, { name: 'costCount', x: 54, y: 8, fontSize: 30 }),
  ]),
  button('升 级', { name: 'buttonLvup', size: 'large', width: 190, x: 336, y: height - 86 }),
  ribbon('猫咪升级', { tone: 'gold', width: 330, top: -40 }),
]);
