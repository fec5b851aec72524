/** What is around the cards during a fight: the ground, its banners, and the signs of power. */
import { type Tone, tones } from '../../kit/theme/color';
import type { Mood } from '../../people/moods';
import { drawPortrait } from '../../people/person';
import { letters } from '../letters';
import { heart, rimmed, shaded, softShadow, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { burst } from '../polygons';
import { cardRing, MEETING, morningHalf } from '../scenes/cardRing';
import { cloud } from '../scenes/nature';
import { across, at, disc, down, each, line, moved, onBothSides, path, round, times } from '../svg';
import { GUIDING_FAIRY } from './guide';

const { gold, lilac, mint, peach, pink, sky } = tones;
const FOLDER = 'res/ui/pnl_card_fighting';

/** A swallow-tailed band of light with big words on it. */
function banner(name: string, words: string, tone: Tone, size = 78): Picture {
  const width = 520;
  const height = 150;
  const spark = (x: number, y: number, large: number) => star(x, y, large, rimmed(gold, 8), 12);
  return {
    path: `${FOLDER}/${name}.png`,
    width,
    height,
    draw: () => {
      const band = 'M10,44 H510 L478,82 L510,120 H10 L42,82Z';
      return (
        path(band, { ...softShadow(0.35, 5), transform: 'translate(0 6)' }) +
        path(band, { fill: shaded(tone), stroke: '#fff', 'stroke-width': 7, 'stroke-linejoin': 'round' }) +
        line('M48,56 H472 M48,108 H472', '#fff', 3, { opacity: 0.6, 'stroke-dasharray': '2 10' }) +
        spark(66, 42, 34) +
        spark(452, 122, 30) +
        star4(96, 118, 24) +
        star4(424, 40, 26) +
        letters(words, width / 2, 82 + size * 0.35, size, tone)
      );
    },
  };
}

/** A splash of light with the name of a card's skill. */
const splash: Picture = {
  path: `${FOLDER}/skill.png`,
  width: 440,
  height: 110,
  draw: () => {
    const shape =
      'M14,62 L58,44 L40,18 L112,26 L150,6 L190,22 L300,8 L338,26 L412,14 L396,42 L430,58 L392,74 L404,96 L330,88 L286,104 L236,90 L130,102 L104,86 L30,94 L50,72Z';
    return (
      path(shape, { ...softShadow(0.4, 4), transform: 'translate(0 5)' }) +
      path(shape, { fill: '#fff', stroke: '#fff', 'stroke-width': 12, 'stroke-linejoin': 'round' }) +
      path(shape, { fill: across(pink.main, lilac.main, sky.main), 'stroke-linejoin': 'round' }) +
      star4(372, 28, 24) +
      star4(72, 84, 20)
    );
  },
};

/** Like the spark when two toys collide. */
const versus: Picture = {
  path: `${FOLDER}/vs.png`,
  width: 300,
  height: 280,
  draw: () =>
    moved(
      150,
      140,
      path(burst(136, 96, 14), { ...softShadow(0.4, 6), transform: 'translate(0 6)' }),
      path(burst(132, 92, 14), { fill: '#fff', stroke: '#fff', 'stroke-width': 10, 'stroke-linejoin': 'round' }),
      path(burst(126, 88, 14), {
        fill: round([gold.light, gold.main, gold.deep]),
        stroke: gold.line,
        'stroke-width': 3,
      }),
      path(burst(96, 70, 14), { fill: round(['#fff', gold.light]), opacity: 0.8 }),
      letters('VS', 0, 46, 124, pink, -6),
      heart(-92, -66, 34, { fill: shaded(pink), stroke: '#fff', 'stroke-width': 10 }, -16),
      star(94, 70, 40, { fill: shaded(sky), stroke: '#fff', 'stroke-width': 10 }),
    ),
};

/** An arrow that shows whether a card would make the line-up stronger. */
const arrow = (name: string, tone: Tone, turn: number): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 28,
  height: 28,
  draw: () => at(14, 14, 0.27, turn, path('M0,-44 L42,4 H18 V40 H-18 V4 H-42Z', rimmed(tone, 10))),
});

/** Two laurels of petals around the text of a result. */
function result(name: string, words: string, tone: Tone): Picture {
  const leaf = (angle: number) =>
    at(
      -178 * Math.sin(angle) ** 0.8,
      84 - 150 * Math.cos(angle) * 0.55,
      0.5,
      -angle * 50 - 20,
      path('M0,40 C-34,20 -30,-24 0,-46 C30,-24 34,20 0,40Z', {
        fill: down('#fff', tone.light, tone.main),
        stroke: tone.line,
        'stroke-width': 5,
      }),
    );
  const side = each([0.75, 1.05, 1.35, 1.65, 1.95], leaf);
  const golden = rimmed(gold, 7);
  return {
    path: `${FOLDER}/${name}.png`,
    width: 460,
    height: 210,
    draw: () =>
      moved(230, 36, onBothSides(side)) +
      star(230, 34, 58, golden) +
      star(168, 50, 36, golden, -14) +
      star(292, 50, 36, golden, 14) +
      letters(words, 230, 160, 104, tone),
  };
}

/** The fairy of the guides, in a good mood and in a kind one. */
const fairy = (name: string, mood: Mood, tone: Tone): Picture => ({
  path: `${FOLDER}/fairy_${name}.png`,
  width: 170,
  height: 170,
  draw: () =>
    at(
      85,
      90,
      1.6,
      0,
      disc(0, 3, 47, softShadow(0.35, 2)),
      disc(0, 0, 47, { fill: '#fff', stroke: gold.deep, 'stroke-width': 2 }),
      disc(0, 0, 42, { fill: round(['#fff', tone.light, tone.main], 0.5, 0.35, 0.85) }),
      drawPortrait(GUIDING_FAIRY, mood),
    ),
});

/** A chain of pearls between the two pieces of a card. */
const pearls: Picture = {
  path: `${FOLDER}/line.png`,
  width: 420,
  height: 20,
  draw: () =>
    times(22, (index) => disc(10 + index * 19, 10, 6, { fill: '#fff', stroke: gold.main, 'stroke-width': 2.5 })),
};

/** The ground on which guardians stand in the sky. */
const ground: Picture = {
  path: `${FOLDER}/cloud.png`,
  width: 190,
  height: 80,
  isSoft: true,
  draw: () => cloud(92, 52, 72, 0.95),
};

export default [
  fairy('proud', 'laughing', pink),
  fairy('cheering', 'winking', sky),
  pearls,
  ground,
  { path: 'res/ui/bg/card_ring.jpg', ...FULL_SCREEN, draw: cardRing },
  { path: `${FOLDER}/morning.png`, width: MEETING.width, height: MEETING.height, draw: morningHalf, isSoft: true },
  banner('round_01', '第一回合', sky),
  banner('round_02', '第二回合', lilac),
  banner('round_03', '最后一回合', pink, 70),
  banner('round_won', '赢啦！', pink),
  banner('round_lost', '差一点点', sky, 70),
  versus,
  splash,
  result('won', '胜利', pink),
  result('lost', '再来一次', sky),
  arrow('stronger', mint, 0),
  arrow('weaker', peach, 180),
] satisfies Picture[];
