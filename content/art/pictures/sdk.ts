/**
 * The pictures of the SDK's own interface. Its dialogs use the frames of the kit, so that they look like the game's.
 */
import { palette, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { stuck } from '../items/sticker';
import { letters, words } from '../letters';
import { pale, star4 } from '../motifs';
import type { Picture } from '../picture';
import { box, disc, down, each, filled, line, path, times } from '../svg';
import { button } from './buttons';
import { dialog, ribbon } from './frames';

const pathOf = (name: string) => `res/_cvsdk_ui/${name}.png`;

const close: Picture = {
  path: pathOf('native_adv_close'),
  width: 34,
  height: 34,
  draw: () =>
    disc(17, 17, 14, { fill: palette.ink, 'fill-opacity': 0.75, stroke: '#fff', 'stroke-width': 2 }) +
    line('M12,12 L22,22 M22,12 L12,22', '#fff', 3),
};

const tag: Picture = {
  path: pathOf('native_adv_tag'),
  width: 44,
  height: 24,
  draw: () =>
    path('M0,24 V9 Q0,0 9,0 H44 V24Z', { fill: palette.ink, opacity: 0.75 }) +
    words('广告', 23, 18.5, 17, '#fff', 'middle'),
};

/** An ad for a cake shop that does not exist: an awning, its name, and a counter with sweets and their baker. */
function sampleAd(): Picture {
  const width = 512;
  const height = 288;
  const stripe = 64;
  const awning = times(width / stripe, (place) =>
    path(`M${place * stripe},0 h${stripe} v26 a${stripe / 2},20 0 0 1 -${stripe},0Z`, {
      fill: place % 2 ? '#fff' : down(tones.pink.deep, tones.pink.main),
    }),
  );
  const sparks = each(
    [
      [104, 112, 20],
      [424, 78, 26],
      [462, 126, 16],
      [40, 138, 14],
    ],
    ([x, y, size]) => star4(x, y, size),
  );
  return {
    path: pathOf('sample_ad'),
    width,
    height,
    draw: () =>
      filled(width, height, down(tones.sky.main, tones.sky.light, tones.pink.light)) +
      sparks +
      awning +
      letters('云朵甜品', width / 2, 122, 62, tones.pink, -3) +
      stuck(own('rabbit', 'pearl', 'pink'), 408, 196, 115, 6) +
      box(0, 244, width, 44, 0, { fill: pale(tones.peach) }) +
      box(0, 240, width, 9, 0, { fill: '#fff' }) +
      stuck(emoji('birthday-cake'), 256, 203, 110) +
      stuck(emoji('cupcake'), 146, 216, 74, -6) +
      stuck(emoji('doughnut'), 62, 220, 68, -10),
  };
}

export default [
  dialog(pathOf('bg_01'), tones.pink),
  ribbon(pathOf('title_01'), tones.pink),
  { ...button('pink', 'normal'), path: pathOf('btn_01') },
  { ...button('lilac', 'normal'), path: pathOf('btn_02') },
  close,
  tag,
  sampleAd(),
] satisfies Picture[];
