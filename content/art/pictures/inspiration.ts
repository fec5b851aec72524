/** The inspiration cards: the card of a suit, an empty slot, and a picture for each idea. */
import { tones } from '../../kit/theme/color';
import { heart } from '../motifs';
import type { Picture } from '../picture';
import { IDEA, ideas } from '../scenes/ideas';
import { box, clipped, contour, down, line } from '../svg';

const pathOf = (name: string) => `res/ui/pnl_outside/${name}.png`;
const CARD = { width: 130, height: 180 };

const card = (name: string, body: string): Picture => ({ path: pathOf(name), ...CARD, draw: () => body });
const { pink, lilac } = tones;

const full =
  box(2, 4, 126, 174, 20, { fill: pink.deep }) +
  box(2, 2, 126, 172, 20, { fill: down('#ffffff', '#ffe9f4'), stroke: pink.deep, 'stroke-width': 2.5 }) +
  box(26, 140, 78, 28, 14, { fill: '#fff', stroke: pink.light, 'stroke-width': 2 }) +
  heart(44, 154, 17, { fill: pink.main });
const empty =
  box(3, 3, 124, 172, 20, { fill: '#f4ecff', stroke: lilac.main, 'stroke-width': 3, 'stroke-dasharray': '10 8' }) +
  line('M65,68 v44 M43,90 h44', lilac.main, 10);

const idea = ([name, draw]: [string, () => string]): Picture => ({
  path: pathOf(`idea_${name}`),
  ...IDEA,
  draw: () =>
    clipped(box(0, 0, IDEA.width, IDEA.height, 24), draw()) +
    box(2, 2, IDEA.width - 4, IDEA.height - 4, 22, contour('#fff', 4)),
});

export default [card('bg_card', full), card('card_empty', empty), ...Object.entries(ideas).map(idea)];
