/** The book in which human characters wait. It floats where the doll's heart would be and opens like a door. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { inRoom, shine, stream } from '../../effects/kit';
import { block, moved } from '../../films/things/forms';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, tube } from '../../models/shape/forms';
import { mix, smooth, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { withLights } from './lights';
import { motion } from './motion';
import type { Props } from './props';
import { GOLD, Ramps, shadesOf } from './ramps';
import { stone } from './stones';

const MIDDLE = v(0, 0.87, 0);
const WIDTH = 0.3;
const HEIGHT = 0.38;
const DEPTH = 0.075;
const COVER = 0.014;
/**
 * The left edge of the book, x = -0.15, around which the cover opens.
 */
const SPINE = -WIDTH / 2;

/**
 * The cover's joint is on the spine, at the front of the pages, so a turn around y opens it like a
 * door. Its place is measured from the origin of the model, although it has a parent.
 */
const skeleton: Skeleton = {
  magicbook_bip: { place: MIDDLE, parent: null },
  cover: { place: v(SPINE, MIDDLE.y, DEPTH / 2), parent: 'magicbook_bip' },
};

const bookRamps = new Ramps(
  {
    leather: ['#6f4fc4', '#9476e2', '#c3aefa', '#f0e8ff'],
    paper: ['#e6c9a6', '#fff0d2', '#fffdf4'],
    gold: GOLD,
    gem: [...shadesOf(tones.pink), '#ffffff'],
  },
  '#4c3396',
);
const BOOK_PICTURE = 'res/texture/prop/magicbook.webp';

/**
 * A block stands on its base, so it is lowered by half its height to have its middle at the
 * book's. `x` and `z` are already the middle.
 */
const box = ([width, height, depth]: Triple, x: number, z: number, radius: number) =>
  moved(block(width, height, depth, radius), x, MIDDLE.y - height / 2, z).smooth();

/** The front cover with its gold and its star; the rest of the book stays behind when it opens. */
function cover(): Shape {
  // The middle of the cover's thickness, 0.0445; its outer face, on which the decoration lies, is
  // at 0.0515.
  const front = DEPTH / 2 + COVER / 2;
  const surface = front + COVER / 2;
  const star = stone('star', 0.07);
  const gem = bookRamps.paint('gem', star.shape, star.light);
  // Changes the gem in place. The back of the stone is pressed flat onto the cover, and its front
  // keeps 0.6 of its height. The light was painted before, from the uncut form of the stone.
  gem.move(({ x, y, z }) => v(0.015 + x, MIDDLE.y + y, surface + Math.max(z, 0) * 0.6));
  const studs = [-1, 1].flatMap((x) =>
    [-1, 1].map((y) => {
      const place = v(x * (WIDTH / 2 - 0.028), MIDDLE.y + y * (HEIGHT / 2 - 0.028), surface);
      return ball(place, v(0.022, 0.022, 0.009), { rows: 6 });
    }),
  );
  // The ring shares the star's shift of 0.015 to the right. This keeps its left side, at -0.077,
  // clear of the gold band near the spine.
  const ring = ringOf(24, (angle) => v(0.015 + Math.cos(angle) * 0.092, MIDDLE.y + Math.sin(angle) * 0.092, surface));
  const frame = bookRamps.paint(
    'gold',
    Shape.join(
      ...studs,
      tube(ring, 0.005, { rings: 49, isClosed: true }),
      box([0.012, HEIGHT - 0.02, 0.006], SPINE + 0.045, surface, 0.003),
    ),
  );
  return bookRamps
    .outlined(bookRamps.paint('leather', box([WIDTH, HEIGHT, COVER], 0, front, 0.006)), frame, gem)
    .on('cover');
}
/**
 * The spine is as deep as the pages and both covers together, 0.103, and closes the side. The
 * pages end 16 mm before the open edge and 12 mm below the top, so the covers stick out around
 * them.
 */
const rest = () =>
  bookRamps
    .outlined(
      bookRamps.paint('leather', box([WIDTH, HEIGHT, COVER], 0, -DEPTH / 2 - COVER / 2, 0.006)),
      bookRamps.paint('leather', box([COVER, HEIGHT, DEPTH + 2 * COVER], SPINE - COVER / 2, 0, 0.006)),
      bookRamps.paint('paper', box([WIDTH - 0.02, HEIGHT - 0.024, DEPTH], -0.006, 0, 0.006)),
    )
    .on('magicbook_bip');

/** The book's own lights. The hub switches both off, and has others. */
const lights = {
  e_tmzm_magicbook_1: inRoom(shine('glow', { size: 60, colors: tones.lilac.light })),
  e_tmzm_magicbook_star: inRoom(
    stream('star', { rate: 5, size: [2, 5], life: [0.8, 1.4], area: [34, 20, 20], speed: [10, 24] }),
  ),
};

/**
 * The lights hang from the node of the whole book, so they float and turn with it and not with the
 * cover.
 */
function magicBook(): ModelFile {
  const material = { type: 'unlit', texture: BOOK_PICTURE } as const;
  const book = modelOfShape('magicbook', 'book', Shape.join(cover(), rest()), material, { skeleton });
  return withLights(book, 'magicbook_bip', lights);
}

/**
 * A clip's place replaces the resting place of the node, so MIDDLE has to be in it.
 */
const at = (up: number) => [MIDDLE.x, MIDDLE.y + up, MIDDLE.z] as const;
const COVER_NODE = 'magicbook_bip/cover';

/**
 * In both clips `t` is the share of the clip, from 0 to 1, not seconds. The book shrinks from 0.78
 * on, that is from 1.56 of 2 seconds, to a thousandth of its size. The second clip begins in the
 * pose with which the waiting one starts and ends, with the cover at -4 degrees.
 */
export default {
  models: { magicbook: magicBook },
  pictures: { [BOOK_PICTURE]: bookRamps.drawing },
  clips: {
    'mb_ruchuang-idle': motion(4, (t) => ({
      magicbook_bip: { place: at(0.02 * Math.sin(t * TURN)), turn: [-4, 14 * Math.sin(t * TURN), 0], scale: 1 },
      [COVER_NODE]: { turn: [0, -4 - 3 * Math.sin(2 * t * TURN), 0] },
    })),
    /** The character comes out, and the book is gone. */
    'mb_ruchuang-ruchang': motion(2, (t) => ({
      magicbook_bip: {
        place: at(0.08 * smooth(0, 0.4, t)),
        turn: [-4, 360 * smooth(0, 0.45, t), 0],
        scale: mix(1, 1.25, smooth(0.3, 0.7, t)) * (1 - 0.999 * smooth(0.78, 1, t)),
      },
      [COVER_NODE]: { turn: [0, -4 - 140 * smooth(0.3, 0.7, t), 0] },
    })),
  },
} satisfies Props;
