/** What the doll has earned in the fairy school: an armband for each rank, and a certificate that stands on its own. */
import { rankSign } from '../../art/items/honours';
import { star4 } from '../../art/motifs';
import { across, at, box, filled, times as repeat } from '../../art/svg';
import {
  armbandModel,
  certificateModel,
  certificatePicture,
  type Honour,
  honours,
  toneOf,
} from '../../classroom/honours';
import { outlineOf } from '../../models/bake/outline';
import { besideArm, holders } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import type { Drawing } from '../../models/file/pictures';
import { ball, type PictureMap, sheet, tube } from '../../models/shape/forms';
import { mix, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import type { Props } from './props';

/** Where a band starts and ends between shoulder and elbow, and how wide it is there. In metres. */
const ON = {
  arm: { from: 0.117, to: 0.148, top: 0.0246, bottom: 0.0234 },
  sleeve: { from: 0.046, to: 0.08, top: 0.0425, bottom: 0.0435 },
};

const PICTURE = { width: 512, height: 160 };
/** The cloth is in the top part of its picture, the colours of seam and outline are in two strips below. */
const CLOTH = 120;
/**
 * Both values point to the middle of a strip 20 pixels high, at 130 and 150 of 160, so that
 * smoothing of the texture does not mix in the neighbouring colour.
 */
const SEAM = (CLOTH + 10) / PICTURE.height;
const OUTLINE = (CLOTH + 30) / PICTURE.height;
/**
 * Depends on the level alone, so the bands for arm and sleeve share one picture.
 */
const picture = ({ level }: Honour) => `res/texture/prop/armband_${level}.webp`;

/** The sign faces forwards and outwards, an eighth of a turn from the doll's side. */
const SIGN_AT = 0.16;
/**
 * Mirrors the cloth from side to side and keeps it in the top three quarters of the picture: down
 * = 1 becomes 120 / 160 = 0.75.
 */
const onCloth: PictureMap = (u, down) => [1 - u, (down * CLOTH) / PICTURE.height];

function bandPicture(honour: Honour): Drawing {
  const { light, main, deep, line } = toneOf(honour);
  const { width, height } = PICTURE;
  // Undoes the mirroring of `onCloth`: turn 0.16 shows the picture at 0.84, which is pixel 430.
  // The last star is at 328, so the row ends before the sign.
  const middle = (1 - SIGN_AT) * width;
  const seam = (y: number) => box(0, y, width, 5, 0, { fill: '#fff', opacity: 0.9 });
  // The cloth's colours begin and end with `main`, so they match where the band closes. The sign
  // comes after stars and seams and lies on top of them.
  return {
    width,
    height,
    pixels: 512,
    body:
      filled(width, CLOTH, across(main, deep, deep, main, light, main)) +
      repeat(9, (i) => star4(24 + i * 38, i % 2 ? 42 : 78, 26, '#fff', 0.75)) +
      seam(14) +
      seam(CLOTH - 19) +
      at(middle, CLOTH / 2 - 2, 0.98, 0, rankSign(honour)) +
      box(0, CLOTH, width, 20, 0, { fill: light }) +
      box(0, CLOTH + 20, width, 20, 0, { fill: line }),
  };
}

function band(honour: Honour, over: keyof typeof ON) {
  const { from, to, top, bottom } = ON[over];
  // A place on the band: `turn` goes around the arm, `down` from its upper to its lower edge, and
  // `out` moves it away from the arm. Halfway down, the band on the bare arm is 0.1325 along and
  // has a radius of 0.024.
  const at = (turn: number, down: number, out = 0) => {
    const angle = turn * TURN;
    const along = mix(from, to, down);
    const far = mix(top, bottom, down) + out;
    return besideArm(along, Math.cos(angle) * far, Math.sin(angle) * far);
  };
  // The ring has 20 points and does not repeat the first, because `isClosed` joins the ends. One
  // ring at each edge covers the gap between cloth and lining.
  const edge = (down: number) =>
    tube(
      Array.from({ length: 20 }, (_, i) => at(i / 20, down)),
      0.0016,
      { rings: 25, sides: 5, isClosed: true, picture: () => [0.5, SEAM] },
    );
  const cloth = sheet(at, { columns: 28, rows: 2, picture: onCloth, isTurned: true });
  // The inside of the band, a millimetre closer to the arm than the cloth and in the plain colour
  // of the seam.
  const lining = sheet((turn, down) => at(turn, down, -0.001), {
    columns: 20,
    rows: 1,
    picture: () => [0.5, SEAM],
    line: 0,
  });
  // Joined before the outline is made, so that the outline is taken from the band as a whole. The
  // outline then gets its colour from the lowest strip.
  const whole = Shape.join(cloth, lining, edge(0), edge(1));
  const shape = Shape.join(whole, outlineOf(whole).color(0.5, OUTLINE));
  return modelOfShape(
    armbandModel(honour, over),
    'band',
    shape,
    { type: 'unlit', texture: picture(honour) },
    { origin: holders.Guadian_zuobi1!.place },
  );
}

const FRAME = { width: 0.3, height: 0.214 };
/** It leans on a stand behind it, with its bottom edge on the ground. */
function certificate(honour: Honour) {
  const { width, height } = FRAME;
  // How far a point moves back for each metre of height. The top edge, at 0.214, moves back by
  // almost 4 cm.
  const LEAN = 0.18;
  const face = sheet((u, down) => v((u - 0.5) * width, (1 - down) * height, 0.004), { columns: 1, rows: 1 });
  // Frame, back and leg all take their colour from this single point of the certificate's picture.
  const gold: PictureMap = () => [0.04, 0.5];
  // Runs from right to left, the other way round from the face, so that it is seen from behind.
  const back = sheet((u, down) => v((0.5 - u) * width, (1 - down) * height, -0.004), {
    columns: 1,
    rows: 1,
    picture: gold,
  });
  const corners = [v(-width / 2, 0, 0), v(width / 2, 0, 0), v(width / 2, height, 0), v(-width / 2, height, 0)];
  // The remainder leads from the last corner back to the first. The knobs are thicker than the
  // tubes and cover the joints.
  const sides = corners.map((corner, i) => tube([corner, corners[(i + 1) % 4]!], 0.006, { rings: 3, picture: gold }));
  const knobs = corners.map((corner) => ball(corner, 0.011, { rows: 6, picture: gold }));
  const leg = tube([v(0, height * 0.7, -0.004), v(0, height * 0.35, -0.045), v(0, 0, -0.09)], 0.006, {
    rings: 4,
    picture: gold,
  });
  // The lean is applied to the joined shape, so the leg stays attached to the back. Points at y =
  // 0 do not move, which keeps the bottom edge and the end of the leg on the ground.
  const shape = Shape.join(face, back, ...sides, ...knobs, leg).move(({ x, y, z }) => v(x, y, z - y * LEAN));
  return modelOfShape(certificateModel(honour), 'certificate', shape, {
    type: 'unlit',
    texture: certificatePicture(honour),
  });
}

/**
 * Models are functions and are built only when called, while the descriptions of the pictures are
 * made at once. Only the bands have their pictures here; a certificate just refers to its own by
 * name.
 */
export default {
  models: Object.fromEntries(
    honours.flatMap((honour) => [
      [armbandModel(honour, 'arm'), () => band(honour, 'arm')],
      [armbandModel(honour, 'sleeve'), () => band(honour, 'sleeve')],
      [certificateModel(honour), () => certificate(honour)],
    ]),
  ),
  pictures: Object.fromEntries(honours.map((honour) => [picture(honour), bandPicture(honour)])),
} satisfies Props;
