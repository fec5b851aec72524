/** The magic mirror on the wall of its hall, and the stage for the players who enter its contest. */
import { type Tone, tones } from '../../kit/theme/color';
import { dice, heartAt, TURN } from '../../models/shape/numbers';
import { around, staggered } from '../arranged';
import { bow, crown, flower, heart, softShadow, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { at, blur, box, down, each, filled, group, line, moved, onBothSides, oval, path, round, times } from '../svg';
import { curtain, lamp, swag } from './furniture';
import { sparkles } from './nature';

/**
 * Two pictures are built here, the mirror in its hall and the stage of the contest, and both are
 * framed by the same velvet from `drapes`. The mirror is assembled from `glass` and `frame`, which
 * take their place and size from `GLASS`, so they move together. The stage uses the common picture
 * size W x H and has a heart of lamps in place of the mirror. In both, the pieces are joined from
 * back to front.
 */
const VELVET: Tone = { light: '#d9bcfb', main: '#b48cf0', deep: '#9469dd', line: '#6748ae' };
const { gold, pink, rose, lilac } = tones;

/** Curtains on both sides, and gathered cloth above. */
function drapes(width: number, height: number): string {
  // The measures are shares of the picture, so one cut suits both sizes: a mirror width of 1080
  // gives cloth of 270 at the top, about 119 where it is gathered, and about 173 at the bottom.
  const drape = curtain(
    [
      [0, width * 0.25],
      [height * 0.42, width * 0.11],
      [height, width * 0.16],
    ],
    6,
    VELVET,
  );
  return onBothSides(drape, width) + swag(width, -6, 5, 58, VELVET);
}

// The mirror. One metre in the hall is 500 pixels here.

export const mirrorSize = { width: 1080, height: 1500 };
/**
 * The centre and the two half axes of an oval: the glass reaches from 266 to 814 across and from
 * 182 to 1086 down.
 */
const GLASS = { x: 540, y: 634, across: 274, up: 452 };

/**
 * Angle 0 is the top and angles grow clockwise, hence sine for x and a subtracted cosine for y.
 * `away` is the distance outside the glass: a quarter turn with 22 gives x = 540 + 274 + 22 = 836,
 * at the height of the centre.
 */
const onFrame = (angle: number, away: number): [number, number] => [
  GLASS.x + Math.sin(angle) * (GLASS.across + away),
  GLASS.y - Math.cos(angle) * (GLASS.up + away),
];

function glass(): string {
  const { x, y, across, up } = GLASS;
  // The path has two opposite arms around zero, so `at` can turn it around the centre of the
  // glass.
  const swirl = (turn: number, opacity: number) =>
    at(
      x,
      y,
      1,
      turn,
      path('M0,0 C90,-60 170,-10 190,90 C120,60 50,70 0,0Z M0,0 C-90,60 -170,10 -190,-90 C-120,-60 -50,-70 0,0Z', {
        fill: '#fff',
        opacity,
        filter: blur(16),
      }),
    );
  return (
    oval(x, y, across, up, { fill: down('#a6b8ff', '#c9b8ff', '#f3c4f2', '#ffd9e2') }) +
    oval(x, y + 10, across * 0.92, up * 0.9, { fill: round(['#ffffff/.9', '#ffe9fb/.5', '#ffe9fb/0']) }) +
    swirl(20, 0.5) +
    swirl(105, 0.35) +
    moved(x - across * 0.8, y - up * 0.72, sparkles(31, 40, across * 1.6, up * 1.44)) +
    line(
      `M${x - across * 0.78},${y - up * 0.2} Q${x - across * 0.7},${y - up * 0.66} ${x - across * 0.34},${y - up * 0.84}`,
      '#fff',
      20,
      { opacity: 0.75 },
    )
  );
}

function frame(): string {
  const { x, y, across, up } = GLASS;
  // A stroke lies half on each side of its oval: 62 wide at 22 covers -9 to 53, so the frame
  // overlaps the edge of the glass. The next ring, 54 wide, leaves 4 of the dark line visible on
  // both sides.
  const ring = (away: number, width: number, stroke: string) =>
    oval(x, y, across + away, up + away, { fill: 'none', stroke, 'stroke-width': width });
  // Shares count from the bottom of the frame because half a turn is added. So 0.446 lies near the
  // top and 0.245 at the side, which keeps the roses clear of the crown and the bow.
  const roses = each([-0.446, -0.346, -0.245, 0.245, 0.346, 0.446], (share, index) => {
    const [fx, fy] = onFrame(share * TURN + Math.PI, 22);
    return flower(fx, fy, 78 - (index % 3) * 8, index * 31, index % 2 ? rose : pink);
  });
  return (
    oval(x, y + 26, across + 70, up + 70, softShadow(0.4, 26, '#5b3aa8')) +
    ring(22, 62, gold.line) +
    ring(22, 54, gold.deep) +
    ring(26, 40, gold.main) +
    ring(32, 14, gold.light) +
    times(24, (index) => lamp(...onFrame((index / 24) * TURN, 20), 8)) +
    ring(-6, 6, '#fff') +
    roses +
    bow(x, y + up + 26, 190, pink) +
    crown(x, y - up - 70, 210)
  );
}

/**
 * The frame has to follow the glass to cover its rim, and the drapes come last to hang in front of
 * the wall.
 */
export function magicMirror(): string {
  const { width, height } = mirrorSize;
  const roll = dice(41);
  return (
    filled(width, height, down('#7c66d6', '#a584ea', '#d6a2ea', '#f6bedf')) +
    staggered(25, 60, 170, 150, 7, 10, (x, y) => heart(x, y, 40, { fill: '#fff', opacity: 0.12 })) +
    oval(GLASS.x, GLASS.y, 560, 720, { fill: round(['#fff2fb/.85', '#ffd9f4/.4', '#ffd9f4/0']) }) +
    times(60, () => star4(roll() * width, roll() * height, 10 + roll() * 26, '#fff', 0.3 + roll() * 0.5)) +
    glass() +
    frame() +
    drapes(width, height)
  );
}

// The stage.

/** A heart of lamps, behind the player on the stage. */
function heartOfLamps(): string {
  // `heartAt` counts upwards and SVG downwards, so the sign of `up` is flipped. The factor 244.4
  // belongs to the size 611 of the glowing heart below, which is 2.5 times as much; scale both
  // together to keep the lamps on its outline.
  const onHeart = (share: number): [number, number] => {
    const [across, up] = heartAt(share * TURN);
    return [across * 244.4, -up * 244.4];
  };
  return moved(
    MIDDLE,
    430,
    heart(0, 0, 611, { fill: '#ff9fdc', opacity: 0.5, filter: blur(9) }),
    times(44, (index) => lamp(...onHeart(index / 44), 11)),
    times(30, (index) => {
      // The inner row follows the same outline, drawn in to 80 percent.
      const [x, y] = onHeart(index / 30);
      return lamp(x * 0.8, y * 0.8, 6);
    }),
  );
}

export function contestStage(): string {
  // A beam widens from 24 at the top to 300 at the bottom, and `lean` shifts its foot: from 120
  // with 230 it lands between 200 and 500.
  const beam = (x: number, lean: number) =>
    path(`M${x - 12},0 H${x + 12} L${x + lean + 150},${H} H${x + lean - 150}Z`, {
      fill: down('#fffdf0/.65', '#fff6e4/.25', '#fff/0'),
      filter: blur(6),
    });
  // The beams come after the drapes, so their light also falls across the cloth.
  return (
    backdrop('#6a55c9', '#9474e4', '#cf94e6', '#ffb9dc', '#ffd9e0') +
    oval(MIDDLE, 500, 430, 480, { fill: round(['#fff0fb/.85', '#ffd0f0/.4', '#ffd0f0/0']) }) +
    group({ opacity: 0.3 }, around(MIDDLE, 520, 14, path('M0,0 L-60,-1000 H60Z', { fill: down('#fff', '#fff/.2') }))) +
    heartOfLamps() +
    sparkles(57, 60, W, H) +
    drapes(W, H) +
    beam(120, 230) +
    beam(W - 120, -230) +
    box(0, H - 210, W, 210, 0, { fill: down('#e9c9f8/0', lilac.light) })
  );
}
