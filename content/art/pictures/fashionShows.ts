/** The entrances to the fashion shows, and the screen on which the two opponents meet. */
import { tones } from '../../kit/theme/color';
import { signOf, themes } from '../../shows/themes';
import { DANCER, dancerOutline } from '../dancer';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { letters } from '../letters';
import { shaded, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { type BackstageLook, backstage, versus } from '../scenes/backstage';
import { blur, box, down, oval, path, times } from '../svg';

const FOLDER = 'res/ui/pnl_fashion_show';
const room = (path: string, look: BackstageLook): Picture => ({
  path,
  ...FULL_SCREEN,
  isSoft: true,
  draw: () => backstage(look),
});

/** A character who is not known yet, as tall as a doll: the shadow of a dancer in moonlight. */
function unknown(): string {
  const body = dancerOutline();
  return (
    path(body, { fill: '#fff', opacity: 0.6, filter: blur(9) }) +
    path(body, { fill: down('#a48df0', '#7d66d4', '#9a86e6'), stroke: '#fff', 'stroke-width': 4 }) +
    star4(104, 330, 22, '#fff', 0.75) +
    star4(226, 300, 16, '#fff', 0.6) +
    star4(176, 238, 13, '#fff', 0.7) +
    letters('?', 175, 96, 92, tones.gold)
  );
}

/** The gauge of a factor: five steps up to a star. */
const gauge = (name: string, width: number, height: number, fill: string, steps = ''): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width,
  height,
  draw: () => box(0, 0, width, height, width / 2, { fill }) + steps,
});
const STEPS = times(4, (i) => box(3, 259 * (0.2 + i * 0.2) - 1.5, 16, 3, 1.5, { fill: '#fff', opacity: 0.75 }));

export default [
  gauge('gauge_back', 30, 267, '#fff'),
  gauge('gauge_pink', 22, 259, down(tones.gold.main, tones.pink.main, tones.pink.light), STEPS),
  gauge('gauge_sky', 22, 259, down(tones.gold.main, tones.sky.main, tones.sky.light), STEPS),
  {
    path: `${FOLDER}/factor.png`,
    width: 74,
    height: 40,
    draw: () => box(2, 2, 70, 34, 17, { fill: shaded(tones.gold), stroke: '#fff', 'stroke-width': 3 }),
  },
  ...themes.map(({ sign }) => sticker(signOf(sign), emoji(sign))),
  // Replaces a part without its own picture.
  ...['crown', 'ribbon', 'womans-hat'].map((name, i) => sticker(`res/icon_part/toushi/1200${i + 1}.png`, emoji(name))),
  // The sign that a judge holds up.
  {
    path: `${FOLDER}/mark.png`,
    width: 80,
    height: 66,
    draw: () =>
      box(3, 3, 74, 58, 18, { fill: down('#fff', tones.pink.light), stroke: tones.pink.main, 'stroke-width': 4 }),
  },
  room('res/ui/pnl_card_main/art_01.jpg', { mine: tones.pink, hers: tones.lilac, cloth: tones.rose }),
  room('res/ui/pnl_fashion_show3/bg.jpg', {
    mine: tones.rose,
    hers: tones.peach,
    cloth: { light: '#ffd3c2', main: '#f98a84', deep: '#e05c6c', line: '#a03048' },
    motif: 'star',
  }),
  room('res/ui/pnl_fashion_show4/bg.jpg', { mine: tones.sky, hers: tones.mint, cloth: tones.lilac, motif: 'star' }),
  { path: `${FOLDER}/art_06.png`, ...DANCER, isSoft: true, draw: unknown },
  { path: `${FOLDER}/versus.jpg`, ...FULL_SCREEN, isSoft: true, draw: () => versus().back },
  {
    path: `${FOLDER}/versus_front.png`,
    ...FULL_SCREEN,
    isSoft: true,
    draw: () => versus().front,
  },
  {
    path: `${FOLDER}/vs.png`,
    width: 280,
    height: 220,
    draw: () =>
      oval(140, 110, 100, 70, { fill: '#fff', opacity: 0.55, filter: blur(14) }) +
      letters('V', 88, 166, 150, tones.rose, -8) +
      letters('S', 192, 172, 150, tones.sky, 8) +
      star4(38, 40, 40) +
      star4(248, 60, 30),
  },
  { path: `${FOLDER}/title.png`, width: 420, height: 110, draw: () => letters('最美女神', 210, 76, 74, tones.pink) },
  { path: `${FOLDER}/title3.png`, width: 420, height: 110, draw: () => letters('舞会公主', 210, 76, 74, tones.rose) },
  { path: `${FOLDER}/title4.png`, width: 420, height: 110, draw: () => letters('你搭我猜', 210, 76, 74, tones.sky) },
] satisfies Picture[];
