/** The card hub: its hall, its title, and the doors to all features of the card game. */
import { cover, LEAF } from '../../cards/packArt/album';
import { smallPack } from '../../cards/packArt/front';
import { packLooks } from '../../cards/packArt/looks';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { candy } from '../candy';
import { emoji } from '../items/emoji';
import { sticker, stuck } from '../items/sticker';
import { letters } from '../letters';
import { crown, edged, shaded, softShadow, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { cardHall, floatingCard } from '../scenes/cardHall';
import { at, box, clipped, disc, down, line, moved, oval, path, times } from '../svg';

const FOLDER = 'res/ui/pnl_card_main';
const { gold, lilac, mint, pink, rose, sky } = tones;

const hall: Picture = {
  path: `${FOLDER}/bg.jpg`,
  ...FULL_SCREEN,
  draw: cardHall,
};

const title: Picture = {
  path: `${FOLDER}/title.png`,
  width: 330,
  height: 130,
  draw: () =>
    [
      floatingCard(40, 62, 76, -18),
      floatingCard(290, 62, 76, 18),
      letters('卡牌对战', 165, 92, 66, pink),
      crown(165, 18, 40),
      star4(66, 22, 20),
      star4(268, 28, 26),
    ].join(''),
};

const DOOR = { width: 262, height: 116 };
/** A door: a bright plate with its picture on the left, which is taller than the plate. */
const door = (name: string, words: string, tone: Tone, drawing: string): Picture => ({
  path: `${FOLDER}/${name}.png`,
  ...DOOR,
  draw: () =>
    [
      candy(3, 16, DOOR.width - 6, 92, 30, tone, { foot: 7, lights: false }),
      clipped(
        box(8, 20, DOOR.width - 16, 80, 26),
        times(5, (i) => star4(120 + i * 32, 34 + ((i * 37) % 56), 12 + ((i * 5) % 9), '#fff', 0.5)),
      ),
      drawing,
      letters(words, words.length > 2 ? 182 : 178, 76, words.length > 2 ? 38 : 46, tone),
    ].join(''),
});

const flag = at(
  100,
  42,
  0.44,
  0,
  line('M-20,50 V-50', '#fff', 18),
  line('M-20,50 V-50', gold.deep, 9),
  path('M-18,-48 L44,-24 L-18,2Z', {
    fill: shaded(rose),
    stroke: '#fff',
    'stroke-width': 6,
    'stroke-linejoin': 'round',
  }),
);

const doors = [
  door('draw', '抽卡', pink, smallPack(packLooks.kb_03, 86, 50, 84, 8) + smallPack(packLooks.kb_02, 50, 56, 96, -8)),
  door('stage', '闯关', gold, stuck(emoji('castle'), 58, 56, 94) + flag),
  door('pvp', '竞技场', lilac, stuck(emoji('trophy'), 56, 56, 92)),
  door('deal', '换卡', mint, floatingCard(40, 58, 78, -12) + floatingCard(88, 64, 78, 12)),
];

const [leafWidth, leafHeight] = LEAF;
const book: Picture = {
  path: `${FOLDER}/book.png`,
  width: 118,
  height: 134,
  draw: () =>
    at(
      59,
      64,
      116 / leafHeight,
      7,
      moved(
        -leafWidth / 2,
        -leafHeight / 2,
        box(8, 30, leafWidth, leafHeight, 30, softShadow(0.45, 14, palette.night)),
        box(-18, -18, leafWidth + 50, leafHeight + 36, 34, { fill: '#fff' }),
        box(12, 10, leafWidth + 6, leafHeight - 14, 20, {
          fill: down('#fff8e4', '#f3dcc0'),
          ...edged(gold, 6),
        }),
        clipped(box(-4, -4, leafWidth, leafHeight, 24), cover()),
      ),
    ),
};

/** The sign on the door to trades: two arrows that run round. */
const dealSign: Picture = {
  path: `${FOLDER}/deal_sign.png`,
  width: 54,
  height: 54,
  draw: () => {
    const arrow =
      line('M-15,-4 C-13,-18 12,-20 16,-4', '#fff', 6.5) +
      path('M6,-5 L25,-5 L16,8Z', { fill: '#fff', stroke: '#fff', 'stroke-width': 2, 'stroke-linejoin': 'round' });
    return [
      disc(27, 29, 23, softShadow(0.35, 2, palette.night)),
      disc(27, 27, 24, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 4 }),
      at(27, 26, 0.82, 0, arrow),
      at(27, 28, 0.82, 180, arrow),
    ].join('');
  },
};
const arenaSign = sticker(`${FOLDER}/pvp_sign.png`, emoji('trophy'));

/** The season's door: a lantern among the first snow. */
const season: Picture = {
  path: `${FOLDER}/season.png`,
  width: 118,
  height: 118,
  draw: () =>
    [
      disc(59, 58, 54, { fill: shaded(sky), stroke: '#fff', 'stroke-width': 6 }),
      clipped(
        disc(59, 58, 50),
        oval(59, 112, 70, 34, { fill: '#fff' }),
        times(7, (i) => disc(16 + i * 15, 18 + ((i * 29) % 50), 3.5, { fill: '#fff', opacity: 0.9 })),
      ),
      stuck(emoji('red-paper-lantern'), 44, 58, 66, -8),
      stuck(emoji('snowflake'), 84, 64, 50, 10),
    ].join(''),
};

/** The new-year sign of the season's door. */
const newYear: Picture = {
  path: `${FOLDER}/art_17.png`,
  width: 150,
  height: 60,
  draw: () => candy(4, 4, 142, 50, 22, rose, { lights: false }) + letters('新年之路', 75, 39, 28, gold),
};

export default [hall, title, ...doors, dealSign, arenaSign, book, season, newYear] satisfies Picture[];
