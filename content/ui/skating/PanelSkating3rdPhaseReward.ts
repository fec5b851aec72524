/** Fans become energy, which fills the great fan from below. Its cover shrinks while the energy grows. */
import {
  button,
  digits,
  group,
  image,
  kit,
  middle,
  middleRow,
  paper,
  plate,
  priced,
  ribbon,
  withScript,
} from '../../kit';

/**
 * The fan and its cover share this size and the same x and y, so the cover lies exactly on the
 * picture. Give both the same change, or an edge of the fan shows beside the cover.
 */
const FAN = { width: 240, height: 240 };

/**
 * The node nodeTarget is at the centre of the fan, 130 + 240 / 2 = 250 and 80 + 240 / 2 = 200, so
 * it has to move along with it. In the row below, two buttons of 204 with the gap of 30 take 438
 * of the paper's 500; a third would not fit.
 */
export default paper({ width: 500, height: 620, close: 'buttonClose' }, [
  ribbon('霁晖纨扇', { width: 320, y: -30 }),
  image('res/ui/skating/window.png', { x: 30, y: 58, width: 440, height: 273 }),
  image('res/ui/skating/greatFan.png', { ...FAN, x: 130, y: 80 }),
  withScript(image('res/ui/skating/greatFanShade.png', { name: 'barMask', ...FAN, x: 130, y: 80 }), 'UIBarMask', {
    progress: 1,
    style: 'vertical',
    reverse: true,
  }),
  group({ name: 'nodeTarget', x: 250, y: 200 }),
  plate('pill', '0/100', 190, 50, { x: 155, y: 344, textName: 'labelProgress', fontSize: 26 }),
  group({ name: 'nodeFan', x: 250, y: 432 }, [
    image('res/ui/skating/fan.png', { x: -50, width: 72, height: 72, ...middle }),
    image(kit('bar_back'), { x: -8, y: -24, width: 116, height: 50 }),
    digits('0', 'over', 120, { name: 'labelFanNum', ...middle, x: 50, y: -4, height: 52, fontSize: 40 }),
  ]),
  // At most two of them are visible at a time.
  middleRow({ gap: 30, x: 250, y: 513 }, [
    priced('注入能量', 100, { name: 'buttonInject', width: 204 }),
    button('免费注入', { name: 'buttonInjectAd', sign: 'video', width: 204 }),
    button('好的', { name: 'buttonSure', width: 200 }),
    button('召唤', { name: 'buttonCall', tone: 'gold', width: 200 }),
  ]),
]);
