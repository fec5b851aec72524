/**
 * The fire and the water trial: their places, the drops that spell a sentence, and the messengers who lend the powers.
 */
import { type Tone, tones } from '../../kit/theme/color';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { inCircle } from '../arranged';
import { sticker } from '../items/sticker';
import { letters } from '../letters';
import { eyeLights } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { sparkles } from '../scenes/nature';
import { fireTemple, waterGrotto } from '../scenes/trialPlaces';
import { at, disc, down, moved, path, round } from '../svg';

const { gold, lilac, mint, pink, rose, sky } = tones;

const place = (name: string, draw: () => string): Picture => ({
  path: `res/ui/bg/${name}.jpg`,
  ...FULL_SCREEN,
  draw,
});

const DROP = 'M0,-50 C8,-30 40,-8 40,16 C40,38 22,50 0,50 C-22,50 -40,38 -40,16 C-40,-8 -8,-30 0,-50Z';
const drop = (index: number, sign: string, { light, main, deep }: Tone): Picture =>
  sticker(
    `res/icon/power_test_water${index + 1}.png`,
    () =>
      path(DROP, { fill: down('#f4ffff', light, main, deep) }) +
      eyeLights(-16, -14, 22) +
      letters(sign, 0, 33, 46, tones.sky),
    128,
  );
const SIGNS: readonly (readonly [sign: string, tone: Tone])[] = [
  ['我', sky],
  ['爱', pink],
  ['澈', mint],
  ['王', gold],
  ['子', lilac],
];

// The messengers, each in a ring of her element.

const MESSENGER = { width: 400, height: 540 };
const FIGURE = { x: 42, y: 40, width: 330 };
const FLAME = 'M0,0 C-26,-20 -26,-58 -4,-104 C-2,-86 6,-80 12,-92 C32,-56 26,-20 0,0Z';
const flame = () =>
  path(FLAME, { fill: down('#ffe27a', '#ff9a4c', '#ff6f93') }) +
  at(0, -4, 0.55, 0, path(FLAME, { fill: down('#fffbe0', '#ffd25c') }));
const water = () =>
  path(DROP, { transform: 'translate(0 -44) scale(.7)', fill: down('#ffffff', sky.light, '#7cd4f4') });

const messenger = (name: string, character: number, glow: string, ray: () => string): Picture => ({
  path: `res/ui/pnl_power_test/${name}.png`,
  ...MESSENGER,
  draw: () => {
    const x = MESSENGER.width / 2;
    const y = 214;
    return (
      disc(x, y, 200, { fill: round(['#ffffff/.95', `${glow}/.8`, `${glow}/0`]) }) +
      moved(
        x,
        y,
        inCircle(18, (index) => at(0, -136, index % 2 ? 0.42 : 0.56, 0, ray())),
      ) +
      sparkles(name.length, 16, MESSENGER.width, MESSENGER.height - 120)
    );
  },
  paste: [{ file: `content/taken/${largeFigureOf(character)}`, ...FIGURE }],
});

export default [
  place('trial_fire_bg', fireTemple),
  place('trial_water_bg', waterGrotto),
  ...SIGNS.map(([sign, tone], index) => drop(index, sign, tone)),
  messenger('messenger_fire', 101, rose.light, flame),
  messenger('messenger_water', 102, '#a8ecff', water),
] satisfies Picture[];
