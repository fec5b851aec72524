/**
 * The letter with the customers' orders. It flies in, opens, and holds up its paper, on which the game puts the list.
 */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { bow, flower, heart, shaded, star4 } from '../../art/motifs';
import { box, down, each, line, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { Swatches } from '../../models/file/Swatches';
import { sheet } from '../../models/shape/forms';
import { mix, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { motion, playing } from './motion';
import type { Props } from './props';

const { pink, gold, rose } = tones;

/** The game enlarges the letter and places it lower; then its middle is at the node on which it hangs. */
const MIDDLE = 0.9556;

/** Metres, before the game enlarges them. */
const PAPER = { width: 0.266, height: 0.42 };
const ENVELOPE = { width: 0.3, height: 0.19 };
const FLAP = { width: ENVELOPE.width, height: 0.115 };
/**
 * A card finds its size here and its picture in the swatches by the same name, so the keys must
 * agree with those of the swatches and of the drawings. Back and pocket share one size, and the
 * pocket covers the back exactly.
 */
const SIZES = { paper: PAPER, back: ENVELOPE, pocket: ENVELOPE, flap: FLAP };
/** The paper reaches further down than up, into the envelope. */
const PAPER_TOP = 0.2;
/** From the middle of the list down to the middle of the envelope, when everything is open. */
const DROP = 0.2;

/** The drawings are in pixels, 1000 for a metre and a half. */
const pixels = (metres: number) => Math.round(metres * 1500);
/**
 * The pixels follow from the sizes in metres, so a drawing keeps its proportions on its card: the
 * paper gets 399 by 630 pixels, the back and the pocket 450 by 285.
 */
const cards = new Swatches({
  paper: [pixels(PAPER.width), pixels(PAPER.height)],
  back: [pixels(ENVELOPE.width), pixels(ENVELOPE.height)],
  pocket: [pixels(ENVELOPE.width), pixels(ENVELOPE.height)],
  flap: [pixels(FLAP.width), pixels(FLAP.height)],
});

/**
 * What comes later covers what comes before: three boxes, each a few pixels smaller, leave a pink
 * and a white border around the tinted middle. The nine hearts run from 34 pixels off the left
 * edge to 34 off the right, in steps of 331 / 8, about 41.
 */
function paper(): string {
  const width = pixels(PAPER.width);
  const height = pixels(PAPER.height);
  return (
    box(3, 3, width - 6, height - 6, 26, { fill: pink.main }) +
    box(8, 8, width - 16, height - 16, 22, { fill: '#fff' }) +
    box(14, 14, width - 28, height - 28, 17, { fill: down('#ffe9f3', '#fff6fa', '#ffeef5') }) +
    times(9, (i) => heart(34 + i * ((width - 68) / 8), height - 34, 12, { fill: '#ffc9de' })) +
    // Code puts the list below the bow.
    flower(width * 0.27, 52, 36, -12) +
    flower(width * 0.73, 52, 36, 12) +
    bow(width / 2, 50, 76, pink) +
    each(
      [
        [40, 40, 22],
        [width - 42, 96, 16],
        [44, 104, 14],
      ],
      ([x, y, size]) => star4(x, y, size, gold.main),
    )
  );
}

/**
 * The flap is drawn shut, with its hinge along the upper edge and its tip at the bottom. The curve
 * of the tip aims 4 pixels below the picture but gets only halfway there, to 7 pixels above the
 * edge, so its outline still fits. The pocket dips to 0.56 of its height in the middle, where the
 * paper shows behind it.
 */
function envelope(): Record<'back' | 'pocket' | 'flap', string> {
  const width = pixels(ENVELOPE.width);
  const height = pixels(ENVELOPE.height);
  const flap = pixels(FLAP.height);
  const outline = { stroke: pink.deep, 'stroke-width': 5, 'stroke-linejoin': 'round' };
  return {
    back: box(4, 4, width - 8, height - 8, 20, { fill: pink.deep }),
    pocket:
      path(
        `M5,24 Q8,8 26,22 L${width / 2},${height * 0.56} L${width - 26},22 Q${width - 8},8 ${width - 5},24 V${height - 26} Q${width - 5},${height - 5} ${width - 26},${height - 5} H26 Q5,${height - 5} 5,${height - 26}Z`,
        { fill: down('#ffd9ea', '#ffb5d5'), ...outline },
      ) +
      line(
        `M20,${height - 18} L${width * 0.38},${height * 0.5} M${width - 20},${height - 18} L${width * 0.62},${height * 0.5}`,
        '#fff',
        5,
        { opacity: 0.7 },
      ),
    flap:
      path(
        `M10,5 H${width - 10} L${width / 2 + 22},${flap - 18} Q${width / 2},${flap + 4} ${width / 2 - 22},${flap - 18}Z`,
        {
          fill: down('#ffe6f1', '#ffc3dc'),
          ...outline,
        },
      ) + heart(width / 2, flap * 0.6, 62, { fill: shaded(rose) }),
  };
}

/**
 * Places are measured from the origin of the model even for a joint with a parent, so each
 * contains MIDDLE. The clip below is different: it places a child relative to its parent.
 */
const joint = (y: number, z: number, parent: string | null = null) => ({ place: v(0, y, z), parent });
/**
 * No card hangs from "center" and the clip doesn't move it, so it stays in the middle while
 * "letter" flies. The flap's joint lies on the upper edge of the envelope, which makes a turn of
 * it a fold.
 */
const skeleton: Skeleton = {
  center: joint(MIDDLE, 0),
  letter: joint(MIDDLE, 0),
  paper: joint(MIDDLE, 0, 'letter'),
  envelope: joint(MIDDLE, 0, 'letter'),
  flap: joint(MIDDLE + ENVELOPE.height / 2, 0.003, 'envelope'),
};

const PICTURE = 'res/texture/prop/xinfeng.webp';

function letter(): ModelFile {
  // A flat card whose upper edge is `top` above the middle and which reaches down by its height.
  // For the paper that is 0.2 up and 0.22 down.
  const card = (name: keyof typeof SIZES, bone: string, top: number, z: number) => {
    const { width, height } = SIZES[name];
    return sheet((u, fall) => v((u - 0.5) * width, MIDDLE + top - fall * height, z), {
      columns: 1,
      rows: 1,
      picture: cards.on(name),
    }).on(bone);
  };
  const upper = ENVELOPE.height / 2;
  // The cards lie 3 mm apart, so that none flickers through another and the paper sits between
  // back and pocket. The flap starts in front at 0.009. Its joint is at 0.003, so half a turn
  // brings it to -0.003, behind the back.
  const shape = Shape.join(
    card('back', 'envelope', upper, 0),
    card('paper', 'paper', PAPER_TOP, 0.003),
    card('pocket', 'envelope', upper, 0.006),
    card('flap', 'flap', upper, 0.009),
  );
  // The opened flap shows its other face, so the material has to draw both sides.
  return modelOfShape(
    'xinfeng',
    'cards',
    shape,
    { type: 'unlit', texture: PICTURE, mode: 'cutout', bothSides: true },
    { skeleton, animator: playing('open', arrival) },
  );
}

/** Grows beyond its size and settles. */
const pop = (share: number) => share + 0.3 * Math.sin(share * Math.PI) * share;

/** It has opened after a second and a half. */
const arrival: ClipFile = motion(1.5, (_, second) => {
  const way = smooth(0, 0.55, second);
  const far = 1 - way;
  const opened = smooth(0.55, 0.8, second);
  // The paper starts to grow at 0.72, shortly before the flap is fully open at 0.8. The envelope
  // sinks by DROP in the same time, while the paper stays in the middle of the letter.
  const shown = smooth(0.72, 1.25, second);
  return {
    letter: {
      place: [0.3 * far, MIDDLE + 0.32 * far - 0.12 * Math.sin(way * Math.PI), 0],
      turn: [0, 0, 70 * far + 9 * Math.sin(second * 2.4 * TURN) * smooth(0.5, 0.6, second) * (1 - opened)],
      scale: mix(0.25, 1, way),
    },
    'letter/envelope': { place: [0, -DROP * shown, 0] },
    'letter/envelope/flap': { turn: [-188 * opened, 0, 0] },
    'letter/paper': { place: [0, 0.005 * (1 - shown), 0], scale: mix(0.4, 1, pop(shown)) },
  };
});

const drawings = { paper: paper(), ...envelope() };
export default {
  models: { xinfeng: letter },
  pictures: { [PICTURE]: cards.drawLayer(drawings, 1024) },
} satisfies Props;
