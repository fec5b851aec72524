/** The celebration for a complete suit: the doll stands in the light of a party, and the reward is in front of her. */
import {
  box,
  button,
  celebration,
  group,
  halo,
  icon,
  image,
  kit,
  label,
  middle,
  panel,
  ribbon,
  root,
  roundButton,
} from '../../kit';

/**
 * The width of the box, the reward panel and the place of the close button all depend on this. For
 * the pill, half - 95 = 155, so 155 units stay free on each side of its 190.
 */
const width = 500;
const half = width / 2;

/**
 * Later entries lie over earlier ones: the halo and the doily share the point 250, 270, and the
 * doll covers them. Her picture is anchored at its bottom middle, so her feet stay at y 446 even
 * if its height changes. The ribbon starts at 440 and hides the gap between her feet and the panel
 * at 470, so these three numbers belong together.
 */
export default root([
  celebration(130),
  box({ name: 'bg', width, height: 800, ...middle, centerX: 0, centerY: 0 }, [
    halo({ x: half, y: 270 }),
    image(kit('doily'), { x: half, y: 270, width: 400, height: 400, ...middle }),
    image('res/icon/suitPosed/15.png', {
      name: 'suitImage',
      x: half,
      y: 446,
      width: 322,
      height: 460,
      anchorX: 0.5,
      anchorY: 1,
    }),
    panel('dialog', { y: 470, width, height: 240 }, [
      label('', 'name', 420, { name: 'descLabel', x: 40, y: 52, height: 76, fontSize: 24, wordWrap: true }),
      panel('pill', { x: half - 95, y: 136, width: 190, height: 62 }, [
        image(icon('diamond'), { x: 30, y: 3, width: 56, height: 56 }),
        label('0', 'name', 84, { name: 'awardCount', x: 94, y: 10, height: 42, fontSize: 34, align: 'left' }),
      ]),
    ]),
    ribbon('套装集齐', { width: 330, top: 440 }),
    group({ x: half, y: 752 }, [
      button('领 取', { name: 'buttonGet', size: 'large', width: 200 }),
      button('3倍领取', { name: 'buttonAdvGet', size: 'large', width: 220, sign: 'video' }),
    ]),
    roundButton('close', { name: 'buttonClose', x: width - 20, y: 40 }),
  ]),
]);
