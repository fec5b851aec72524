/** The things to collect on every track. Each hangs in the air around its own middle, and faces the skater. */
import type { Point } from '../../../src/tables/types';
import { heart, STAR5, star4 } from '../../art/motifs';
import { at, box, disc, down, each, filled, moved, oval, path, ring, round, scaled, times } from '../../art/svg';
import { mix, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { type Look, type Piece, placed } from '../../rooms/build/piece';
import { ball, board, ellipse, lathe, sheet, tube } from '../../rooms/build/shapes';
import type { PrizeKind } from '../course';

const FINE = 2.4;
const gold: Look = { paint: '#ffce4f', glow: 0.75, detail: FINE };
const white: Look = { paint: '#fffaff', glow: 0.8, detail: FINE };

/** A flat form with a soft edge, `thick` metres deep, that shows the same picture on both sides. */
function token(face: Look, rim: Look, outline: readonly Point[], thick: number): Piece[] {
  // The first point comes again at the end, so that the edge also spans the gap between the last
  // point and the first.
  const corners = [...outline, outline[0]!];
  const edge = sheet(rim, corners.length - 1, 1, (x, down) => {
    const place = x * (corners.length - 1);
    // At x = 1 the place is the last corner itself, which has no next one. The limit keeps the
    // last pair instead: with 20 points, place 20 gives from 19 and share 1, which is the closing
    // point.
    const from = Math.min(Math.floor(place), corners.length - 2);
    const share = place - from;
    const [x0, y0] = corners[from]!;
    const [x1, y1] = corners[from + 1]!;
    // The edge runs from half the thickness in front to half behind, where the two boards lie: for
    // the coin, from 0.035 to -0.035.
    return v(mix(x0, x1, share), mix(y0, y1, share), (0.5 - down) * thick);
  });
  // The second board makes half a turn to look backwards, which swaps its left and right. An
  // outline must be symmetrical to meet the edge there, as circles are.
  return [
    placed({ z: thick / 2 }, board(face, outline)),
    placed({ z: -thick / 2, turn: 180 }, board(face, outline)),
    edge,
  ];
}

const coinFace = (w: number) => {
  const r = w / 2;
  return (
    disc(r, r, r, { fill: round(['#fff3b0', '#ffdb62', '#ffb93c'], 0.4, 0.35, 0.7) }) +
    ring(r, r, r * 0.78, '#f59a2e', r * 0.08) +
    at(r, r, w / 170, 0, path(STAR5, { fill: '#fff8d0', stroke: '#f08a24', 'stroke-width': 5 }))
  );
};
const coin = token({ paint: coinFace, glow: 1, detail: FINE }, gold, ellipse(0.24, 0.24, 20), 0.07);

/** A stone with flat faces, as a lathe of few sides. */
const gem: Piece[] = [
  lathe(
    {
      paint: (w, h) => filled(w, h, down('#ffe3f6', '#ff9fd8', '#e86bd0', '#b45cf0')) + facets(w, h),
      glow: 1,
      detail: FINE,
    },
    [
      [0.001, 0.2],
      [0.14, 0.19],
      [0.24, 0.06],
      [0.001, -0.26],
    ],
    8,
  ),
];
/**
 * Eight strips, one for each side of the lathe, are light and dark in turn, so that neighbouring
 * faces differ even without shading. The number must change together with the sides of the gem.
 */
function facets(w: number, h: number): string {
  return (
    times(8, (i) =>
      box((i * w) / 8, 0, w / 8, h, 0, { fill: i % 2 ? '#fff' : '#a040d0', opacity: i % 2 ? 0.3 : 0.1 }),
    ) + box(0, h * 0.24, w, h * 0.03, 0, { fill: '#fff', opacity: 0.8 })
  );
}

/** A badge with a symbol in a ring of gold. */
function badge(colors: readonly [string, string, string], sign: (size: number) => string): Piece[] {
  // The sign is drawn around 0,0 and then moved to the middle, so a new symbol needs its own
  // middle at the origin. It gets the full width, not the radius.
  const face = (w: number) => {
    const r = w / 2;
    return (
      disc(r, r, r, { fill: round(colors, 0.38, 0.3, 0.8) }) +
      moved(r, r, sign(w)) +
      oval(r * 0.66, r * 0.42, r * 0.26, r * 0.13, {
        fill: '#fff',
        opacity: 0.7,
        transform: `rotate(-28 ${r * 0.66} ${r * 0.42})`,
      })
    );
  };
  // The tube reaches from 0.285 to 0.375 around the middle, so it covers the rim of the token,
  // which lies at 0.32.
  const edge = tube(gold, (t) => v(Math.cos(t * TURN) * 0.33, Math.sin(t * TURN) * 0.33, 0), 0.045, {
    rings: 24,
    sides: 6,
  });
  return [...token({ paint: face, glow: 1, detail: FINE }, white, ellipse(0.32, 0.32, 24), 0.1), edge];
}
/**
 * Both forms are drawn around 0,0 for a badge 140 wide. The bolt is 88 high, so it fills about 63%
 * of the badge at any picture size.
 */
const bolt = 'M12,-44 L-26,8 L-4,8 L-14,44 L28,-10 L4,-10 L18,-44Z';
const shieldForm = 'M0,-40 C14,-30 26,-28 36,-28 C38,4 26,30 0,42 C-26,30 -38,4 -36,-28 C-26,-28 -14,-30 0,-40Z';
const line = (color: string) => ({ stroke: color, 'stroke-width': 6, 'stroke-linejoin': 'round' });

const rush = badge(['#d8f6ff', '#6fd0ff', '#3f8cf5'], (w) =>
  scaled(w / 140, path(bolt, { fill: down('#fffbd0', '#ffd84a'), ...line('#ff9a2e') })),
);
/**
 * The heart comes after the shield to lie on top of it. It is outside the scaled part and takes
 * its size from the width directly.
 */
const shield = badge(
  ['#e6fff2', '#7fe8bd', '#35bd92'],
  (w) =>
    scaled(w / 140, path(shieldForm, { fill: down('#ffffff', '#c9fbe6'), ...line('#1f9a78') })) +
    heart(0, 0, w * 0.26, { fill: '#ff8dbf' }),
);

/** A horseshoe with white tips and its opening at the top. */
const magnet: Piece[] = (() => {
  const striped = (w: number, h: number) =>
    filled(w, h, '#ff5f95') + each([0, 0.84], (y) => box(0, h * y, w, h * 0.16, 0, { fill: '#f4f0ff' }));
  const bow = tube(
    { paint: striped, glow: 0.75, detail: FINE },
    (t) => {
      // The way runs from -0.3 to 1.3. Below 0 is the left arm, above 1 the right arm, and between
      // them half a circle. The parts meet at (-0.2, 0) and (0.2, 0); the middle, t = 0.5, is the
      // lowest point (0, -0.2).
      const way = t * 1.6 - 0.3;
      if (way < 0) return v(-0.2, -way * 0.7, 0);
      if (way > 1) return v(0.2, (way - 1) * 0.7, 0);
      return v(-Math.cos(way * Math.PI) * 0.2, -Math.sin(way * Math.PI) * 0.2, 0);
    },
    0.085,
    { rings: 20 },
  );
  // The arms end at 0.3 * 0.7 = 0.21, and these flat balls close the open ends of the tube there.
  const tips = [-0.2, 0.2].map((x) => placed({ x, y: 0.21 }, ball(white, 0.083, 0.03, 0.083, 8)));
  return [bow, ...tips];
})();

/** An open paper fan with a tassel. */
const fan: Piece[] = (() => {
  const RIBS = 9;
  const paper = (w: number, h: number) =>
    filled(w, h, down('#ffd2e6', '#ff9cc8', '#fff0f8')) +
    times(RIBS, (i) => box(((i + 0.5) * w) / RIBS, 0, w / RIBS / 2, h, 0, { fill: '#fff', opacity: 0.35 })) +
    times(5, (i) => star4(((i + 0.5) * w) / 5, h * (0.3 + 0.2 * (i % 2)), w * 0.09, '#fff8d8'));
  // The two sheets lie in the same place but run in opposite directions, so that one is seen from
  // the front and the other from behind. The folds agree, because 18 - n is odd exactly when n is.
  const open = (side: 1 | -1) =>
    sheet({ paint: paper, glow: 0.9, detail: FINE }, RIBS * 2, 1, (x, down) => {
      // The fan opens by 150 degrees, from -75 to 75.
      const angle = (side * (x - 0.5) * 150 * TURN) / 360;
      const far = 0.36 - down * 0.26;
      // Each rib has two strips, so the corners lie in front and behind in turn. The fold fades to
      // nothing at the inner edge, where the ribs come together.
      const fold = Math.round(x * RIBS * 2) % 2 ? 0.02 : -0.02;
      return v(Math.sin(angle) * far, -0.16 + Math.cos(angle) * far, fold * (1 - down));
    });
  return [
    open(1),
    open(-1),
    placed({ y: -0.15 }, ball(gold, 0.055, 0.055, 0.04, 10)),
    tube({ paint: '#b45cf0', glow: 0.7, detail: FINE }, (t) => v(0, -0.18 - t * 0.16, 0), 0.018, {
      rings: 2,
      sides: 5,
    }),
  ];
})();

export const prizes: Readonly<Record<PrizeKind, readonly Piece[]>> = { coin, gem, rush, shield, magnet, fan };
