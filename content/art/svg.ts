/**
 * Writes SVG. Gradients and filters are named by their content, and `toSvg` adds the definitions that a drawing uses.
 *
 * A colour may include its opacity: '#fff/.4'.
 */
const definitions = new Map<string, string>();

function define(kind: string, key: string, markup: (id: string) => string): string {
  const hash = [...key].reduce((sum, sign) => (sum * 33 + sign.charCodeAt(0)) >>> 0, 5381);
  const id = `${kind}${hash.toString(36)}`;
  if (!definitions.has(id)) definitions.set(id, markup(id));
  return `url(#${id})`;
}

const stops = (colors: readonly string[]) =>
  colors
    .map((text, i) => {
      const [color, opacity] = text.split('/');
      const offset = colors.length < 2 ? 0 : i / (colors.length - 1);
      return `<stop offset="${offset}" stop-color="${color}"${opacity ? ` stop-opacity="${opacity}"` : ''}/>`;
    })
    .join('');

/** A gradient from the top to the bottom of the shape. */
export const down = (...colors: string[]) =>
  define('d', `${colors}`, (id) => `<linearGradient id="${id}" x2="0" y2="1">${stops(colors)}</linearGradient>`);

/** A gradient between two heights of the drawing, the same for all shapes that use it. */
export const downFrom = (from: number, to: number, ...colors: string[]) =>
  define(
    's',
    `${from},${to},${colors}`,
    (id) =>
      `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${from}" y2="${to}">` +
      `${stops(colors)}</linearGradient>`,
  );

/** A gradient from the left to the right of the shape. */
export const across = (...colors: string[]) =>
  define('a', `${colors}`, (id) => `<linearGradient id="${id}">${stops(colors)}</linearGradient>`);

/** A gradient from the middle, or from `cx`, `cy`, outwards. */
export const round = (colors: readonly string[], cx = 0.5, cy = 0.5, r = 0.5) =>
  define(
    'r',
    `${colors}${cx},${cy},${r}`,
    (id) => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stops(colors)}</radialGradient>`,
  );

export const blur = (deviation: number) =>
  define(
    'b',
    `${deviation}`,
    (id) =>
      `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%" color-interpolation-filters="sRGB">` +
      `<feGaussianBlur stdDeviation="${deviation}"/></filter>`,
  );

/** Any other filter, written out in full. */
export const effect = (name: string, markup: (id: string) => string) => define('f', name, markup);

export type Attributes = Readonly<Record<string, string | number | undefined>>;
const write = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${value}"`)
    .join('');

/** For a shape of which only the outline is drawn. */
export const contour = (color: string, width: number, more: Attributes = {}): Attributes => ({
  fill: 'none',
  stroke: color,
  'stroke-width': width,
  ...more,
});

export const box = (x: number, y: number, width: number, height: number, rx: number, attributes: Attributes = {}) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx}"${write(attributes)}/>`;
/** A colour over this size, from the top left corner: the ground of most pictures. */
export const filled = (width: number, height: number, fill: string) => box(0, 0, width, height, 0, { fill });
export const oval = (cx: number, cy: number, rx: number, ry: number, attributes: Attributes = {}) =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}"${write(attributes)}/>`;
export const disc = (cx: number, cy: number, radius: number, attributes?: Attributes) =>
  oval(cx, cy, radius, radius, attributes);
/** A line along a circle. */
export const ring = (x: number, y: number, radius: number, color: string, width: number, more?: Attributes) =>
  disc(x, y, radius, contour(color, width, more));
export const path = (d: string, attributes: Attributes = {}) => `<path d="${d}"${write(attributes)}/>`;
/** The outline of a box with round corners, for what needs a path. */
export function boxPath(x: number, y: number, width: number, height: number, radius: number): string {
  const across = width - 2 * radius;
  const along = height - 2 * radius;
  const corner = (toX: number, toY: number) => `a${radius},${radius} 0 0 1 ${toX * radius},${toY * radius}`;
  return (
    `M${x + radius},${y} h${across} ${corner(1, 1)} v${along} ${corner(-1, 1)} ` +
    `h${-across} ${corner(-1, -1)} v${-along} ${corner(1, -1)}Z`
  );
}
/** A line with round ends and corners. */
export const line = (d: string, color: string, width: number, more: Attributes = {}) =>
  path(d, contour(color, width, { 'stroke-linecap': 'round', 'stroke-linejoin': 'round', ...more }));
export const group = (attributes: Attributes, ...children: string[]) =>
  `<g${write(attributes)}>${children.join('')}</g>`;
/** Shows its children only inside the shapes. */
export const clipped = (shapes: string, ...children: string[]) =>
  group({ 'clip-path': define('c', shapes, (id) => `<clipPath id="${id}">${shapes}</clipPath>`) }, ...children);
/** Moves, scales and turns its children. The turn is in degrees. */
export const at = (x: number, y: number, scale: number, turn: number, ...children: string[]) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${children.join('')}</g>`;
/** Moves its children. */
export const moved = (x: number, y: number, ...children: string[]) => at(x, y, 1, 0, ...children);
/** Scales its children. */
export const scaled = (size: number, ...children: string[]) => at(0, 0, size, 0, ...children);
/** Turns its children, by degrees. */
export const turned = (turn: number, ...children: string[]) => at(0, 0, 1, turn, ...children);
/** Mirrors its children at the line x = 0. */
export const mirrored = (...children: string[]) => `<g transform="scale(-1 1)">${children.join('')}</g>`;
/** Draws something twice: as it is, and mirrored, so that a picture of this width looks the same on both sides. */
export const onBothSides = (drawing: string, width = 0) => drawing + moved(width, 0, mirrored(drawing));

/** Draws something in all four corners of a picture of this size. */
export function inCorners(drawing: string, width: number, height: number): string {
  const above = onBothSides(drawing, width);
  return above + group({ transform: `translate(0 ${height}) scale(1 -1)` }, above);
}

/** Draws once for each value. */
export const each = <const Value>(values: readonly Value[], draw: (value: Value, index: number) => string) =>
  values.map(draw).join('');

/** Draws `count` times. */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Turns a drawing into a complete SVG file. */
export function toSvg(width: number, height: number, body: string): string {
  const used = new Map<string, string>();
  const collect = (text: string) => {
    for (const match of text.matchAll(/url\(#([^)]+)\)/g)) {
      const id = match[1]!;
      const definition = definitions.get(id);
      if (!definition || used.has(id)) continue;
      used.set(id, definition);
      collect(definition);
    }
  };
  collect(body);
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<defs>${[...used.values()].join('')}</defs>${body}</svg>`
  );
}
