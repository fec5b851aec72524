/**
 * Paints a path that winds up through several lands; the stages of the card game are on it. Heights are counted from
 * its bottom. It is cut into pictures that are placed on top of each other.
 */
import { WAY } from '../../../src/features/card/paths/way';
import { mix } from '../../kit/theme/color';
import { dice, pick } from '../../models/shape/numbers';
import { at, blur, contour, downFrom, each, moved, oval, path, times } from '../svg';

const W = WAY.width;
const MIDDLE = W / 2;

export interface Land {
  /** How many stages there are in it; an even number. */
  readonly rows: number;
  /** The colours of its hills: along the edge, in the light, and at the foot. */
  readonly hills: readonly [edge: string, main: string, foot: string];
  readonly road: readonly [edge: string, main: string, light: string];
  /** A stage's place: something flat, about 190 wide, with its middle at 0, 0. */
  readonly place: string;
  /** Large things that stand beside the road, in turn. Each stands on 0, 0 and is about 150 wide. */
  readonly sights: readonly string[];
  /** Small things that are scattered over the hills; each stands on 0, 0. */
  readonly small: readonly string[];
  /** Grows along the edge of each hill. */
  readonly rim?: readonly string[];
}

interface Thing {
  readonly height: number;
  readonly drawing: string;
}

/** How far a thing can reach beyond its own place. */
const REACH = 300;
/** Half the width of the road, with some space beside it. */
const ROAD = 64;

const sideOf = (row: number) => (row % 2 ? 1 : -1);
const placeHeight = (row: number) => row * WAY.row + WAY.place;
/** How far the middle of the road lies from the middle of the picture at this height. */
const roadAt = (height: number) => -WAY.side * Math.cos((Math.PI * (height - WAY.place)) / WAY.row);

const rowsOf = (lands: readonly Land[]) => lands.reduce((sum, { rows }) => sum + rows, 0);

export function journey(lands: readonly Land[], seed: number): (index: number) => string {
  const starts = lands.map((_, index) => rowsOf(lands.slice(0, index)) * WAY.row);
  const landAt = (height: number) =>
    Math.max(
      0,
      starts.findLastIndex((start) => start <= height),
    );
  /** A colour at a height; it changes gradually from land to land. */
  const colorAt = (height: number, colorOf: (land: Land) => string) => {
    const here = landAt(height);
    const color = colorOf(lands[here]!);
    if (here === 0) return color;
    const blend = WAY.row * 0.8;
    return mix(colorOf(lands[here - 1]!), color, Math.min(1, (height - starts[here]!) / blend));
  };

  const things: Thing[] = [];
  const roll = dice(seed);
  const put = (x: number, height: number, size: number, drawing: string) =>
    things.push({ height, drawing: at(MIDDLE + x, -height, size, 0, drawing) });
  const shade = (width: number) => oval(0, 0, width, width * 0.2, { fill: '#5b3a96', opacity: 0.14 });
  for (const [index, land] of lands.entries()) {
    for (let row = 0; row < land.rows; row++) {
      const rowOfWay = starts[index]! / WAY.row + row;
      const side = sideOf(rowOfWay);
      const height = placeHeight(rowOfWay);
      put(side * WAY.side, height, 1, land.place);
      put(-side * 205, height - 18, 0.86, shade(70) + land.sights[row % land.sights.length]);
      // The edges are visible only on wide screens.
      put(-side * 352, height + 30 + roll() * 40, 0.8, shade(56) + land.sights[(row + 3) % land.sights.length]);
      for (let count = 0; count < 9; count++) {
        const x = (roll() - 0.5) * W;
        const y = height + (roll() - 0.5) * WAY.row;
        const isOnRoad = Math.abs(x - roadAt(y)) <= ROAD;
        const isBySight = Math.abs(y - height) < 70 && -side * x > 90 && -side * x < 320;
        const isByPlace = Math.hypot(x - side * WAY.side, (y - height) * 1.6) < 120;
        if (!isOnRoad && !isBySight && !isByPlace) put(x, y, 0.8 + roll() * 0.5, pick(land.small, roll));
      }
    }
  }

  /** There is a hill every two rows, and each is in front of the next. */
  const hillStep = WAY.row * 2;
  const count = Math.ceil(rowsOf(lands) / 2) + 1;
  const hills = Array.from({ length: count }, (_, index): Thing => {
    const top = (index + 1) * hillStep - 10;
    const lift = index % 2 ? 46 : -46;
    const edgeAt = (x: number) => top + lift * Math.cos((x / W) * Math.PI) + 12 * Math.sin((x / W) * 9 + index);
    const points = times(25, (step) => `L${(step * W) / 24},${-edgeAt((step * W) / 24)} `);
    const colors = ([0, 1, 2] as const).map((part) => colorAt(top - 60, ({ hills }) => hills[part]));
    const rim = lands[landAt(top - 60)]!.rim ?? [];
    const body = `M0,${-edgeAt(0)} ${points} V${-top + hillStep + 160} H0Z`;
    const growth = rim.length
      ? times(15, (step) => {
          const x = (step + roll() * 0.6) * (W / 14) - 20;
          return at(x, -edgeAt(x) + 6, 0.8 + roll() * 0.5, 0, rim[step % rim.length]!);
        })
      : '';
    return {
      height: top,
      drawing:
        growth +
        path(body, { fill: '#5b3a96', opacity: 0.14, transform: 'translate(0 -9)', filter: blur(5) }) +
        path(body, { fill: downFrom(-top - 50, -top + hillStep, ...colors) }),
    };
  }).reverse();

  function road(from: number, to: number): string {
    const line = Array.from({ length: Math.ceil((to - from) / 20) + 1 }, (_, step) => {
      const height = from + step * 20;
      return `${step ? 'L' : 'M'}${(MIDDLE + roadAt(height)).toFixed(1)},${-height}`;
    }).join(' ');
    const stops = 13;
    const colors = (part: 0 | 1 | 2) =>
      Array.from({ length: stops }, (_, step) =>
        colorAt(to - ((to - from) * step) / (stops - 1), ({ road }) => road[part]),
      );
    const stroke = (part: 0 | 1 | 2, width: number, more = {}) =>
      path(line, contour(downFrom(-to, -from, ...colors(part)), width, { 'stroke-linejoin': 'round', ...more }));
    return (
      path(line, contour('#5b3a96', 80, { opacity: 0.13, transform: 'translate(0 8)' })) +
      stroke(0, 76) +
      stroke(1, 62) +
      stroke(2, 30, { 'stroke-dasharray': '16 26', 'stroke-linecap': 'round', opacity: 0.75 })
    );
  }

  const sorted = things.toSorted((one, other) => other.height - one.height);
  return (index) => {
    const size = WAY.rowsInPicture * WAY.row;
    const from = index * size;
    const to = from + size;
    const sky = colorAt(to, ({ hills }) => hills[1]);
    return moved(
      0,
      to,
      path(`M0,${-to} H${W} V${-from} H0Z`, { fill: sky }),
      each(
        hills.filter(({ height }) => height > from - 60 && height < to + hillStep + 220),
        ({ drawing }) => drawing,
      ),
      road(from - 40, to + 40),
      each(
        sorted.filter(({ height }) => height > from - REACH && height < to + REACH),
        ({ drawing }) => drawing,
      ),
    );
  };
}
