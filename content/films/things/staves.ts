/** The staves, upright as in her hand. Their origin is where she grips them. */
import type { ToneName } from '../../kit/theme/color';
import { outlineOf } from '../../models/bake/outline';
import candyDome from '../../models/designs/staves/candyDome';
import lyre from '../../models/designs/staves/lyre';
import mistBook from '../../models/designs/staves/mistBook';
import rainbowFan from '../../models/designs/staves/rainbowFan';
import ruyi from '../../models/designs/staves/ruyi';
import starGuide from '../../models/designs/staves/starGuide';
import sunScales from '../../models/designs/staves/sunScales';
import wingedHeart from '../../models/designs/staves/wingedHeart';
import { holders } from '../../models/doll/bones';
import { modelOf, type Slot } from '../../models/file/model';
import type { Design } from '../../models/sewing/design';
import { LINE } from '../../models/sewing/magicStaff';
import { Shape } from '../../models/shape/Shape';
import { designPicture, designs } from '../../models/wardrobe/designs';
import type { Thing } from '../language/things';
import { upright } from './forms';

/**
 * Turns the designs of staves into things for films. The table gives each staff its design, tone
 * and tip, and its key must also be a name in `designs`, which supplies the colour of the picture.
 * `staffSlots` makes the shapes, brings the grip to the origin and adds the line, and `earned`
 * wraps the result in a model.
 */
type Staff = readonly [design: Design, tone: ToneName, tip: number];
const STAVES = {
  wingedHeart: [wingedHeart, 'sky', 0.34],
  lyre: [lyre, 'rose', 0.34],
  sunScales: [sunScales, 'gold', 0.34],
  ruyi: [ruyi, 'mint', 0.31],
  mistBook: [mistBook, 'sky', 0.24],
  starGuide: [starGuide, 'lilac', 0.35],
  rainbowFan: [rainbowFan, 'mint', 0.22],
  candyDome: [candyDome, 'pink', 0.36],
} satisfies Record<string, Staff>;
type StaffName = keyof typeof STAVES;

/**
 * The place of the hand's holder, which the designs are drawn around.
 */
const GRIP = holders.Guadian_shouchi!.place;

/** The shapes of a staff, with a dark line around them. The glass comes last. */
export function staffSlots(name: StaffName): Slot[] {
  const [design] = STAVES[name];
  const shapes = design.shapes();
  // Shapes may also come as a promise. This code cannot wait, so it stops here, and below the type
  // is plain shapes.
  if (shapes instanceof Promise) throw new Error('A staff for a film must be made at once');
  // The grip must reach the origin before the turn, or it would swing away from it. Both steps
  // change the shapes in place, so each call relies on `shapes()` making new ones.
  for (const shape of Object.values(shapes)) upright(shape.move((place) => place.sub(GRIP)));
  // Glass is kept out of `whole`, so it gets no dark line and can have a transparent material.
  // Without glass there is just one slot.
  const { sheer, ...solid } = shapes;
  const whole = Shape.join(...Object.values(solid));
  const texture = designPicture(name, designs[name].color);
  return [
    { shape: Shape.join(whole, outlineOf(whole).color(...LINE)), material: { type: 'unlit', texture } },
    ...(sheer ? [{ shape: sheer, material: { type: 'unlit', texture, mode: 'transparent' } } as const] : []),
  ];
}

/**
 * Height and middle are the same for each staff; tone and tip come from the table.
 */
export function earned(name: StaffName): Thing {
  const [, tone, tip] = STAVES[name];
  const model = modelOf({ name, meshes: [{ name: 'mesh', slots: staffSlots(name) }] });
  return { model, tone, height: 0.62, middle: 0.12, tip };
}
