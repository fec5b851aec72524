/** What people wear besides their outfit. Things on the head are drawn around its middle, others around the waist. */
import { bow, crown, edged, flower, heart, rimmed, star, star4 } from '../art/motifs';
import { at, disc, each, mirrored, oval, ring, round } from '../art/svg';
import { braid, type Cloth } from './clothes/sewing';
import { clothTones, GOLD, paler, WHITE } from './colors';
import { EYE } from './face';
import { bead, both, fill, line, piece, stroke, strung, symmetric } from './pen';

/**
 * A drawing as SVG text, in which negative y is up. The origin depends on `on`: the locket's heart
 * at y -43 hangs above the waist, while the tiara's bead at -77 sits above the middle of the head.
 */
export interface Accessory {
  /** `wings` draws the right wing around its root; `face` moves with the eyes. */
  readonly on: 'hair' | 'ears' | 'face' | 'neck' | 'wings';
  /**
   * Colours that should follow the person are read from `cloth`; a `draw` that ignores it looks
   * the same on everyone.
   */
  readonly draw: (cloth: Cloth) => string;
  /** How far it rises above the hair. Things that the game puts on the head are on top of it. */
  readonly rise?: number;
}

/**
 * A hairband from side to side. The control points lie at -80, but the curve itself peaks at
 * -69.5: (2 × -38 + 6 × -80) / 8. The ears below are drawn before it, so that it covers their
 * roots.
 */
const BAND = 'M-64,-38 C-50,-80 50,-80 64,-38';
const GOLDEN = rimmed(GOLD, 6);

function wing({ main }: Cloth): string {
  // Each vane is filled and then edged twice. The white line of 1.1 on the coloured one of 2.6
  // leaves 0.75 of colour on either side. The veins and stars come last, as they would vanish
  // under the film otherwise.
  const vanes = ['M0,2 C20,0 62,8 66,36 C66,56 24,50 0,2Z', 'M0,0 C14,-40 66,-78 92,-62 C108,-40 70,6 0,0Z'];
  // Only the last stop follows the outfit; the other two are fixed pale tones.
  const film = round(['#ffffff/.9', '#d9f1ff/.8', `${main.light}/.9`], 0.1, 0.6, 1);
  return (
    each(vanes, (vane) => fill(vane, film) + line(vane, main.main, 2.6) + line(vane, '#fff', 1.1)) +
    line('M4,-2 Q44,-34 84,-56 M4,-2 Q50,-14 82,-32 M4,4 Q34,16 56,38', '#fff', 1.1) +
    star4(78, -44, 12) +
    star4(52, 26, 9)
  );
}

/** A magnifying glass, for detectives. */
const loupe = () =>
  at(
    5,
    -17,
    1,
    -8,
    line('M0,9 V22', clothTones.cocoa.line, 5) + line('M0,10 V21', clothTones.cocoa.main, 3),
    disc(0, 0, 9, { fill: '#d8f3ff', 'fill-opacity': 0.85, ...edged(GOLD, 4.4) }),
    ring(0, 0, 9, GOLD.main, 2.6),
    line('M-4,-3 Q-2,-6 2,-5.5', '#fff', 2),
  );

/**
 * Later strings of a sum are painted over earlier ones, so the order of the terms is the stacking
 * order. `satisfies` checks the entries but keeps their names literal, which an annotation as
 * `Record<string, Accessory>` would lose.
 */
export const accessories = {
  crown: { on: 'hair', draw: () => at(4, -92, 1, 4, crown(0, 0, 50)) },
  tiara: {
    on: 'hair',
    // The braid is only the right half and starts at x 0, where it meets its mirror image. The
    // middle stone and its bead stay outside `both`, which would draw them twice.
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
      // The turn grows with x, so the leaves follow the curve of the head: -58.4 at x -64, -20 in
      // the middle and 18.4 at x 64.
      const leaf = (x: number, y: number) =>
        at(x, y, 1, x * 0.6 - 20, piece(stroke('-14,3 0,-1 14,-6', 8), clothTones.mint));
      // Large and small blossoms take turns. Their number below is odd, so both ends of the wreath
      // get the same kind.
      const blossom = (x: number, y: number, index: number) =>
        index % 2 ? flower(x, y, 16, x) : flower(x, y, 23, x, paler(accent));
      // The leaves come first, so that the blossoms lie on them.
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
  bunnyEars: {
    on: 'hair',
    draw: ({ accent }) => {
      // Drawn on the right like `hanging`, and then mirrored to the left. The two ears differ, so
      // `both` cannot make the pair.
      const ear = 'M13,-66 C6,-96 8,-142 27,-147 C47,-148 50,-104 42,-60Z';
      const hanging =
        'M13,-66 C6,-96 14,-128 38,-130 C66,-130 76,-104 72,-86 C60,-84 50,-98 48,-94 C46,-84 45,-72 42,-60Z';
      const inner = (shape: string) => fill(shape, '#ffb3cf', 0.9);
      return (
        mirrored(piece(ear, WHITE, inner('M20,-66 C15,-96 17,-132 27,-137 C40,-136 41,-100 35,-62Z'))) +
        piece(hanging, WHITE, inner('M20,-66 C15,-96 22,-118 36,-120 C44,-112 40,-84 35,-62Z')) +
        braid(BAND, accent, 4) +
        bow(-40, -64, 34, accent, -30)
      );
    },
  },
  bearEars: {
    on: 'hair',
    draw: () =>
      both(
        piece('M30,-72 C26,-98 46,-110 62,-100 C78,-88 76,-64 60,-50Z', clothTones.cocoa),
        oval(55, -80, 11, 12, { fill: '#ffcfb0' }),
      ),
  },
  foxEars: {
    on: 'hair',
    draw: () => {
      const red = { light: '#ffc38a', main: '#f9924a', deep: '#e0693a', line: '#98412a' };
      // The dark tip is a triangle that reaches up to -132, beyond the ear's own -128, so it
      // relies on `piece` keeping its inner drawing within the shape.
      return both(
        piece(
          'M18,-70 C24,-100 44,-124 62,-128 C72,-102 70,-72 58,-46Z',
          red,
          fill('M44,-100 L64,-132 L74,-100Z', '#6d3a4a'),
        ),
        fill('M31,-70 C36,-90 46,-102 56,-106 C61,-90 60,-74 53,-58Z', '#fff1e0'),
      );
    },
  },
  antlers: {
    on: 'hair',
    draw: ({ accent }) => {
      // One path with all branches, stroked twice: the dark 9.5 under the light 6.5 leaves a rim
      // of 1.5 on either side. As the whole path is dark first, no rim cuts across the places
      // where branches meet.
      const horn = 'M26,-72 C28,-96 40,-104 40,-130 M33,-94 C42,-100 54,-102 58,-116 M39,-112 C34,-118 28,-122 27,-130';
      return (
        both(
          piece(
            'M46,-62 C58,-80 82,-84 94,-76 C88,-58 70,-48 58,-46Z',
            clothTones.cocoa,
            fill('M56,-60 C66,-72 78,-74 86,-72 C80,-62 70,-56 60,-52Z', '#ffd9c4'),
          ),
          line(horn, '#8a5a3c', 9.5),
          line(horn, '#d9a878', 6.5),
        ) +
        strung('-38,-68 -14,-78 14,-78 38,-68', 5, (x, y, index) =>
          flower(x, y, index % 2 ? 19 : 25, x, index % 2 ? paler(accent) : undefined),
        )
      );
    },
  },
  veil: {
    on: 'hair',
    draw: () => {
      // The white line below repeats the outer edge and the hem of this path, from 92,0 to 74,124.
      // Change both together, or the border leaves the cloth.
      const tulle =
        'M0,-82 C50,-84 82,-54 92,0 C100,44 98,84 108,116 C92,126 84,116 74,124 C66,92 76,40 70,0 C64,-40 40,-62 0,-62Z';
      return (
        both(fill(tulle, '#ffffff', 0.62), line('M92,0 C100,44 98,84 108,116 C92,126 84,116 74,124', '#ffffff', 3)) +
        both(star4(84, 20, 10), star4(92, 62, 12), star4(82, 92, 9)) +
        strung('-58,-44 -36,-64 0,-74 36,-64 58,-44', 9, (x, y, index) =>
          index % 2 ? bead(x, y, 4, WHITE) : flower(x, y, 25, x),
        )
      );
    },
  },
  /** Like the fins of a fish, instead of ears. */
  finEars: {
    on: 'ears',
    draw: ({ accent }) =>
      both(
        piece(
          'M56,8 C66,-14 88,-30 102,-28 C96,-16 100,-10 104,-4 C96,0 98,10 98,18 C88,18 84,26 78,32 C68,32 58,24 56,8Z',
          accent,
        ),
        line('M62,8 L94,-20 M64,11 L96,3 M64,16 L88,20', paler(accent).light, 2.4),
      ),
  },
  chefHat: {
    on: 'hair',
    rise: 54,
    // The hat is drawn around its own base and then moved up and tilted as one. `symmetric` gets
    // the right half, which starts and ends on the middle line. The band comes after the crown and
    // hides its lower edge.
    draw: ({ accent }) =>
      at(
        0,
        -66,
        1,
        -5,
        piece(symmetric('M0,-62 C18,-74 40,-66 42,-50 C66,-50 70,-22 48,-12 C46,-2 44,4 44,4 L0,6'), WHITE) +
          line('M-20,-8 Q-24,-26 -16,-38 M2,-6 V-40 M24,-8 Q28,-26 20,-38', WHITE.deep, 2.4) +
          piece('M-46,-8 Q0,-20 46,-8 L44,14 Q0,2 -44,14Z', accent) +
          heart(0, -4, 15, { fill: '#fff' }),
      ),
  },
  /** A pirate's scarf, knotted at the side. */
  bandana: {
    on: 'hair',
    // The two loose ends come first, so that the scarf covers where they start; the knot goes on
    // top of everything.
    draw: ({ accent }) =>
      piece('M58,-44 C76,-58 92,-58 98,-50 C92,-42 80,-38 66,-38Z', accent) +
      piece('M58,-42 C74,-38 84,-24 84,-12 C72,-14 62,-26 56,-36Z', accent) +
      piece(
        'M-67,-30 C-66,-100 66,-100 67,-30 C44,-56 -44,-56 -67,-30Z',
        accent,
        strung('-52,-52 -22,-74 22,-74 52,-52', 5, (x, y) => disc(x, y, 5, { fill: '#fff', opacity: 0.95 })) +
          strung('-36,-56 0,-62 36,-56', 3, (x, y) => disc(x, y, 3.4, { fill: '#fff', opacity: 0.9 })),
      ) +
      bead(62, -42, 7, accent),
  },
  /** A checked cap with two peaks. */
  sleuthCap: {
    on: 'hair',
    rise: 14,
    draw: ({ main, accent }) => {
      const dome = 'M-60,-44 C-62,-112 62,-112 60,-44 C36,-60 -36,-60 -60,-44Z';
      // The lines run past the dome on purpose, to x 70 where it ends at about 60, and rely on
      // `piece` to cut them.
      const checks = 'M-42,-110 V-40 M-21,-110 V-40 M0,-110 V-40 M21,-110 V-40 M42,-110 V-40 M-70,-84 H70 M-70,-66 H70';
      return (
        piece(dome, main, line(checks, accent.light, 4, { opacity: 0.75 })) +
        line('M0,-95 C-8,-80 -8,-66 0,-56', main.line, 1.2) +
        piece(
          'M-66,-38 C-42,-66 42,-66 66,-38 C70,-26 52,-34 40,-40 C18,-50 -18,-50 -40,-40 C-52,-34 -70,-26 -66,-38Z',
          accent,
        ) +
        bow(0, -98, 32, accent)
      );
    },
  },
  beret: {
    on: 'hair',
    // The stalk is drawn before the cap, which hides its foot: it starts at -24, just below the
    // cap's top at -25.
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
    rise: 58,
    // The brim comes first, and the cone then covers its middle. The ribbon runs from -44 to 44, a
    // little wider than the cone's foot at 42, so that no gap shows at its ends. The large star
    // hangs near the bent tip at 46,-48.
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
    // The lenses follow `EYE`, but the bridge does not: its ends stay at x -6 and 6, so it has to
    // be redrawn if the eyes move apart.
    draw: ({ accent }) =>
      both(
        oval(EYE[0], EYE[1], 22.5, 21, { fill: '#fff', 'fill-opacity': 0.1, stroke: accent.deep, 'stroke-width': 2 }),
      ) + line('M-6,11 Q0,7 6,11', accent.deep, 2),
  },
  freckles: {
    on: 'face',
    // The dots take the line tone of the person's own skin, so they suit light and dark faces
    // alike.
    draw: ({ skin }) => both(strung('24,37 30,40 36,36.5 42,39', 4, (x, y) => disc(x, y, 0.9, { fill: skin.line }))),
  },
  earrings: {
    on: 'ears',
    draw: ({ accent }) => both(line('M63,27 v8', GOLD.deep, 1.2), bead(63, 27, 1.8, GOLD), bead(63, 38, 3.8, accent)),
  },
  loupe: {
    on: 'neck',
    // The cord ends at about y -26, which is the upper edge of the glass: its middle is at -17 and
    // its radius is 9. Whoever moves the one has to move the other.
    draw: () => line('M-9,-49 Q-4,-34 4,-26 M9,-49 Q9,-38 5,-27', '#b9724a', 1.8) + loupe(),
  },
  pearls: { on: 'neck', draw: () => strung('-8.5,-48.5 0,-43 8.5,-48.5', 7, (x, y) => bead(x, y, 1.7, WHITE)) },
  locket: {
    on: 'neck',
    // `fill` has to follow the spread: it replaces the golden filling, while the rest of `GOLDEN`
    // stays.
    draw: () =>
      line('M-8,-50 Q0,-39 8,-50', GOLD.deep, 1) + heart(0, -43, 7, { ...GOLDEN, fill: clothTones.rose.main }),
  },
  wings: { on: 'wings', draw: (cloth) => at(4, -6, 1.3, -6, wing(cloth)) },
} as const satisfies Record<string, Accessory>;
