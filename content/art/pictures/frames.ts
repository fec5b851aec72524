/**
 * Everything that contains something else. All stretch by nine-slice; ornaments are in the corners, which never
 * stretch.
 */
import { palette, type Tone, tones } from '../../kit/theme/color';
import { radius } from '../../kit/theme/metrics';
import { scalloped } from '../arranged';
import { edged, flower, pale, rich, softShadow, star4 } from '../motifs';
import { type Picture, W } from '../picture';
import { blur, box, contour, disc, down, group, line, mirrored, moved, onBothSides, path, times } from '../svg';

const BLEED = 14;

const inKit = (name: string) => `res/ui/kit/${name}.png`;

function frame(path: string, width: number, height: number, corner: number, ...body: string[]): Picture {
  const edge = corner + BLEED;
  return {
    path,
    width: width + 2 * BLEED,
    height: height + 2 * BLEED,
    bleed: BLEED,
    grid: [edge, edge, edge, edge],
    draw: () => moved(BLEED, BLEED, ...body),
  };
}

const shadow = (width: number, height: number, r: number, opacity: number, drop = 6) =>
  box(3, drop, width - 6, height - 2, r, softShadow(opacity, 4.5));

/** A pink satin border with white piping around cream paper, with flowers on two corners. */
export function dialog(path: string, tone: Tone): Picture {
  // There is little between the corners; a low panel would otherwise have to squeeze it, and show a blurred seam.
  const w = 168;
  const h = 168;
  const r = radius.dialog;
  return frame(
    path,
    w,
    h,
    80,
    shadow(w, h, r, 0.42, 8),
    box(1.5, 6, w - 3, h - 6, r, { fill: tone.deep, ...edged(tone, 3) }),
    box(1.5, 1.5, w - 3, h - 7, r, { fill: pale(tone), ...edged(tone, 3) }),
    box(5.5, 5.5, w - 11, h - 15, r - 4, contour('#fff', 2.5, { opacity: 0.85 })),
    box(13, 13, w - 26, h - 31, r - 11, { fill: palette.paper, stroke: tone.deep, 'stroke-width': 2 }),
    box(16, 16, w - 32, 40, r - 14, { fill: down('#f6ddf2/.75', '#fbeefa/0') }),
    flower(20, h - 24, 46, 12),
    flower(48, h - 14, 26, 40),
    flower(16, h - 56, 22, -10),
    flower(w - 18, h - 22, 40, -14),
    flower(w - 44, h - 13, 24, 20),
  );
}

/** A place for one item. */
function card(name: string, tone: Tone, inside: string, glow = false): Picture {
  const w = 96;
  const h = 96;
  const r = radius.card;
  const inset = glow ? 7 : 5;
  return frame(
    inKit(name),
    w,
    h,
    30,
    glow
      ? box(-3, -3, w + 6, h + 6, r + 3, { fill: tone.main, opacity: 0.75, filter: blur(4) })
      : shadow(w, h, r, 0.24, 5),
    box(1.25, 4, w - 2.5, h - 5, r, { fill: tone.main, stroke: tone.deep, 'stroke-width': 2.5 }),
    box(1.25, 1.25, w - 2.5, h - 5.5, r, {
      fill: glow ? pale(tone) : '#fff',
      stroke: glow ? tone.line : tone.deep,
      'stroke-width': 2.5,
    }),
    box(inset, inset, w - 2 * inset, h - 2 * inset - 3, r - inset + 1, { fill: inside }),
  );
}

/** The ring around a chosen card. Everything on the card stays visible. */
function ring(): Picture {
  const w = 96;
  const h = 96;
  const r = radius.card;
  const { pink } = tones;
  const line = (inset: number, color: string, thick: number) =>
    box(inset, inset, w - 2 * inset, h - 2 * inset - 3, r - inset, contour(color, thick));
  return frame(
    inKit('card_ring'),
    w,
    h,
    30,
    group({ filter: blur(4) }, line(-1, pink.main, 6)) +
      line(3.2, pink.main, 5) +
      line(1, pink.line, 2.5) +
      line(5.8, '#fff', 1.5),
  );
}

/** The band at the bottom of a card, which contains a price or a word. */
const cardFoot: Picture = {
  path: inKit('card_foot'),
  width: 32,
  height: 28,
  grid: [0, 14, 0, 14],
  draw: () => box(0.75, 0.75, 30.5, 26.5, 13, { fill: '#e9dcfb', stroke: tones.lilac.main, 'stroke-width': 1.5 }),
};

/** The line through an old price. */
const strike: Picture = {
  path: inKit('card_strike'),
  width: 16,
  height: 4,
  grid: [0, 3, 0, 3],
  draw: () => box(0, 0, 16, 4, 2, { fill: tones.rose.deep }),
};

function row(): Picture {
  const w = 120;
  const h = 96;
  const r = radius.row;
  return frame(
    inKit('row'),
    w,
    h,
    34,
    shadow(w, h, r, 0.2, 5),
    box(1.25, 5, w - 2.5, h - 6, r, { fill: tones.lilac.main, stroke: tones.lilac.deep, 'stroke-width': 2.5 }),
    box(1.25, 1.25, w - 2.5, h - 6.5, r, {
      fill: down('#ffffff', '#fff6fc'),
      stroke: tones.lilac.deep,
      'stroke-width': 2.5,
    }),
  );
}

/** The dark plate of short tips; its text is white. */
function tip(): Picture {
  const w = 160;
  const h = 64;
  return frame(
    'res/ui/pnl_9s/pnl_tip.png',
    w,
    h,
    31,
    shadow(w, h, 30, 0.35),
    box(1.25, 1.25, w - 2.5, h - 2.5, 31, { fill: down('#8a62c9', '#6a45ab'), stroke: '#fff', 'stroke-width': 2.5 }),
    line('M26,9 H134', '#fff', 3, { opacity: 0.3 }),
    star4(22, 32, 20, tones.gold.light),
    star4(w - 22, 32, 20, tones.gold.light),
  );
}

/** A recessed area: text input, track of a list, inner panel. */
function well(name: string, fill: string, edge: string, r: number): Picture {
  const w = 80;
  const h = 64;
  return frame(
    inKit(name),
    w,
    h,
    r + 4,
    box(1, 1, w - 2, h - 2, r, { fill, stroke: edge, 'stroke-width': 2 }),
    box(3, 3, w - 6, 12, 6, { fill: down(`${palette.shadow}/.16`, `${palette.shadow}/0`) }),
    line(`M${r},${h + 1.5} H${w - r}`, '#fff', 2, { opacity: 0.9 }),
  );
}

/** A satin ribbon for titles; it stretches only between its ends. */
export function ribbon(file: string, tone: Tone): Picture {
  const w = 240;
  const h = 78;
  const outline = edged(tone, 2.5);
  const end = 'M34,22 L2,22 L15,46 L2,70 L48,70 L48,40Z';
  const fold = 'M30,58 L48,70 L48,56Z';
  const side =
    path(end, { fill: rich(tone), ...outline }) +
    line('M12,28 L32,28', '#fff', 2, { opacity: 0.6 }) +
    path(fold, { fill: tone.line, ...outline });
  const front = `M38,4 H${w - 38} Q${w - 30},4 ${w - 30},12 V50 Q${w - 30},58 ${w - 38},58 H38 Q30,58 30,50 V12 Q30,4 38,4Z`;
  const picture = frame(
    file,
    w,
    h,
    0,
    group(
      { opacity: 0.32, filter: blur(3.5), transform: 'translate(0 5)' },
      path(`${front} ${end}`, { fill: palette.shadow }),
      moved(w, 0, mirrored(path(end, { fill: palette.shadow }))),
    ),
    onBothSides(side, w),
    path(front, { fill: down(tone.light, tone.main, tone.main, tone.deep), ...outline }),
    line(`M40,10 H${w - 40}`, '#fff', 2.5, { opacity: 0.8 }),
    line(`M40,52 H${w - 40}`, '#fff', 1.5, { opacity: 0.55 }),
    star4(50, 31, 17),
    star4(w - 50, 31, 17),
  );
  return { ...picture, grid: [0, BLEED + 68, 0, BLEED + 68] };
}

/** The sheet that slides in from below: as wide as the widest screen, with lace on its edge. It stretches downwards. */
function sheet(): Picture {
  const h = 100;
  const step = 32;
  const holes = times(W / step, (i) => disc((i + 0.5) * step, 16, 3.2, { fill: tones.pink.main }));
  return {
    path: inKit('sheet'),
    width: W,
    height: h,
    grid: [34, 0, 1, 0],
    draw: () =>
      [
        path(scalloped(W, h, 18, step, 18), softShadow(0.3, 4)),
        path(scalloped(W, h, 20, step, 24), { fill: '#fff', stroke: tones.pink.deep, 'stroke-width': 2 }),
        holes,
        box(-4, 26, W + 8, h, 0, { fill: down(tones.pink.light, '#fbd6ef', '#e9d4fb') }),
        path(`M0,27 H${W}`, { stroke: tones.pink.main, 'stroke-width': 3 }),
        path(`M0,31 H${W}`, { stroke: '#fff', 'stroke-width': 2, opacity: 0.9 }),
      ].join(''),
  };
}

export default [
  dialog(inKit('dialog'), tones.pink),
  dialog(inKit('dialog_lilac'), tones.lilac),
  card('card', tones.lilac, down('#fffdff', '#f3e8fd')),
  card('card_on', tones.pink, down('#fffdfe', '#ffe6f2'), true),
  ring(),
  card('card_gold', tones.gold, down('#fffdf2', '#fff0c4')),
  card('card_sky', tones.sky, down('#fbfdff', '#dcebff')),
  card('card_pink', tones.pink, down('#fffdfe', '#ffe0ef')),
  card('card_mint', tones.mint, down('#fbfffd', '#d5f7e8')),
  cardFoot,
  strike,
  row(),
  tip(),
  well('input', '#ffffff', tones.lilac.main, 18),
  well('well', palette.paperShade, '#ead7f2', 22),
  ribbon(inKit('ribbon'), tones.pink),
  ribbon(inKit('ribbon_lilac'), tones.lilac),
  ribbon(inKit('ribbon_gold'), tones.gold),
  sheet(),
] satisfies Picture[];
