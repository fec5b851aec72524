/**
 * A kitten that reacts to an offer: it pouts, looks away, begs for more, or is delighted. Around 0, 0 in a box of 100.
 */
import { tones } from '../../kit/theme/color';
import { heart, pale, star, star4 } from '../motifs';
import { at, down, each, line, onBothSides, oval, path } from '../svg';
import { PLUM } from './animalFace';
import { catHead, whiskers } from './animals';

const { gold, peach, pink, rose, sky } = tones;

const stroke = (d: string, width: number, color = PLUM) => line(d, color, width);
const blush = (rx: number, ry: number, y = 22) => onBothSides(oval(33, y, rx, ry, { fill: '#ff8fa8', opacity: 0.85 }));
const nose = (y: number) =>
  path(`M-4.5,${y - 3} H4.5 Q4.5,${y + 1.5} 0,${y + 3.5} Q-4.5,${y + 1.5} -4.5,${y - 3}Z`, { fill: rose.deep });

/** A shining eye that looks to one side. */
const eye = (x: number, y: number, rx: number, ry: number, aside = 0) =>
  oval(x, y, rx, ry, { fill: down('#43246b', '#8f6ee0') }) +
  oval(x - rx * 0.3 + aside, y - ry * 0.38, rx * 0.42, ry * 0.4, { fill: '#fff' }) +
  oval(x + rx * 0.35 + aside, y + ry * 0.42, rx * 0.2, ry * 0.18, { fill: '#fff' });

const paw = (x: number, y: number, turn: number) =>
  at(x, y, 1, turn, oval(0, 0, 11, 13, { fill: pale(peach) }), stroke('M-4,-9 V-4 M4,-9 V-4', 2, peach.line));
const laughs =
  path('M-12,20 Q0,26 12,20 Q12,37 0,37 Q-12,37 -12,20Z', { fill: '#b8345f' }) +
  oval(0, 33, 6.5, 4, { fill: '#ff9fb4' });

const cat = (...face: string[]) => catHead(peach) + whiskers(peach) + face.join('');

export const kittenFaces = {
  /** Its cheeks are full of air. */
  pouts: () =>
    cat(
      onBothSides(oval(27, 25, 16, 13, { fill: '#ffb3bf' })),
      eye(-18, 3, 7.5, 8.5, -1.5),
      eye(18, 3, 7.5, 8.5, -1.5),
      onBothSides(path('M8,-8 H30 V1 L8,-1Z', { fill: peach.main })),
      onBothSides(stroke('M9,-1 L28,2', 4)),
      nose(15),
      stroke('M-5,26 Q0,21 5,26', 4),
    ) +
    onBothSides(
      at(43, -20, 0.75, 0, path('M0,0 C4,-9 14,-8 14,-1 C21,0 20,10 12,9 H2 C-6,9 -6,0 0,0Z', { fill: '#fff' })),
    ),
  /** It looks away with closed eyes, and secretly looks back. */
  sulks: () =>
    cat(
      stroke('M-28,4 Q-19,-5 -10,4', 4.2),
      eye(19, 3, 7, 8, 2),
      path('M8,-8 H30 V1 H8Z', { fill: peach.main }),
      stroke('M10,1 H28', 4),
      blush(8, 5),
      nose(15),
      stroke('M-4,27 Q4,20 12,26', 4),
    ) + path('M47,-30 C55,-18 56,-9 47,-8 C38,-9 39,-18 47,-30Z', { fill: down('#fff', sky.main) }),
  /** Its eyes grow, and its paws are folded. */
  begs: () =>
    cat(
      onBothSides(eye(18, 5, 12, 13.5)),
      onBothSides(stroke('M10,-14 Q18,-19 26,-13', 3)),
      blush(6, 4, 25),
      nose(20),
      stroke('M-6,25 Q-3,29 0,25 Q3,29 6,25', 3),
      paw(-8, 44, 16),
      paw(8, 44, -16),
    ),
  /** It has stars in its eyes. */
  shines: () =>
    cat(
      each([-19, 19], (x) =>
        star(x, 3, 27, { fill: down(gold.light, gold.deep), stroke: gold.line, 'stroke-width': 9 }),
      ),
      blush(8, 5),
      nose(16),
      laughs,
    ) +
    star4(-46, -36, 20, gold.main) +
    star4(47, -38, 26, gold.main),
  /** It laughs with its whole face. */
  loves: () =>
    cat(
      onBothSides(stroke('M10,6 Q19,-6 28,6', 4.6)),
      blush(9, 6),
      nose(16),
      laughs,
      paw(-37, 40, 24),
      paw(37, 40, -24),
    ) +
    heart(-45, -36, 24, { fill: down(pink.main, rose.deep) }, -14) +
    heart(47, -38, 18, { fill: down(pink.main, rose.deep) }, 14),
};
