/** The carousel of the suits: a fairground in a garden. Its floor is 97 below the middle of the screen. */
import { type Tone, tones } from '../../kit/theme/color';
import { edged, heart, pale, rimmed, shaded, softShadow, star } from '../motifs';
import { FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { bush, castle, cloud, flowerBank, sky, sparkles, sunGlow } from '../scenes/nature';
import { blur, box, contour, disc, down, each, group, oval, path, times } from '../svg';

const { gold, lilac, pink, rose } = tones;

const ROOF = { apex: 186, eaves: 306, rx: 282, ry: 34 };
const FLOOR = { y: 723, rx: 274, ry: 74 };
const DRUM = 128;
const STRIPES = 12;

/** A point of the roof's edge, from 0 on the left to 1 on the right. */
const eave = (t: number) => {
  const angle = Math.PI * (1 - t);
  return [MIDDLE + ROOF.rx * Math.cos(angle), ROOF.eaves + ROOF.ry * Math.sin(angle)] as const;
};

function roof(): string {
  const stripe = (index: number) => {
    const [x0, y0] = eave(index / STRIPES);
    const [x1, y1] = eave((index + 1) / STRIPES);
    const fill = index % 2 ? down('#ffffff', '#fff3fa', '#ffdcec') : shaded(pink);
    const apex = `${MIDDLE},${ROOF.apex}`;
    const bend = (x: number) => MIDDLE + (x - MIDDLE) * 0.42;
    const cloth = `M${apex} Q${bend(x0)},${y0 - 54} ${x0},${y0} L${x1},${y1} Q${bend(x1)},${y1 - 54} ${apex}Z`;
    const depth = 30 + 6 * Math.sin((Math.PI * (index + 0.5)) / STRIPES);
    const frill = `M${x0},${y0} L${x1},${y1} C${x1},${y1 + depth} ${x0},${y0 + depth} ${x0},${y0}Z`;
    return (
      path(cloth, { fill }) +
      path(frill, { fill: index % 2 ? pale(pink) : down('#ffffff', '#ffe3f1'), stroke: pink.deep, 'stroke-width': 1.5 })
    );
  };
  const lamps = times(STRIPES + 1, (index) => {
    const [x, y] = eave(index / STRIPES);
    return (
      disc(x, y + 1, 13, { fill: gold.light, opacity: 0.6, filter: blur(4) }) +
      disc(x, y + 1, 6, { fill: '#fffbe6', stroke: gold.deep, 'stroke-width': 1.5 })
    );
  });
  return times(STRIPES, stripe) + lamps + star(MIDDLE, ROOF.apex - 12, 54, { fill: shaded(gold) });
}

/** A pole like a stick of candy. */
const pole = (x: number, top: number, bottom: number, width: number, opacity = 1) =>
  group(
    { opacity },
    box(x - width / 2, top, width, bottom - top, width / 2, { fill: down('#fff6d8', gold.light, gold.main) }),
    times(Math.floor((bottom - top) / 34), (index) => {
      const y = top + 14 + index * 34;
      const half = width / 2;
      return path(`M${x - half},${y + 12} L${x + half},${y} v9 L${x - half},${y + 21}Z`, { fill: pink.main });
    }),
  );

/** The base of the floor: a drum with a heart on each of its panels, and two steps. */
function drum(): string {
  const ring = (y: number, rx: number, ry: number, height: number, tone: Tone) =>
    path(
      `M${MIDDLE - rx},${y} v${height} A${rx},${ry} 0 0 0 ${MIDDLE + rx},${y + height} v${-height} A${rx},${ry} 0 0 1 ${MIDDLE - rx},${y}Z`,
      rimmed(tone, 2),
    );
  const { y, rx, ry } = FLOOR;
  const panels = times(9, (index) => {
    const angle = Math.PI * (1 - (index + 0.5) / 9);
    const x = MIDDLE + rx * Math.cos(angle);
    const middle = y + ry * Math.sin(angle) + DRUM / 2 + 4;
    const turn = Math.sin(angle);
    return (
      oval(x, middle, 34 * turn, 42, { fill: down('#ffffff', '#ffeaf5'), stroke: gold.main, 'stroke-width': 3 }) +
      group(
        { transform: `translate(${x} ${middle}) scale(${turn} 1)` },
        heart(0, 2, 40, { fill: shaded(index % 2 ? lilac : rose) }),
      )
    );
  });
  return (
    oval(MIDDLE, y + DRUM + 62, rx + 74, ry + 20, softShadow(0.3, 9, '#7b5bb8')) +
    ring(y + DRUM + 22, rx + 46, ry + 12, 24, lilac) +
    oval(MIDDLE, y + DRUM + 22, rx + 46, ry + 12, { fill: down('#ffffff', lilac.light) }) +
    ring(y, rx, ry, DRUM, pink) +
    panels
  );
}

const floor = () => {
  const { y, rx, ry } = FLOOR;
  return (
    oval(MIDDLE, y, rx + 6, ry + 4, { fill: pale(gold), ...edged(gold) }) +
    oval(MIDDLE, y - 2, rx - 12, ry - 8, { fill: down('#ffffff', '#ffe6f3', '#f6d2f2') }) +
    oval(MIDDLE, y - 2, 180, 42, contour(pink.main, 4, { 'stroke-dasharray': '12 9' }))
  );
};

const WAY =
  `M${MIDDLE - 70},940 C${MIDDLE - 90},1080 ${MIDDLE - 190},1160 ${MIDDLE - 230},${H} h460 ` +
  `C${MIDDLE + 190},1160 ${MIDDLE + 90},1080 ${MIDDLE + 70},940Z`;

export default [
  {
    path: 'res/ui/pnl_suit/carousel.jpg',
    ...FULL_SCREEN,
    draw: () =>
      sky(W, H) +
      sunGlow(MIDDLE, 480, 420) +
      each(
        [
          [90, 130, 80],
          [690, 100, 96],
          [40, 470, 90],
          [730, 430, 80],
        ],
        ([x, y, size]) => cloud(x, y, size, 0.8),
      ) +
      castle(96, 690, 250, lilac, 0.55) +
      castle(682, 690, 220, pink, 0.5) +
      oval(180, 900, 420, 240, { fill: down('#d3f5d8', '#b4e8c6') }) +
      oval(620, 920, 440, 250, { fill: down('#c9f2d6', '#a6e0c0') }) +
      box(0, 860, W, H - 860, 0, { fill: down('#b4e8c6/.0', '#a9e3c1', '#93d8b4') }) +
      bush(36, 800, 90) +
      bush(728, 806, 100) +
      sparkles(47, 26, W, 700) +
      pole(MIDDLE - 128, 320, 690, 11, 0.55) +
      pole(MIDDLE + 128, 320, 690, 11, 0.55) +
      path(WAY, { fill: down('#fff3e6', '#ffe2ea'), stroke: '#fff', 'stroke-width': 5 }) +
      drum() +
      floor() +
      pole(MIDDLE - 258, 310, 730, 16) +
      pole(MIDDLE + 258, 310, 730, 16) +
      roof() +
      flowerBank(12, 60, 270, 1124, 54) +
      flowerBank(29, 500, 710, 1124, 54) +
      flowerBank(5, 0, 200, 1226, 66) +
      flowerBank(8, 570, W, 1226, 66),
  },
] satisfies Picture[];
