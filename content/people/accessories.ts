/** What people wear besides their outfit. Things on the head are drawn about its middle, the others about the waist. */
import { bow, crown, flower, heart, star, star4 } from '../art/motifs';
import { at, down, oval, round } from '../art/svg';
import type { Cloth } from './clothes/sewing';
import { braid } from './clothes/sewing';
import { clothTones, GOLD, paler, WHITE } from './colors';
import { EYE } from './face';
import { bead, both, fill, line, piece, stroke, strung, symmetric } from './pen';

export interface Accessory {
  /** `wings` draws the right wing about its root; `face` moves with the eyes. */
  readonly on: 'hair' | 'ears' | 'face' | 'neck' | 'wings';
  readonly draw: (cloth: Cloth) => string;
}

const BAND = 'M-64,-38 C-50,-80 50,-80 64,-38';
const GOLDEN = { fill: down(GOLD.light, GOLD.main, GOLD.deep), stroke: GOLD.line, 'stroke-width': 6 };

function wing({ main }: Cloth): string {
  const vanes = ['M0,2 C20,0 62,8 66,36 C66,56 24,50 0,2Z', 'M0,0 C14,-40 66,-78 92,-62 C108,-40 70,6 0,0Z'];
  const film = round(['#ffffff/.9', '#d9f1ff/.8', `${main.light}/.9`], 0.1, 0.6, 1);
  return (
    vanes.map((vane) => fill(vane, film) + line(vane, main.main, 2.6) + line(vane, '#fff', 1.1)).join('') +
    line('M4,-2 Q44,-34 84,-56 M4,-2 Q50,-14 82,-32 M4,4 Q34,16 56,38', '#fff', 1.1) +
    star4(78, -44, 12) +
    star4(52, 26, 9)
  );
}

export const accessories = {
  crown: { on: 'hair', draw: () => at(4, -92, 1, 4, crown(0, 0, 50)) },
  tiara: {
    on: 'hair',
    draw: ({ accent }) =>
      both(
        braid('M0,-68 Q22,-69 40,-60 M6,-69 C8,-84 22,-80 19,-68 M20,-67 C26,-77 35,-70 32,-64', GOLD, 2),
        bead(15, -81, 2.6, WHITE),
        bead(30, -74, 2.2, WHITE),
      ) +
      piece('M0,-92 Q12,-78 0,-65 Q-12,-78 0,-92Z', GOLD) +
      bead(0, -77, 4, accent),
  },
  bow: { on: 'hair', draw: ({ accent }) => braid(BAND, accent, 4.5) + bow(30, -76, 58, accent, 20) },
  wreath: {
    on: 'hair',
    draw: ({ accent }) => {
      const through = '-64,-40 -38,-61 0,-68 38,-61 64,-40';
      const leaf = (x: number, y: number) =>
        at(x, y, 1, x * 0.6 - 20, piece(stroke('-14,3 0,-1 14,-6', 8), clothTones.mint));
      const blossom = (x: number, y: number, index: number) =>
        index % 2 ? flower(x, y, 16, x) : flower(x, y, 23, x, paler(accent));
      return strung(through, 8, leaf) + strung(through, 7, blossom);
    },
  },
  catEars: {
    on: 'hair',
    draw: ({ accent }) =>
      both(
        piece('M22,-70 Q36,-98 57,-101 Q66,-78 56,-52Z', WHITE),
        fill('M33,-69 Q41,-87 53,-91 Q57,-77 52,-60Z', '#ffb3cf'),
      ) + braid(BAND, accent, 4),
  },
  beret: {
    on: 'hair',
    draw: ({ main, accent }) =>
      at(
        -12,
        -72,
        1,
        -13,
        braid('M0,-24 l2,-7', main, 4),
        piece(symmetric('M0,-25 C36,-25 64,-12 62,3 C60,14 48,13 44,12 Q22,3 0,3'), main),
        braid('M-45,12 Q0,-5 45,12', accent, 4),
        bow(38, 6, 24, accent, 15),
      ),
  },
  witchHat: {
    on: 'hair',
    draw: ({ main, accent }) =>
      at(
        -4,
        -68,
        1,
        -7,
        piece(symmetric('M0,-16 C40,-16 84,-8 86,6 C84,16 40,8 0,8'), main),
        piece(
          'M-42,-6 C-30,-30 -18,-66 8,-72 C26,-74 40,-62 46,-48 C36,-54 28,-54 24,-50 C28,-34 36,-20 42,-6 Q0,5 -42,-6Z',
          main,
          line('M-44,-11 Q0,0 44,-11', accent.main, 11),
          star4(0, -40, 12, GOLD.light),
        ),
        star(47, -42, 16, GOLDEN),
        bead(0, -5, 6, GOLD),
      ),
  },
  starClip: { on: 'hair', draw: () => star(47, -33, 20, GOLDEN, 14) + star(57, -18, 11, GOLDEN, -10) },
  blossom: { on: 'hair', draw: ({ accent }) => flower(62, -28, 17, 30) + flower(51, -46, 31, 10, paler(accent)) },
  glasses: {
    on: 'face',
    draw: ({ accent }) =>
      both(
        oval(EYE[0], EYE[1], 22.5, 21, { fill: '#fff', 'fill-opacity': 0.1, stroke: accent.deep, 'stroke-width': 2 }),
      ) + line('M-6,11 Q0,7 6,11', accent.deep, 2),
  },
  freckles: {
    on: 'face',
    draw: ({ skin }) =>
      both(strung('24,37 30,40 36,36.5 42,39', 4, (x, y) => oval(x, y, 0.9, 0.9, { fill: skin.line }))),
  },
  earrings: {
    on: 'ears',
    draw: ({ accent }) => both(line('M63,27 v8', GOLD.deep, 1.2), bead(63, 27, 1.8, GOLD), bead(63, 38, 3.8, accent)),
  },
  pearls: { on: 'neck', draw: () => strung('-8.5,-48.5 0,-43 8.5,-48.5', 7, (x, y) => bead(x, y, 1.7, WHITE)) },
  locket: {
    on: 'neck',
    draw: () =>
      line('M-8,-50 Q0,-39 8,-50', GOLD.deep, 1) + heart(0, -43, 7, { ...GOLDEN, fill: clothTones.rose.main }),
  },
  wings: { on: 'wings', draw: (cloth) => at(4, -6, 1.3, -6, wing(cloth)) },
} as const satisfies Record<string, Accessory>;
