/** The rankings: the podium with its crowns, the frame of the player's own row, and the ribbons of comments. */
import { type Tone, tones } from '../../kit/theme/color';
import { degrees, dice } from '../../models/shape/numbers';
import { digits } from '../letters';
import { crown, edged, flower, rich, rimmed, softShadow, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture, W } from '../picture';
import { gala } from '../scenes/gala';
import {
  across,
  at,
  blur,
  box,
  contour,
  disc,
  down,
  each,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../svg';

const { gold, pink, lilac, sky, rose, peach } = tones;
const silver: Tone = { light: '#ffffff', main: '#e3e6fb', deep: '#a9b3e6', line: '#5f6bb0' };
const copper: Tone = { light: '#ffe3c9', main: '#ffb07a', deep: '#ec8350', line: '#a04f30' };

const WIDTH = 172;
const STEP = 15;

/** How much of a step is hidden behind the frame of the board. */
const HIDDEN = 44;

/** A step of the podium, with the number of its place on a star. */
function podium(place: number, height: number, cloth: Tone, metal: Tone): Picture {
  const middle = WIDTH / 2;
  const half = middle - 4;
  const lace = 15;
  return {
    path: `res/ui/rank/podium_${place}.png`,
    width: WIDTH,
    height: height + HIDDEN,
    draw: () =>
      path(`M4,${STEP} V${height + HIDDEN} H${WIDTH - 4} V${STEP}Z`, {
        fill: across(cloth.deep, cloth.main, cloth.light, cloth.main, cloth.deep),
        stroke: cloth.line,
        'stroke-width': 2.5,
      }) +
      times(lace, (index) => {
        const angle = (Math.PI * (index + 1)) / (lace + 1);
        const x = middle - Math.cos(angle) * (half - 2);
        return oval(x, STEP + 14 + Math.sin(angle) * 14, 8.5 * Math.sin(angle) + 2, 9, {
          fill: '#fff',
          stroke: cloth.main,
          'stroke-width': 1.5,
        });
      }) +
      path(`M3,${STEP} v12 A${half},${STEP} 0 0 0 ${WIDTH - 3},${STEP + 12} v-12Z`, {
        fill: across(metal.deep, metal.light, metal.main, metal.deep),
        stroke: metal.line,
        'stroke-width': 2,
      }) +
      oval(middle, STEP, half + 1, STEP - 2, {
        fill: round(['#ffffff', '#fff3fa', cloth.light]),
        ...edged(metal),
      }) +
      star(middle, height - 42, 78, rimmed(metal, 5)) +
      digits(place, middle, height - 29, 36, {
        fill: '#fff',
        stroke: metal.line,
        'stroke-width': 6,
        'paint-order': 'stroke',
        'stroke-linejoin': 'round',
      }),
  };
}

/** A crown over the frame of a head, with laurels below it. */
function laurels(place: number, metal: Tone): Picture {
  const leaf = 'M0,0 Q9,-11 24,-7 Q17,6 0,0Z';
  const branch = times(6, (index) => {
    const angle = 96 + index * 15;
    const x = Math.cos(degrees(angle)) * 59;
    const y = Math.sin(degrees(angle)) * 59;
    const look = rimmed(metal, 1.8);
    return at(x, y, 0.95, angle + 68, path(leaf, look)) + at(x, y, 0.85, angle + 128, path(leaf, look));
  });
  return {
    path: `res/ui/rank/crown_${place}.png`,
    width: 160,
    height: 156,
    draw: () =>
      moved(80, 86, onBothSides(branch)) +
      star(80, 148, 22, rimmed(metal, 8)) +
      crown(80, 30, place === 1 ? 72 : 62, metal) +
      star4(114, 14, 16) +
      star4(44, 10, 12),
  };
}

/** The frame of the player's own row. */
const own: Picture = {
  path: 'res/ui/rank/own.png',
  width: 120,
  height: 84,
  grid: [30, 50, 30, 50],
  draw: () =>
    box(2.5, 2.5, 115, 77, 22, { fill: down('#fffbe2', '#ffedb4'), stroke: gold.deep, 'stroke-width': 4 }) +
    box(6, 6, 108, 70, 18, contour('#fff', 2.5)) +
    star(14, 12, 26, rimmed(gold, 7), -14) +
    star(106, 71, 22, rimmed(pink, 7), 12),
};

/** The bubbles behind other players' comments: pale for dark text, and dark for bright text. */
const bubble = (name: string, fill: string, opacity: number, edge: string): Picture => ({
  path: `res/ui/pnl_rank/${name}.png`,
  width: 60,
  height: 40,
  grid: [0, 20, 0, 20],
  draw: () => box(2, 2, 56, 35, 17.5, { fill, 'fill-opacity': opacity, stroke: edge, 'stroke-width': 2.5 }),
});

/** The ribbon behind the player's own comment. */
const comment: Picture = {
  path: 'res/ui/pnl_rank/bullet_chat.png',
  width: 120,
  height: 40,
  grid: [0, 26, 0, 26],
  draw: () =>
    box(4, 7, 112, 32, 16, softShadow(0.35, 2)) +
    box(2, 2, 116, 34, 17, { fill: rich(pink), stroke: '#fff', 'stroke-width': 3 }) +
    line('M18,8 H102', '#fff', 3, { opacity: 0.45 }),
};

/** A phrase of the list. */
const phrase: Picture = {
  path: 'res/ui/pnl_rank/text_item_bg.png',
  width: 120,
  height: 42,
  grid: [0, 32, 0, 32],
  draw: () =>
    box(2, 1.5, 116, 37, 18, { fill: down('#ffffff', '#eaf3ff'), stroke: sky.main, 'stroke-width': 2.5 }) +
    each([17, 103], (x) => star4(x, 20, 13, sky.main, 0.8)),
};

const arrow: Picture = {
  path: 'res/ui/rank/arrow.png',
  width: 40,
  height: 40,
  draw: () => disc(20, 20, 18, rimmed(pink, 2)) + line('M12,24 L20,15 L28,24', '#fff', 5),
};

/** The bubble over the gift, with its tip towards the right. */
const invitation: Picture = {
  path: 'res/ui/rank/invitation.png',
  width: 330,
  height: 84,
  draw: () => {
    const bubble = 'M30,4 H300 A26,26 0 0 1 300,58 H262 L250,76 L226,58 H30 A26,26 0 0 1 30,4Z';
    return (
      path(bubble, { ...softShadow(0.35, 3), transform: 'translate(0 4)' }) +
      path(bubble, {
        fill: down('#fffdf0', '#ffeeb8'),
        stroke: gold.deep,
        'stroke-width': 3,
        'stroke-linejoin': 'round',
      }) +
      star(18, 10, 26, rimmed(pink, 7), -14)
    );
  },
};

/** A garland of flowers along the top edge, for the champion's stage. */
const garland: Picture = {
  path: 'res/ui/rank/garland.png',
  width: W,
  height: 190,
  isSoft: true,
  draw: () => {
    const roll = dice(5);
    const tonesOfFlowers = [pink, rose, peach, lilac, undefined];
    // Three bows of blossoms, which hang deeper at the sides.
    const places = Array.from({ length: 73 }, (_, index) => {
      const x = (index / 72) * W;
      const sag = Math.sin(((x / W) * 4 * Math.PI) % Math.PI);
      const side = Math.abs(x / W - 0.5) * 2;
      return [x, 66 + sag * 34 + side ** 3 * 54, roll()] as const;
    });
    // The tallest screens show the area above the panel.
    const above = places.map(([x, y, chance]) => [x + 5, y - 26 - chance * 12, 1 - chance] as const);
    const highest = above.map(([x, y, chance]) => [x, y - 34, 1 - chance]);
    const all = [...highest, ...above, ...places];
    return (
      each(all, ([x, y, chance]) =>
        at(x, y + 6, 1, chance * 360, oval(0, 0, 9, 22, { fill: down('#b9e8c0', '#7fcaa0') })),
      ) +
      each(all, ([x, y, chance]) =>
        flower(x, y + (chance - 0.5) * 16, 26 + chance * 22, chance * 72, tonesOfFlowers[Math.floor(chance * 5)]),
      )
    );
  },
};

/** A beam that swings over the champion's stage. It is shown four times as large. */
const spotlight: Picture = {
  path: 'res/ui/rank/spotlight.png',
  width: 75,
  height: 275,
  isSoft: true,
  draw: () => path('M33,0 H42 L70,270 H5Z', { fill: down('#fff4bd/.9', '#fff0c4/.4', '#fff3e0/0'), filter: blur(2.5) }),
};

const backdrop: Picture = {
  path: 'res/ui/bg/rank_bg.jpg',
  ...FULL_SCREEN,
  isSoft: true,
  draw: gala,
};

export default [
  backdrop,
  podium(1, 206, pink, gold),
  podium(2, 172, lilac, silver),
  podium(3, 152, sky, copper),
  laurels(1, gold),
  laurels(2, silver),
  laurels(3, copper),
  own,
  bubble('chat_pale', '#ffffff', 0.82, '#ffffff'),
  bubble('chat_dark', '#5b3a9c', 0.72, '#d9c6ff'),
  comment,
  phrase,
  arrow,
  invitation,
  garland,
  spotlight,
] satisfies Picture[];
