/** The homework of the fairy school. */
import { BOARD, cardUrl, EMBLEMS, type PairTone, pairs } from '../../classroom/homework/pairs';
import { GIRLS, PIECES, pieceOf, pieceUrl, SCALE } from '../../classroom/homework/puzzles';
import { operatorUrl, THINGS, thingUrl } from '../../classroom/homework/things';
import { type Tone, tones } from '../../kit/theme/color';
import { drawPaperDoll } from '../../people/paperDoll';
import { namesOf } from '../../pipeline/namesOf';
import { emoji } from '../items/emoji';
import { type Drawing, sticker, stuck } from '../items/sticker';
import { edged, flower, heart, pale, softShadow, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { homeworkTable } from '../scenes/homework';
import { type Attributes, at, blur, box, contour, disc, down, each, line, oval, ring, round } from '../svg';

const FOLDER = 'res/ui/pnl_class_stage';
const { gold, lilac, mint, pink, rose } = tones;

/** The three pieces of each girl. */
const puzzles = GIRLS.flatMap(([mood, looks], girl) =>
  PIECES.map((name): Picture => {
    const { width, height, head } = pieceOf(name);
    return {
      path: pieceUrl(name, girl + 1),
      width,
      height,
      draw: () => at(...head, SCALE, 0, drawPaperDoll({ kind: 'girl', ...looks }, mood)[name]),
    };
  }),
);

/** The paper of the photograph: a soft sky with hearts, in a white border. */
const paper: Picture = {
  path: `${FOLDER}/paper.png`,
  width: 492,
  height: 620,
  draw: () =>
    box(2, 2, 488, 616, 22, { fill: '#fff', stroke: lilac.main, 'stroke-width': 3 }) +
    box(18, 18, 456, 584, 14, { fill: down('#e3f0ff', '#f6e8ff', '#ffe4f0') }) +
    oval(246, 300, 200, 250, { fill: round(['#fff/.9', '#fff/0']), filter: blur(8) }) +
    oval(246, 568, 150, 22, softShadow(0.4, 6, '#c9a8ea')) +
    each(
      [
        [62, 80, 30],
        [428, 130, 38],
        [76, 470, 34],
        [424, 520, 28],
      ],
      ([x, y, size]) => heart(x, y, size, { fill: '#fff', opacity: 0.75 }),
    ) +
    star4(420, 60, 30) +
    star4(60, 250, 24) +
    star4(436, 330, 24),
};

const CARD = BOARD.card;
/** A card of the matching homework. Its partner has the same colour and emblem. */
function card(tone: PairTone, drawing: Drawing): string {
  const { light, main, deep, line } = tones[tone];
  return (
    box(5, 5, CARD - 10, CARD - 10, 30, { fill: '#fff', stroke: line, 'stroke-width': 3 }) +
    box(13, 13, CARD - 26, CARD - 26, 23, { fill: down(light, main), stroke: deep, 'stroke-width': 1.5 }) +
    disc(CARD / 2, CARD / 2, 62, { fill: round(['#fff/.9', '#fff/.1']) }) +
    stuck(drawing, CARD / 2 - 4, CARD / 2 - 2, 112) +
    disc(CARD - 33, CARD - 33, 25, { fill: '#fff', stroke: deep, 'stroke-width': 3 }) +
    at(CARD - 33, CARD - 33, 0.34, 0, emoji(EMBLEMS[tone])())
  );
}
/** The ring around a chosen card. It lies outside the card's edge, because hair reaches up to that. */
const RING = CARD + 20;
const chosen = () => {
  const around = (color: string, width: number, more?: Attributes) =>
    box(10.5, 10.5, RING - 21, RING - 21, 34.5, contour(color, width, more));
  return around(pink.main, 11, { filter: blur(3), opacity: 0.7 }) + around(pink.line, 9.5) + around(pink.main, 5.5);
};
/** Loose stitches from each left card to each right one, where ribbons can be drawn. */
const stitches = () => {
  const rows = [0, 1, 2].map((row) => CARD / 2 + row * BOARD.step);
  const way = rows.flatMap((from) => rows.map((to) => `M${CARD / 2},${from} L${BOARD.width - CARD / 2},${to}`));
  return line(way.join(' '), pink.light, 6, { 'stroke-dasharray': '11 17', opacity: 0.75 });
};
const cards = Object.entries(pairs).flatMap(([group, list]) =>
  list.flatMap(([tone, left, right]): Picture[] => [
    { path: cardUrl(group, tone, 'left'), width: CARD, height: CARD, draw: () => card(tone, left) },
    { path: cardUrl(group, tone, 'right'), width: CARD, height: CARD, draw: () => card(tone, right) },
  ]),
);

/** A round button with a sign, for the marks. */
const mark = (name: string, { light, main, deep, line: edge }: Tone, sign: string): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 72,
  height: 72,
  draw: () =>
    oval(36, 40, 31, 30, softShadow(0.3, 2.5)) +
    disc(36, 35, 32, { fill: '#fff', stroke: edge, 'stroke-width': 2 }) +
    disc(36, 35, 27, { fill: down(light, main, deep) }) +
    line(sign, '#fff', 8),
});
/** What the teacher's red pen leaves on the paper. */
const stroke = (name: string, tone: Tone, sign: string): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 96,
  height: 96,
  draw: () => line(sign, '#fff', 22) + line(sign, tone.main, 13),
});
const TICK = 'M22,36 L32,46 L51,24';
const CROSS = 'M25,24 L47,46 M47,24 L25,46';

const operator = (sign: '+' | '-', tone: Tone, shape: string): Picture => ({
  path: operatorUrl(sign),
  width: 48,
  height: 48,
  draw: () => line(shape, tone.line, 15) + line(shape, tone.main, 10),
});

export default [
  {
    path: `${FOLDER}/bg.jpg`,
    ...FULL_SCREEN,
    draw: homeworkTable,
  },
  paper,
  ...puzzles,
  ...cards,
  { path: `${FOLDER}/card_chosen.png`, width: RING, height: RING, draw: chosen },
  { path: `${FOLDER}/stitches.png`, width: BOARD.width, height: BOARD.height, draw: stitches },
  mark('ok', mint, TICK),
  mark('no', rose, CROSS),
  stroke('correct', rose, 'M16,52 L38,74 L80,22'),
  stroke('wrong', tones.sky, 'M24,24 L72,72 M72,24 L24,72'),
  {
    path: `${FOLDER}/flower.png`,
    width: 48,
    height: 48,
    draw: () => flower(24, 24, 44, 0, rose),
  },
  {
    path: `${FOLDER}/art_30.png`,
    width: 64,
    height: 22,
    grid: [0, 15, 0, 15],
    draw: () => box(2, 2, 60, 18, 9, { fill: '#fff', ...edged(pink) }) + box(6, 6, 52, 10, 5, { fill: pale(pink) }),
  },
  {
    path: `${FOLDER}/ring.png`,
    width: 150,
    height: 150,
    draw: () => ring(75, 75, 62, gold.line, 20) + ring(75, 75, 62, gold.main, 15),
  },
  operator('+', pink, 'M24,10 V38 M10,24 H38'),
  operator('-', tones.sky, 'M10,24 H38'),
  ...namesOf(THINGS).map((thing) => sticker(thingUrl(thing), emoji(THINGS[thing]), 48)),
] satisfies Picture[];
