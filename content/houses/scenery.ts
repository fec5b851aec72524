/** The rooms and terraces of houses: the view from their windows, and what frames it. */
import { flower, heart, pale, shaded, star4 } from '../art/motifs';
import { bush, cloud, sunGlow } from '../art/scenes/nature';
import { at, box, disc, down, each, path, times } from '../art/svg';
import { tones } from '../kit/theme/color';
import { inlaid } from './playthings/plaything';
import { type Backdrop, band, boards, grass, skirting } from './rooms';
import { type Theme, type ThemeName, themes } from './themes';

/**
 * `x` is the middle and `foot` the lower edge. The sides rise to half a width below `top`, where a
 * half circle begins: arch(190, 46, 150, 268) goes from 115 to 265, with straight sides from 268
 * up to 121. The foot must therefore lie at least half a width below the top.
 */
const arch = (x: number, top: number, width: number, foot: number) =>
  `M${x - width / 2},${foot} V${top + width / 2} a${width / 2},${width / 2} 0 0 1 ${width},0 V${foot}Z`;
/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing. As a closed
 * outline it can be cut out of a wall just like an arch.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r},${y} a${r},${r} 0 1 0 ${r * 2},0 a${r},${r} 0 1 0 ${-r * 2},0Z`;

/** The openings in a wall that is 768 pixels wide. */
const OPENINGS = {
  arches: [arch(190, 46, 150, 268), arch(384, 26, 170, 268), arch(578, 46, 150, 268)],
  rounds: [circle(206, 150, 74), circle(384, 120, 88), circle(562, 150, 74)],
  dome: [arch(384, 20, 470, 276)],
};

/** A room with large windows. */
export const windowed =
  (name: ThemeName, view: Backdrop, openings: keyof typeof OPENINGS): Backdrop =>
  (width, height, ground) => {
    const theme = themes[name];
    const holes = OPENINGS[openings];
    // The view comes first and the wall lies over it, with the openings as further outlines in the
    // same path. The arches run the same way round as the wall, so without the even-odd rule they
    // would be filled and hide the view. Floor and skirting come last, as the skirting covers the
    // seam between wall and floor.
    return (
      view(width, ground, ground - 40) +
      path(`M0,0 H${width} V${ground} H0Z ${holes.join(' ')}`, {
        fill: shaded(theme.wall),
        'fill-rule': 'evenodd',
      }) +
      each(holes, (hole) => inlaid(hole, theme.wall.deep, 15, '#ffffff', 10)) +
      times(14, (i) => star4(30 + ((i * 173) % 720), 18 + ((i * 67) % 40), 12, '#fff', 0.8)) +
      boards(width, ground, height - ground, theme) +
      skirting(width, ground, theme)
    );
  };

const tiles = (width: number, top: number, height: number, { wall, trim }: Theme) =>
  box(0, top, width, height, 0, { fill: down('#ffffff', wall.light, wall.main) }) +
  times(3, (row) =>
    times(11, (i) => {
      const y = top + 18 + row * 38;
      // Rows further down are nearer to the player, so their tiles are wider: 62, 78 and 94 pixels
      // apart.
      const spread = 62 + row * 16;
      // The sixth tile of a row is in the middle, and the second row is shifted by half a tile.
      // With a width of 768, that tile is at 384 in the first row and at 423 in the second.
      const x = width / 2 + (i - 5 + (row % 2) * 0.5) * spread;
      // A diamond 26 high and 0.84 of the spacing wide, which leaves a gap between neighbours.
      return path(`M${x},${y - 13} l${spread * 0.42},13 l${-spread * 0.42},13 l${-spread * 0.42},-13Z`, {
        fill: i % 2 ? trim.light : wall.deep,
        opacity: 0.55,
      });
    }),
  );

/** Under an awning, behind a parapet, with a wide view. */
export const terrace =
  (name: ThemeName, view: Backdrop): Backdrop =>
  (width, height, ground) => {
    const theme = themes[name];
    const { cloth, wall } = theme;
    const stone = { fill: down('#ffffff', wall.main), stroke: wall.deep, 'stroke-width': 2 };
    // The order matters: the rails hide both ends of the balusters, which reach 4 pixels into the
    // upper rail and 6 into the lower one. The awning hides the tops of the pillars, and the tiles
    // cover the feet of the parapet and the part of the view that reaches below `ground`.
    return (
      view(width, ground + 40, ground - 30) +
      times(20, (i) => path(`M${i * 42 - 11},${ground - 62} h22 q-9,16 0,46 h-22 q9,-30 0,-46Z`, stone)) +
      box(0, ground - 76, width, 18, 6, stone) +
      box(0, ground - 22, width, 26, 0, stone) +
      each([88, 680], (x) => box(x - 20, 0, 40, ground, 0, stone) + box(x - 30, ground - 34, 60, 36, 6, stone)) +
      times(16, (i) =>
        path(`M${i * 48},0 h48 v36 q-24,26 -48,0Z`, {
          fill: i % 2 ? '#ffffff' : pale(cloth),
          stroke: wall.deep,
          'stroke-width': 1.5,
        }),
      ) +
      tiles(width, ground, height - ground, theme)
    );
  };

/** A garden behind a picket fence. */
export const cottageGarden: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#bcdcff', '#e2efff', '#fff1f6') +
  sunGlow(width * 0.24, ground * 0.28, 160) +
  cloud(width * 0.68, ground * 0.24, 74) +
  cloud(width * 0.36, ground * 0.46, 46) +
  times(7, (i) => bush(i * 128, ground - 46, 84 + (i % 2) * 22)) +
  times(12, (i) =>
    flower(
      20 + i * 66,
      ground - 84 - ((i * 37) % 50),
      24 + (i % 3) * 6,
      i * 20,
      [tones.pink, tones.rose, tones.lilac][i % 3],
    ),
  ) +
  box(0, ground - 50, width, 9, 4, { fill: '#fff', stroke: '#e6cfe0', 'stroke-width': 1.5 }) +
  box(0, ground - 24, width, 9, 4, { fill: '#fff', stroke: '#e6cfe0', 'stroke-width': 1.5 }) +
  times(25, (i) =>
    path(`M${i * 32 + 2},${ground + 4} v-62 l9,-12 l9,12 v62Z`, {
      fill: down('#ffffff', '#fbeff6'),
      stroke: '#e6cfe0',
      'stroke-width': 1.5,
    }),
  ) +
  band(width, ground, height, '#c4efc0', '#9fdfae') +
  path(`M${width * 0.4},${ground} H${width * 0.6} L${width * 0.78},${height} H${width * 0.22}Z`, {
    fill: '#fff1d6',
    opacity: 0.9,
  }) +
  times(22, (i) => {
    // Fixed strides and remainders scatter the plants, yet draw the same garden every time.
    const x = (i * 149) % width;
    const y = ground + 16 + ((i * 53) % 92);
    // Nothing grows within 150 pixels of the middle, where the path runs. With a width of 768,
    // plant 2 lands at 298 and is left out, while plant 6 lands at 126 and becomes a flower, as
    // every third one does.
    return Math.abs(x - width / 2) < 150 ? '' : i % 3 ? at(x, y, 0.9, 0, grass(0, 0, '#69c493')) : flower(x, y, 18);
  });

/** The inside of a coral reef, with a pool of light. */
export const grotto: Backdrop = (width, height, ground) =>
  band(width, 0, height, '#ffd9cd', '#ffc4bd', '#f7a9ae') +
  path(arch(width / 2, 16, 540, ground + 20), {
    fill: down('#bff0fa', '#a5def4', '#c9ecf7'),
    stroke: '#ffe9de',
    'stroke-width': 16,
  }) +
  each([250, 384, 520], (x) =>
    path(`M${x - 18},30 h36 l50,${ground - 20} h-136Z`, { fill: down('#fff/.5', '#fff/0') }),
  ) +
  times(16, (i) => {
    // The radius goes through 5, 8, 11 and 14.
    const r = 5 + (i % 4) * 3;
    // The remainder keeps the middle of a bubble more than 50 pixels above the ground, which must
    // itself be lower than 110.
    return disc(150 + ((i * 83) % 470), 60 + ((i * 59) % (ground - 110)), r, {
      fill: '#fff',
      'fill-opacity': 0.25,
      stroke: '#fff',
      'stroke-width': 2,
    });
  }) +
  each(
    [
      [64, 1.5],
      [128, 1],
      [640, 1.05],
      [706, 1.6],
    ],
    ([x, size]) =>
      at(
        x,
        ground + 12,
        size,
        0,
        inlaid('M0,0 V-62 M0,-18 Q-24,-24 -26,-62 M0,-30 Q26,-36 26,-78', '#ff9fae', 16, '#ffc6c9', 7),
      ),
  ) +
  path(`M0,${ground} Q${width * 0.3},${ground - 18} ${width * 0.55},${ground} T${width},${ground - 4} V${height} H0Z`, {
    fill: down('#fff4dc', '#fde3c3', '#f5cdb4'),
  }) +
  times(9, (i) => heart(40 + i * 88, ground + 34 + ((i * 47) % 70), 12, { fill: '#f6b9a8', opacity: 0.6 }));
