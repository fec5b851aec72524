/** The arena of the card game: its backdrop, the tags of the opponents, and the sign between two players. */
import { type Tone, tones } from '../../kit/theme/color';
import { degrees } from '../../models/shape/numbers';
import { around } from '../arranged';
import { digits } from '../letters';
import { crown, edged, rich, rimmed, shaded, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { arena } from '../scenes/arena';
import { at, box, disc, down, moved, onBothSides, path, ring, times } from '../svg';

const { pink, gold, mint, sky, rose, lilac } = tones;

const word = (text: string, x: number, y: number, size: number, tone: Tone) =>
  `<text x="${x}" y="${y}" text-anchor="middle" font-family="ZCOOL KuaiLe" font-size="${size}" fill="#fff" ` +
  `stroke="${tone.line}" stroke-width="${size / 5}" paint-order="stroke" stroke-linejoin="round">${text}</text>`;

/** How strong an opponent is: a ribbon with one, two or three stars and a word. */
const tag = (name: string, text: string, stars: number, tone: Tone): Picture => ({
  path: `res/ui/pnl_card_pvp/${name}.png`,
  width: 84,
  height: 44,
  draw: () =>
    path('M4,14 H80 L74,27 L80,40 H4 L10,27Z', {
      fill: rich(tone),
      stroke: '#fff',
      'stroke-width': 2.5,
      'stroke-linejoin': 'round',
    }) +
    word(text, 42, 34, 19, tone) +
    times(stars, (index) => star(42 + (index - (stars - 1) / 2) * 18, 9, 18, rimmed(gold, 9))),
});

/** Covers an opponent who was beaten: a laurel wreath, and nothing sad. */
const beaten: Picture = {
  path: 'res/ui/pnl_card_pvp/beaten.png',
  width: 132,
  height: 132,
  draw: () =>
    disc(66, 66, 62, { fill: '#fff', opacity: 0.62 }) +
    onBothSides(
      times(7, (index) => {
        const angle = 150 - index * 17;
        const leaf = path('M0,0 Q4,-13 20,-13 Q17,2 0,0Z', rimmed(mint, 1.6));
        return at(66 + Math.sin(degrees(angle)) * 50, 66 - Math.cos(degrees(angle)) * 50, 1, angle - 90, leaf);
      }),
      132,
    ) +
    crown(66, 42, 40) +
    word('已战胜', 66, 84, 27, pink),
};

/** Two stars that meet, with the letters between them. */
const versus: Picture = {
  path: 'res/ui/pnl_card_pvp/versus.png',
  width: 120,
  height: 120,
  draw: () =>
    star(60, 60, 116, rimmed(gold, 3), 12) +
    star(60, 60, 92, { fill: shaded(rose), stroke: '#fff', 'stroke-width': 4 }, -8) +
    digits('VS', 60, 76, 42, {
      fill: '#fff',
      stroke: rose.line,
      'stroke-width': 8,
      'paint-order': 'stroke',
      'stroke-linejoin': 'round',
    }) +
    star4(14, 20, 22) +
    star4(106, 98, 18),
};

/** Two arrows: give and take. */
const exchange: Picture = {
  path: 'res/ui/pnl_card_pvp/exchange.png',
  width: 120,
  height: 120,
  draw: () => {
    const arrow = (tone: Tone) => path('M-44,-8 H8 V-24 L46,0 L8,24 V8 H-44Z', rimmed(tone, 4));
    return moved(60, 36, arrow(pink)) + at(60, 84, 1, 180, arrow(sky)) + star4(14, 14, 20) + star4(108, 108, 18);
  },
};

/** The frame of a face that flies past. */
const lens: Picture = {
  path: 'res/ui/pnl_card_pvp/lens.png',
  width: 156,
  height: 156,
  draw: () =>
    disc(78, 78, 74, { fill: down('#fff', lilac.light), ...edged(gold, 3) }) +
    ring(78, 78, 70, gold.main, 9) +
    ring(78, 78, 65, '#fff', 2.5) +
    around(78, 78, 8, disc(0, -70, 4, { fill: '#fff' })),
};

/** The trophy beside a number of wins. */
const wins: Picture = {
  path: 'res/ui/pnl_card_pvp/wins.png',
  width: 40,
  height: 40,
  draw: () => box(5, 5, 30, 30, 15, rimmed(gold, 2)) + crown(20, 21, 24, pink),
};

export default [
  { path: 'res/ui/bg/card_arena.jpg', ...FULL_SCREEN, isSoft: true, draw: arena },
  tag('easy', '轻松', 1, mint),
  tag('recommend', '正好', 2, sky),
  tag('hard', '挑战', 3, rose),
  beaten,
  versus,
  exchange,
  lens,
  wins,
] satisfies Picture[];
