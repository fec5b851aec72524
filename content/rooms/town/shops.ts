/** The fronts of small shops. Each stands on y = 0 and faces the camera; its windows shine at night. */
import { staggered } from '../../art/arranged';
import type { Drawing } from '../../art/items/sticker';
import { heart, rich } from '../../art/motifs';
import { at, blur, box, disc, down, each, filled, group, oval, path, round, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { mix } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { type Look, type Piece, placed } from '../build/piece';
import { ball, board, ellipse, rectangle, roundBox, sheet } from '../build/shapes';

/**
 * Sizes are in metres here, while the painters below work in centimetres.
 */
export interface ShopPlan {
  readonly width: number;
  /** The height of the wall, without the roof. */
  readonly height: number;
  /**
   * The light shade covers the front; the main one is for the strip along the ground and the side
   * walls.
   */
  readonly wall: Tone;
  readonly roof: Tone;
  /**
   * It also colours the door, the flower boxes and the rim of the sign.
   */
  readonly awning: Tone;
  /** What the round sign shows. */
  readonly sign: Drawing;
  /** The things in the window. */
  readonly goods: readonly Drawing[];
  /** The door is on the left, and the window on the right. */
  readonly isMirrored?: boolean;
  /** Pixels per metre, compared with the rest of the street. */
  readonly detail?: number;
}

/** A pane, in centimetres from the top left corner of the wall. */
interface Pane {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const white = '#fffaff';
/**
 * The height of the ground floor in centimetres. The panes and the awning are both placed from it,
 * so they move together.
 */
const FLOOR = 118;

/** The wall has a shop window, a door, and two small windows above the awning. */
function panes(w: number, h: number, isMirrored?: boolean) {
  // Here y grows downwards, so this is the line between the floors. A wall of 240 has it at 122:
  // the shop window goes from 160 to 214, and the door from 156 to 238, just above the ground.
  const ground = h - FLOOR;
  // Both layouts leave a gap between window and door: 0.1 to 0.6 and 0.69 to 0.89 of the width, or
  // 0.4 to 0.9 and 0.11 to 0.31 when mirrored.
  const [shopX, doorX] = isMirrored ? [w * 0.4, w * 0.11] : [w * 0.1, w * 0.69];
  const upperWidth = Math.min(34, w * 0.17);
  const door: Pane = { x: doorX, y: ground + 34, width: w * 0.2, height: FLOOR - 36 };
  return {
    shop: { x: shopX, y: ground + 38, width: w * 0.5, height: 54 },
    door,
    doorPane: { x: door.x + 6, y: door.y + 6, width: door.width - 12, height: door.height * 0.45 },
    upper: [0.28, 0.72].map(
      (share): Pane => ({
        x: w * share - upperWidth / 2,
        y: 16,
        width: upperWidth,
        height: Math.max(20, ground - 34),
      }),
    ),
  };
}
/**
 * A pane with a half circle on top. `grow` widens it equally on all sides, for a frame: with a
 * width of 34 and a `grow` of 4, the radius is 21 and the top is 4 above the pane. The pane must
 * be at least half as high as it is wide, or its straight sides would turn back.
 */
const arched = ({ x, y, width, height }: Pane, grow = 0) => {
  const r = width / 2 + grow;
  return `M${x - grow},${y + height + grow} V${y + width / 2} a${r},${r} 0 0 1 ${2 * r},0 V${y + height + grow}Z`;
};

const glass = () => down('#93aef0', '#b7b7f4', '#e9c3ea');

function wallPaint({ wall, goods, isMirrored, awning }: ShopPlan) {
  return (w: number, h: number) => {
    const { shop, door, doorPane, upper } = panes(w, h, isMirrored);
    // The steps of 53 and 31 wrap around the wall and scatter the bricks without dice, so a wall
    // of a given size looks the same each time. On a width of 200, brick 4 is at x = 212 - 200 =
    // 12.
    const bricks = times(Math.ceil((w * h) / 900), (i) => {
      const x = (i * 53) % w;
      const y = (i * 31) % h;
      return box(x, y, 13, 5, 2, { fill: '#fff', opacity: 0.28 });
    });
    const flowers = (pane: Pane) =>
      box(pane.x - 5, pane.y + pane.height, pane.width + 10, 7, 3, { fill: awning.main }) +
      times(5, (i) => {
        // Five plants from 2 left of the pane to 2 right of it, both ends included.
        const x = pane.x - 2 + (i * (pane.width + 4)) / 4;
        const fill = [tones.rose.main, '#fff6d8', tones.pink.main][i % 3];
        return (
          oval(x, pane.y + pane.height - 1, 5, 4, { fill: tones.mint.main }) +
          disc(x, pane.y + pane.height - 4, 3.4, { fill })
        );
      });
    // Each thing stands in the middle of an equal share of the window: three in a width of 90 are
    // at 15, 45 and 75. Without goods the window stays empty.
    const shown = goods.map((draw, i) =>
      at(shop.x + (shop.width * (i + 0.5)) / goods.length, shop.y + shop.height - 15, 0.28, 0, draw()),
    );
    // Later entries cover earlier ones: frames come before their glass, and the goods come before
    // the streak of light on the window.
    return [
      filled(w, h, down(wall.light, wall.light, '#fffafd')),
      bricks,
      box(0, h - 14, w, 14, 0, { fill: wall.main, opacity: 0.75 }),
      ...[0, w - 9].map((x) => box(x, 0, 9, h, 0, { fill: white })),
      ...upper.map(
        (pane) =>
          path(arched(pane, 4), { fill: white }) +
          path(arched(pane), { fill: glass() }) +
          path(
            `M${pane.x + pane.width / 2},${pane.y} v${pane.height} M${pane.x},${pane.y + pane.height * 0.55} h${pane.width}`,
            {
              stroke: white,
              'stroke-width': 2.4,
            },
          ) +
          flowers(pane),
      ),
      box(shop.x - 5, shop.y - 5, shop.width + 10, shop.height + 10, 7, { fill: white }),
      box(shop.x, shop.y, shop.width, shop.height, 4, { fill: glass() }),
      box(shop.x, shop.y + shop.height - 6, shop.width, 6, 2, { fill: '#fff3f9' }),
      ...shown,
      path(`M${shop.x + 6},${shop.y + 30} l18,-26 h9 l-22,32Z`, { fill: '#fff', opacity: 0.35 }),
      path(arched(door, 4), { fill: white }),
      path(arched(door), { fill: rich(awning) }),
      path(arched(doorPane), { fill: glass() }),
      heart(door.x + door.width / 2, door.y + door.height * 0.74, 13, { fill: tones.gold.light }),
      disc(door.x + (isMirrored ? 6 : door.width - 6), door.y + door.height * 0.62, 2, { fill: tones.gold.main }),
    ].join('');
  };
}

/** The light from the windows. By day it only makes them look friendly. */
function glowPaint({ isMirrored }: ShopPlan) {
  return (w: number, h: number) => {
    // The same panes as in the wall's picture. Both pictures must have the same size, or the light
    // would miss the windows.
    const { shop, doorPane, upper } = panes(w, h, isMirrored);
    const warm = down('#ffcf7a', '#ff9f6e');
    const square = box(shop.x, shop.y, shop.width, shop.height, 4, { fill: warm });
    const lit = each([...upper, doorPane], (pane) => path(arched(pane), { fill: warm })) + square;
    // The shapes are drawn twice: blurred, for a soft edge around the windows, and sharp on top.
    return group({ opacity: 0.3, filter: blur(7) }, lit) + group({ opacity: 0.62 }, lit);
  };
}

/** Striped cloth that bends down from the wall and ends in a row of curves. */
function awningOver(width: number, tone: Tone, detail: number): Piece {
  // The number is odd, so the cloth begins and ends with a coloured stripe. A width of 2 gives 2 *
  // 5 + 1 = 11.
  const STRIPES = 2 * Math.round(width * 2.6) + 1;
  const cloth = (w: number, h: number) => {
    const stripe = w / STRIPES;
    return times(STRIPES, (i) => {
      const x = i * stripe;
      const fill = i % 2 ? '#fffaf8' : down(tone.main, tone.main, tone.deep);
      // The straight sides stop half a stripe above the lower edge, and the half circle fills the
      // rest. What is left between the curves stays open.
      return path(`M${x},0 h${stripe} V${h - stripe / 2} a${stripe / 2},${stripe / 2} 0 0 1 ${-stripe},0Z`, { fill });
    });
  };
  return sheet({ paint: cloth, see: 'through holes', detail }, 2, 6, (x, down) => {
    // The cloth is 0.3 from the wall after about three quarters of its length, and from there it
    // hangs straight. In this function and in the slope of the roof, `down` is a share from 0 to 1
    // and hides the imported painter of that name.
    const out = Math.sin(Math.min(1, down * 1.35) * Math.PI * 0.5) * 0.3;
    return v((x - 0.5) * width, -0.34 * down ** 1.5, out);
  });
}

/** A hipped roof with tiles like scales, and a knob at each end of its ridge. */
function roofOver(width: number, tone: Tone, detail: number): Piece[] {
  const HEIGHT = 0.62;
  const DEPTH = 0.42;
  const tiles = (w: number, h: number) => {
    const size = 11;
    // One more column and one more row than fit, so that the shifted rows still reach the edges.
    const columns = Math.ceil(w / size) + 1;
    return (
      filled(w, h, tone.deep) +
      staggered(0, -3, size, 8, columns, Math.ceil(h / 8 + 1), (x, y) =>
        oval(x, y, size * 0.52, 9, { fill: down(tone.main, tone.light), stroke: tone.deep, 'stroke-width': 0.9 }),
      )
    );
  };
  // The roof stands out 0.08 beyond the wall on each side. For a width of 2, `half` is 1.08 and
  // the ridge reaches 0.67 to either side.
  const half = width / 2 + 0.08;
  const ridge = half * 0.62;
  const slope = sheet({ paint: tiles, detail }, 1, 4, (x, down) => {
    // The power makes the slope steep at the ridge and flatter at the eaves. Its depth goes from
    // -0.92 to 0.08 of DEPTH, so the knobs use the same 0.92 to sit on the ridge.
    const bend = down ** 1.25;
    const reach = mix(ridge, half, bend);
    return v((x * 2 - 1) * reach, HEIGHT * (1 - down), DEPTH * (bend - 0.92));
  });
  const knob: Look = { paint: tones.gold.main, glow: 0.4 };
  return [
    slope,
    ...[-ridge, ridge].map((x) => placed({ x, y: HEIGHT + 0.03, z: -DEPTH * 0.92 }, ball(knob, 0.05, 0.07, 0.05, 10))),
  ];
}

/** The solid parts of a shop, and the parts that shine. */
export function shop(plan: ShopPlan): { solid: Piece[]; lights: Piece } {
  const { width, height, wall, roof, awning, sign, detail = 1 } = plan;
  // In metres: 1.1, just below the line between the floors.
  const awningY = FLOOR / 100 - 0.08;
  const signPaint = (w: number) =>
    disc(w / 2, w / 2, w / 2, { fill: awning.main }) +
    disc(w / 2, w / 2, w * 0.45, { fill: round(['#fff', '#fff6fb']) }) +
    at(w / 2, w / 2, (w / 100) * 0.68, 0, sign());
  // The parts are set at small distances in front of the wall, which is at z = 0. The side walls
  // are 0.6 deep with their middle at -0.3, so they begin right at its edges.
  const solid = [
    rectangle({ paint: wallPaint(plan), detail: 1.5 * detail }, width, height),
    ...placed(
      { y: height - 0.05, z: 0.03 },
      roundBox({ paint: white }, [width + 0.14, 0.09, 0.12], 0.03, { back: null }),
    ),
    ...placed({ y: height + 0.03, z: 0.09 }, roofOver(width, roof, detail)),
    placed({ y: awningY, z: 0.02 }, awningOver(width * 0.94, awning, 1.1 * detail)),
    placed(
      { y: awningY + 0.13, z: 0.1 },
      board({ paint: signPaint, detail: 1.8 * detail, glow: 0.3 }, ellipse(0.2, 0.2, 28)),
    ),
    // The side of the next house is never far away, but its edge is visible.
    ...[-1, 1].map((side) =>
      placed(
        { x: (side * width) / 2, turn: side * 90, z: -0.3 },
        rectangle({ paint: wall.main, detail: 0.3 }, 0.6, height),
      ),
    ),
  ];
  const shining: Look = { paint: glowPaint(plan), see: 'as light', glow: 1, isGhost: true, detail: 0.7 * detail };
  // At 0.012 the light is in front of the wall, so the two don't flicker through each other, but
  // still behind the awning at 0.02.
  return { solid, lights: placed({ z: 0.012 }, rectangle(shining, width, height)) };
}
