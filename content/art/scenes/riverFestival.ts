/** A morning at the river, between bamboo and silk balls, with a wooden terrace in front. */
import { type Tone, tones } from '../../kit/theme/color';
import { dice, mix } from '../../models/shape/numbers';
import { bow, heart, shaded } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import { at, blur, box, down, each, filled, group, line, mirrored, moved, oval, path, times } from '../svg';
import { pennants } from './furniture';
import { cloud, sparkles, sunGlow } from './nature';
import { bamboo } from './sealPlaces';

const SHORE = 700;
const TERRACE = 930;
/** Beside the back button of the narrowest screen. */
const SACHET = 212;

const hills = (y: number, height: number, count: number, colors: readonly [string, string]) =>
  times(count, (index) =>
    oval(((index + 0.5) * W) / count, y + 30, (W / count) * 0.86, height * (index % 2 ? 0.74 : 1), {
      fill: down(...colors),
    }),
  );

/** A boat with the head of a friendly dragon. */
const boat = (tone: Tone) =>
  oval(0, 22, 96, 9, { fill: '#3c8ca8', opacity: 0.3 }) +
  path('M-92,-6 C-60,10 50,10 78,-12 C78,14 52,26 0,26 C-52,26 -80,18 -92,-6Z', { fill: shaded(tone) }) +
  path('M62,4 C70,-14 62,-34 78,-46 C96,-56 114,-42 110,-30 C104,-24 96,-26 92,-22 C90,-8 88,2 78,10Z', {
    fill: down('#d0f8b8', '#68cc88'),
  }) +
  oval(92, -40, 4, 5, { fill: '#5a3450' }) +
  line('M74,-46 C68,-58 76,-66 82,-62 M84,-50 C82,-62 92,-68 96,-62', tones.gold.main, 6) +
  times(4, (index) => heart(-54 + index * 32, 10, 13, { fill: '#fff', opacity: 0.85 }));

/** A ball of silk on a cord. */
const sachet = (x: number, tone: Tone) =>
  path(`M${x},0 V150`, { stroke: tones.gold.main, 'stroke-width': 4 }) +
  at(
    x,
    150,
    0.9,
    0,
    each([-9, 0, 9], (dx) => line(`M${dx},34 C${dx - 3},52 ${dx + 3},62 ${dx},80`, tone.main, 5)),
    path('M0,-4 C26,-4 38,10 32,26 C26,40 -26,40 -32,26 C-38,10 -26,-4 0,-4Z', { fill: shaded(tone) }),
    heart(0, 18, 26, { fill: '#fff', opacity: 0.9 }),
    bow(0, -4, 34, tones.gold),
  );

function terrace(): string {
  const planks = times(8, (index) => {
    const near = index / 8;
    const far = (index + 1) / 8;
    const top = mix(TERRACE, H, near ** 1.5);
    const end = mix(TERRACE, H, far ** 1.5);
    return box(0, top, W, end - top - 3, 3, { fill: down('#ffe6c2', '#f6cc9c') });
  });
  return (
    box(0, TERRACE - 6, W, H - TERRACE + 6, 0, { fill: '#dba06c' }) +
    planks +
    oval(MIDDLE, TERRACE + 120, 330, 70, { fill: '#fff', opacity: 0.35, filter: blur(18) })
  );
}

export function riverFestival(): string {
  const roll = dice(29);
  const waves = times(22, () =>
    line(`M${roll() * W},${SHORE + 24 + roll() * 190} q16,-9 32,0 t32,0`, '#fff', 4, { opacity: 0.55 }),
  );
  const grove = bamboo(20, 26, 2) + bamboo(62, 20, -2) + bamboo(100, 24, 3);
  return (
    filled(W, SHORE, down('#a4dcff', '#d0f0fa', '#f2fbe6', '#fff4d4')) +
    sunGlow(MIDDLE, 440, 380) +
    cloud(190, 250, 88, 0.9) +
    cloud(600, 170, 110, 0.9) +
    cloud(520, 400, 66, 0.8) +
    hills(SHORE - 60, 150, 4, ['#c8ecd8', '#a4dcc4']) +
    hills(SHORE, 110, 5, ['#bcecac', '#84d09c']) +
    box(0, SHORE, W, TERRACE - SHORE, 0, { fill: down('#c8f4f4', '#84d4ec', '#64b8e4') }) +
    waves +
    at(250, SHORE + 44, 0.8, 0, boat(tones.rose)) +
    moved(560, SHORE + 96, mirrored(boat(tones.gold))) +
    group({ transform: `translate(0 ${TERRACE}) scale(1.3)` }, grove) +
    group({ transform: `translate(${W} ${TERRACE}) scale(-1.3 1.3)` }, grove) +
    terrace() +
    pennants(-20, 60, W + 20, 60, 11) +
    sachet(SACHET, tones.pink) +
    sachet(W - SACHET, tones.lilac) +
    sparkles(17, 22, W, 640, 60)
  );
}
