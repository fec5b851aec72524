/** A pumpkin, and the coach that it turns into. */
import type { ToneName } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { ball, bow, sheet, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, type Paint, type Thing } from '../language/things';

/**
 * Models a ribbed pumpkin, and a coach that has a larger one as its body. The same shapes serve
 * both: radius sets the size and middle the height of the centre. The coach lays panes on the
 * front of that body and adds a bow, a frame and wheels. Each wheel has its own bone below the
 * coach, so the clips can turn the wheels without moving the body.
 */
function pumpkinShapes(ramps: Paint, radius: number, middle: number) {
  const at = (round: number, down: number) => {
    const angle = round * TURN;
    // The power of the cosine peaks ten times in a turn, which presses in ten grooves, 10% deep.
    // With 60 columns a groove falls on every sixth one, so none is missed.
    const rib = 1 - 0.1 * Math.abs(Math.cos(angle * 5)) ** 4;
    const ring = Math.sin(down * Math.PI) ** 0.85 * radius * rib;
    // The last factor dents the top: at down 0 the height above the middle is 0.8 * 0.88 = 0.704
    // of the radius, and by 0.2 the dent is almost gone. The stem starts close to it, at 0.72.
    return v(
      Math.sin(angle) * ring,
      middle + Math.cos(down * Math.PI) * radius * 0.8 * (1 - 0.12 * Math.exp(-((down * 9) ** 2))),
      Math.cos(angle) * ring,
    );
  };
  const top = middle + radius * 0.72;
  // A tendril that climbs in steps of 0.9 radians, nearly two turns in all. It narrows in x as it
  // rises, but not in z.
  const curl = Array.from({ length: 14 }, (_, i) =>
    v(
      0.05 * radius + 0.12 * radius * Math.sin(i * 0.9) * (1 - i / 18),
      top + radius * (0.1 + 0.035 * i),
      0.1 * radius * Math.cos(i * 0.9),
    ),
  );
  return [
    ramps.paint('body', sheet(at, { columns: 60, rows: 16 })).bold(3),
    ramps
      .paint(
        'mint',
        tube(
          [v(0, top, 0), v(0.02, top + 0.16 * radius, 0), v(0.1 * radius, top + 0.34 * radius, 0)],
          (t) => radius * (0.13 - 0.06 * t),
        ),
      )
      .bold(2),
    ramps.paint('mint', tube(curl, 0.015 * radius, { rings: 40 })),
  ];
}
export const pumpkin = (tone: ToneName): Thing =>
  build(tone, { height: 0.5, middle: 0.2 }, (ramps) => pumpkinShapes(ramps, 0.25, 0.2));

/**
 * Both the radius of a wheel and the height of its axle, so that the wheels touch the ground at 0.
 */
const WHEEL = 0.3;
const WHEELS = ['wheel0', 'wheel1'] as const;
const bones = {
  coach: ROOT,
  wheel0: { place: v(-0.5, WHEEL, 0.42), parent: 'coach' },
  wheel1: { place: v(0.5, WHEEL, 0.42), parent: 'coach' },
};

/** It drives to the right of the screen. */
export const coach = (tone: ToneName): Thing =>
  build(tone, { height: 1.9, middle: 0.9, bones }, (ramps) => {
    const body = pumpkinShapes(ramps, 0.72, 0.98);
    // Lifts a point onto the front of the body, so 0.98 and 0.71 must follow the middle and radius
    // given above. At x 0 and y 0.05 the depth is about 0.713. Outside the outline the root would
    // be of a negative number; the maximum keeps it at 0.
    const onFront = (x: number, y: number) =>
      v(x, 0.98 + y, Math.sqrt(Math.max(0, 0.71 ** 2 - x * x - 1.3 * y * y)) + 0.005);
    const pane = (x: number, y: number, width: number, height: number) => {
      const shape = sheet(
        (round, out) => onFront(x + Math.cos(round * TURN) * width * out, y + Math.sin(round * TURN) * height * out),
        { columns: 24, rows: 4 },
      );
      const rim = ringOf(24, (angle) => onFront(x + Math.cos(angle) * width, y + Math.sin(angle) * height));
      return [
        ramps.paint('lit', shape.straighten(), () => 0.85),
        ramps.paint('gold', tube(rim, 0.02, { rings: 41, isClosed: true })),
      ];
    };
    const wheel = (name: (typeof WHEELS)[number]) => {
      const { place } = bones[name];
      // The angle 0 points to the right. The add changes the new vector and leaves the bone's
      // place as it is.
      const at = (angle: number, far: number) =>
        v(Math.cos(angle) * WHEEL * far, Math.sin(angle) * WHEEL * far, 0).add(place);
      const ring = ringOf(20, (angle) => at(angle, 0.9));
      // Spokes end at 0.86 of the radius, inside the tube of the rim, which runs at 0.9, so no gap
      // shows.
      return [
        tube(ring, 0.032, { rings: 41, isClosed: true, sides: 8 }),
        ball(place, 0.06),
        ...ringOf(6, (angle) => tube([place, at(angle, 0.86)], 0.014, { rings: 2 })),
      ].map((part) => ramps.paint('gold', part).on(name));
    };
    return [
      ...[...body, ...pane(0, 0.05, 0.2, 0.27), ...pane(-0.43, 0.08, 0.11, 0.17), ...pane(0.43, 0.08, 0.11, 0.17)].map(
        (part) => part.on('coach'),
      ),
      ramps
        .paint('rose', bow(v(0, 0.62, 0.72), v(0, 0, 1), 0.16, { tails: 0.6 }))
        .bold(2)
        .on('coach'),
      ramps
        .paint(
          'gold',
          tube(
            [v(-0.78, 0.55, 0.3), v(-0.5, 0.38, 0.36), v(0, 0.34, 0.4), v(0.5, 0.38, 0.36), v(0.78, 0.55, 0.3)],
            0.035,
          ),
        )
        .bold(2)
        .on('coach'),
      ...WHEELS.flatMap(wheel),
    ];
  });

/**
 * A negative turn is clockwise as seen from the front, which suits driving to the right. The
 * places repeat those of the bones.
 */
const look = (roll: number) =>
  ({
    'coach/wheel0': { place: bones.wheel0.place.toArray(), turn: [0, 0, -360 * roll] },
    'coach/wheel1': { place: bones.wheel1.place.toArray(), turn: [0, 0, -360 * roll] },
  }) as const;
/**
 * The roll is fastest at the start and slows to a halt: 1.125 turns at half time, 1.5 at the end.
 * With six spokes, 540 degrees look the same as 0, so the change to standing does not show.
 */
export const coachActs = { rolls: motion(2, (t) => look(1.5 * t * (2 - t))), stands: motion(1, () => look(0)) };
