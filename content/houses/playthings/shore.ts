/** Things found by and below the sea, and vehicles. */
import { heart, star, star4 } from '../../art/motifs';
import { at, disc, down, each, line, moved, onBothSides, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { leafGreen, type Theme } from '../themes';
import {
  beforeAndAfter,
  behindDoor,
  block,
  dashed,
  gleam,
  INK,
  knob,
  lit,
  outlined,
  type Plaything,
  slot,
  smile,
  top,
  upTo,
} from './plaything';

/**
 * Draws toys as SVG markup. Each exported plaything gives its size and one or more looks,
 * functions that take a theme and return a string. The strings are joined in painting order, so
 * what comes later covers what came before. Pictures stand on y = 0 with x = 0 in the middle, and
 * height counts as negative y. In the submarine and horse sets one path constant serves twice:
 * dashed on the body to mark a gap, and filled as the loose part. The matching entry in places
 * lies at about the same spot, so outline and place have to move together.
 */
const { gold, lilac, mint, peach, pearl, pink, rose, sky } = tones;

/** A small whale in a tub. Each bucket of water lifts her. Three are right, and more are too many. */
export const whaleTub: Plaything = {
  width: 260,
  height: 240,
  looks: upTo(5, (buckets, theme) => {
    // The cap keeps her underside hidden. It lies at y = -30, so the full lift of 38 brings it to
    // -68, just behind the rim that starts at -70. Three buckets lift her 36; five would lift her
    // 60 without the cap, and she would hang above the tub.
    const rise = Math.min(buckets * 12, 38);
    // Only exactly three will do. With four or five she stays high in the tub, but the spout, the
    // curved eyes and the open mouth are gone again.
    const isGlad = buckets === 3;
    // The order makes the depth: whale first, then water, then tub and rim, so she sits in the tub
    // and not in front of it. The water's edge is eight waves of 28, running from -112 to 112, and
    // with no bucket it is left out.
    return (
      moved(
        0,
        -rise,
        isGlad ? onBothSides(line('M0,-150 C4,-186 30,-190 36,-164', sky.main, 9)) : '',
        path(
          'M-82,-30 C-96,-110 -50,-150 4,-150 C66,-150 96,-106 92,-60 C112,-62 116,-84 108,-98 C126,-100 138,-78 130,-62 C122,-40 100,-34 88,-30Z',
          lit(sky),
        ),
        path('M-78,-56 C-40,-40 20,-40 60,-58 C56,-20 -70,-20 -78,-56Z', { fill: '#f2f9ff' }),
        each([-44, 10], (x) =>
          isGlad
            ? line(`M${x - 8},-86 Q${x},-97 ${x + 8},-86`, INK, 4)
            : oval(x, -88, 7, 9, { fill: INK }) + oval(x - 2, -91, 2.6, 3, { fill: '#fff' }),
        ),
        each([-58, 26], (x) => oval(x, -74, 8, 5, { fill: '#ff9fb4', opacity: 0.8 })),
        isGlad
          ? path('M-28,-76 Q-17,-72 -6,-76 Q-8,-60 -17,-60 Q-26,-60 -28,-76Z', { fill: '#c8385f' })
          : line('M-24,-70 Q-17,-76 -10,-70', INK, 3.4),
      ) +
      (buckets
        ? path(`M-112,${-62 - buckets * 2} q14,-10 28,0 t28,0 t28,0 t28,0 t28,0 t28,0 t28,0 t28,0 V-30 H-112Z`, {
            fill: down('#d5f1ff', '#8fd3f7'),
          })
        : '') +
      path('M-122,-62 H122 L104,0 H-104Z', lit(theme.cloth)) +
      block(0, -70, 254, 16, 8, lit(theme.wood)) +
      gleam(-110, -67, 130, 4) +
      times(5, (i) => heart(-72 + i * 36, -28, 18, { fill: '#fff' }))
    );
  }),
};
/** Three drops, to count. */
export const threeDrops: Plaything = {
  width: 178,
  height: 90,
  looks: [
    ({ cloth }) =>
      block(0, -86, 172, 80, 24, lit(cloth)) +
      block(0, -78, 158, 64, 18, { fill: '#fff' }) +
      each([-46, 0, 46], (x) => path(`M${x},-72 q20,28 0,44 q-20,-16 0,-44Z`, lit(sky))),
  ],
};

/**
 * Both looks of the shell use this outline. Closed, it stands as drawn; open, it is lifted by 36
 * together with its pale lining, and a separate lower half is painted in front.
 */
const VALVE = 'M0,-6 C-30,-10 -66,-30 -62,-62 C-56,-92 -30,-98 0,-98 C30,-98 56,-92 62,-62 C66,-30 30,-10 0,-6Z';
/**
 * The five ribs fan out from near the hinge at the bottom of VALVE and end inside its edge, so a
 * change to that outline needs new end points here.
 */
const ribs = (color: string) =>
  line('M0,-10 V-92 M-6,-12 L-30,-86 M6,-12 L30,-86 M-12,-14 L-54,-66 M12,-14 L54,-66', color, 4, { opacity: 0.7 });
/** A shell, closed and open. */
export const clam: Plaything = {
  width: 144,
  height: 140,
  places: { inside: behindDoor(top(-36, 90, 30)) },
  looks: [
    ({ cloth }) => path(VALVE, lit(cloth)) + ribs('#fff') + block(0, -12, 40, 12, 6, lit(cloth)),
    ({ cloth }) =>
      moved(0, -36, path(VALVE, lit(cloth)), oval(0, -52, 48, 36, { fill: down('#fff', '#ffe9f3') })) +
      path('M-66,-38 C-60,-4 60,-4 66,-38 C40,-24 -40,-24 -66,-38Z', lit(cloth)) +
      star4(-40, -98, 18) +
      star4(44, -90, 14),
  ],
};
/**
 * It takes no colours from the theme, so it looks the same everywhere. The crab's pearl is drawn
 * separately in crabBody with a radius of 18, so a change here does not reach it.
 */
export const pearlBall: Plaything = {
  width: 52,
  height: 52,
  looks: [
    () =>
      disc(0, -26, 24, lit(pearl)) +
      oval(-8, -35, 7, 5, { fill: '#fff' }) +
      oval(8, -14, 8, 4, { fill: pink.light, opacity: 0.8 }),
  ],
};
/**
 * Legs and arms are written once and multiplied by side, -1 or 1, to land left and right. When she
 * is glad, arms and claws both go up by 18, the claws from -74 to -92, so the two numbers must
 * change together or the claws come off. The body is painted after the limbs to hide their inner
 * ends, and the pearl after the body so that it rests on top of her. Only the star takes its
 * colour from the theme.
 */
const crabBody = (isGlad: boolean, { trim }: Theme) =>
  each(
    [-1, 1],
    (side) =>
      outlined(`M${side * 38},-30 L${side * 62},-14 M${side * 34},-20 L${side * 52},-2`, rose, 11, 7) +
      line(`M${side * 40},-50 L${side * 58},${isGlad ? -84 : -66}`, rose.deep, 10) +
      at(
        side * 58,
        isGlad ? -92 : -74,
        1,
        side * 10,
        path('M-14,8 C-22,-12 -8,-24 -2,-22 L2,-8 L8,-22 C20,-18 20,4 12,10Z', lit(rose)),
      ),
  ) +
  oval(0, -38, 48, 36, lit(rose)) +
  oval(0, -22, 30, 14, { fill: '#ffd9df' }) +
  (isGlad
    ? each([-16, 16], (x) => line(`M${x - 7},-48 Q${x},-58 ${x + 7},-48`, INK, 4)) +
      path('M-9,-38 Q0,-34 9,-38 Q8,-25 0,-25 Q-8,-25 -9,-38Z', { fill: '#a02453' }) +
      disc(0, -84, 18, lit(pearl)) +
      oval(-5, -90, 5, 4, { fill: '#fff' })
    : each([-16, 16], (x) => oval(x, -50, 6, 8, { fill: INK }) + oval(x - 2, -53, 2.2, 2.6, { fill: '#fff' })) +
      line('M-6,-32 Q0,-38 6,-32', INK, 3.4)) +
  each([-30, 30], (x) => oval(x, -38, 6, 4, { fill: '#ffb0c0' })) +
  star(36, -68, 20, lit(trim, { 'stroke-width': 6 }));
/** The crab sits there without her pearl, and then with it. */
export const mermaidCrab: Plaything = {
  width: 150,
  height: 124,
  isAlive: true,
  looks: beforeAndAfter(crabBody),
};

// A submarine in pieces
const SCREW = 'M0,-40 C-14,-66 -22,-76 -8,-80 C8,-82 12,-60 4,-40 C16,-18 16,2 2,2 C-14,0 -10,-20 0,-40Z';
/**
 * Drawn from its foot at the origin, so the hull can move the dashed outline into place while the
 * loose scope stands on the ground with the same path.
 */
const SCOPE = 'M-14,0 V-58 C-14,-84 14,-84 34,-80 V-56 C24,-58 14,-56 14,-46 V0Z';
/**
 * A circle of radius 38 around (0,-38), so its lowest point touches y = 0. It takes two half arcs,
 * because SVG draws nothing for an arc that ends where it starts.
 */
const PORT = 'M-38,-38 A38,38 0 1 1 38,-38 A38,38 0 1 1 -38,-38Z';
/**
 * The outlines of scope and screw come first, so that the tower and the hull cover their roots.
 * The outline of the port lies on the hull's side and therefore has to come last.
 */
export const submarineHull: Plaything = {
  width: 390,
  height: 280,
  places: { screw: slot(-176, -62, 70), scope: slot(26, -192, 70), port: slot(56, -72, 70) },
  looks: [
    ({ cloth, trim }) =>
      moved(26, -190, dashed(SCOPE, trim)) +
      moved(-176, -62, dashed(SCREW, trim)) +
      path(
        'M-152,-100 C-152,-40 -100,-16 0,-16 C110,-16 180,-50 180,-104 C180,-160 110,-186 10,-186 C-90,-186 -152,-160 -152,-100Z',
        lit(cloth),
      ) +
      path('M-150,-84 C-90,-60 100,-60 178,-90 C168,-40 100,-16 0,-16 C-100,-16 -146,-40 -150,-84Z', lit(trim)) +
      path('M-40,-182 V-200 C-40,-212 88,-212 88,-200 V-178Z', lit(cloth)) +
      gleam(-84, -166, 120, 9) +
      smile(126, -112, 54) +
      disc(-70, -110, 32, lit(gold)) +
      disc(-70, -110, 23, { fill: down('#e5f7ff', '#a9dcf7') }) +
      moved(56, -72, dashed(PORT, trim)),
  ],
};
/**
 * The two blades of SCREW meet at (0,-40), and the knob sits right there to cover the joint.
 */
export const submarineScrew: Plaything = {
  width: 60,
  height: 90,
  looks: [({ trim }) => path(SCREW, lit(trim)) + knob(0, -40, 9, gold)],
};
/**
 * The glass is centred on the open end of SCOPE, which runs from -80 to -56. An oval at -68 with a
 * half height of 13 reaches just past both corners.
 */
export const submarineScope: Plaything = {
  width: 80,
  height: 94,
  looks: [({ trim }) => path(SCOPE, lit(trim)) + oval(34, -68, 8, 13, lit(sky)) + gleam(-8, -52, 6, 34)],
};
/**
 * The glass shares the centre of PORT, and its radius of 28 inside 38 leaves a gold rim 10 wide.
 * The gold stays the same in every theme, while the dashed gap in the hull follows the trim.
 */
export const submarinePort: Plaything = {
  width: 84,
  height: 84,
  looks: [
    () =>
      path(PORT, lit(gold)) +
      disc(0, -38, 28, { fill: down('#e5f7ff', '#8fd0f5') }) +
      line('M-14,-44 L2,-58 M-8,-30 L16,-52', '#fff', 6),
  ],
};

// A car made of a shell: without a wheel, with a loose one, and ready to go.
const wheel = (x: number, y: number, { trim }: Theme) =>
  disc(x, y, 34, lit(trim)) + disc(x, y, 20, lit(pearl)) + star(x, y, 24, lit(gold, { 'stroke-width': 6 }));
/**
 * The front wheel comes in as finished markup, so that the three looks of the car can differ in
 * nothing but that wheel and a few extras. It is added last and lies over the body. The back wheel
 * is fixed at (-88,-36), and callers put the front one at (84,-36) to keep the car level.
 */
const shellCar = (theme: Theme, frontWheel: string) =>
  path(
    'M-140,-50 C-150,-120 -90,-190 -10,-190 C70,-190 110,-130 116,-96 C146,-94 154,-70 146,-46 H-132Z',
    lit(theme.cloth),
  ) +
  line('M-10,-62 V-180 M-30,-64 L-84,-158 M10,-64 L58,-160 M-44,-66 L-126,-100 M26,-66 L98,-112', '#fff', 6, {
    opacity: 0.7,
  }) +
  block(4, -64, 300, 28, 14, lit(theme.wood)) +
  oval(134, -80, 13, 15, { fill: '#fff6c0', stroke: gold.deep, 'stroke-width': 3 }) +
  oval(20, -112, 44, 34, { fill: theme.cloth.light }) +
  smile(20, -114, 70) +
  wheel(-88, -36, theme) +
  frontWheel;
/**
 * The looks go from gap to loose wheel to ready car. For the loose one the wheel is drawn around
 * (0,0) and only then moved and turned by 24, so that it tilts about its own hub; drawn at its
 * final spot first, it would swing away from the car.
 */
export const brokenCar: Plaything = {
  width: 340,
  height: 210,
  looks: [
    (theme) => shellCar(theme, moved(84, -36, dashed('M-33,0 A33,33 0 1 1 33,0 A33,33 0 1 1 -33,0Z', theme.trim))),
    (theme) =>
      shellCar(theme, at(84, -36, 1, 24, wheel(0, 0, theme), line('M30,-34 l12,-12 M40,-20 l14,-6', lilac.deep, 5))),
    (theme) =>
      shellCar(theme, wheel(84, -36, theme)) +
      line('M-166,-60 h24 M-176,-30 h24', '#fff', 7) +
      star4(-120, -180, 30) +
      star4(90, -176, 24),
  ],
};
/**
 * The same drawing as on the car, so the two match in any theme. With radius 34 around y = -36 it
 * ends 2 above the ground.
 */
export const wheelAlone: Plaything = { width: 74, height: 74, looks: [(theme) => wheel(0, -36, theme)] };

// A rocking horse in pieces
const HEAD =
  'M-30,0 C-36,-40 -30,-84 0,-104 C8,-114 18,-108 18,-96 C40,-88 62,-70 62,-54 C60,-38 40,-40 28,-48 C26,-24 30,-12 34,0Z';
/**
 * Its root is the right end, near x = 26, which goes to the horse's back end when the outline is
 * moved to (-112,-78).
 */
const TAIL = 'M26,-34 C28,-64 10,-76 -10,-68 C-34,-54 -22,-20 -34,-4 C-2,0 10,-18 26,-34Z';
/**
 * The lower edge is curved and dips just below y = 0, so the saddle seems to lie around the back.
 */
const SEAT = 'M-44,-4 C-50,-30 -40,-40 -30,-40 C-14,-28 14,-28 30,-44 C42,-42 50,-28 44,-4 C20,4 -20,4 -44,-4Z';
/**
 * The outlines of head and tail are painted before the body, which hides where they join it; the
 * saddle's outline comes after, since it lies on top. The legs lean outwards by the sign of x: the
 * one at -70 shifts 10 to the left on its way down, the one at 58 shifts 10 to the right.
 */
export const horseBody: Plaything = {
  width: 330,
  height: 290,
  places: { head: slot(88, -144, 80), tail: slot(-112, -78, 70), saddle: slot(-4, -148, 80) },
  looks: [
    ({ trim, wood }) =>
      outlined('M-140,-38 Q0,26 140,-38', wood, 24, 18) +
      line('M-130,-38 Q0,18 130,-38', wood.light, 4) +
      moved(88, -144, dashed(HEAD, trim)) +
      moved(-112, -78, dashed(TAIL, trim)) +
      each([-70, 58], (x) => path(`M${x - 16},-100 h34 l${x < 0 ? -10 : 10},86 h-26Z`, lit(pearl))) +
      path(
        'M-104,-110 C-104,-160 -60,-164 0,-162 C60,-166 114,-164 118,-120 C116,-76 60,-72 0,-72 C-60,-72 -104,-76 -104,-110Z',
        lit(pearl),
      ) +
      moved(-4, -148, dashed(SEAT, trim)),
  ],
};
/**
 * The head ends flat at y = 0, the edge that goes behind the body. The mane is painted over the
 * neck and takes the trim, as tail and rockinghorse outlines do, while the bridle takes the cloth.
 */
export const horseHead: Plaything = {
  width: 110,
  height: 122,
  looks: [
    ({ trim, cloth }) =>
      path(HEAD, lit(pearl)) +
      path('M-4,-108 C-34,-104 -52,-60 -40,0 C-30,-6 -24,-6 -16,0 C-18,-40 -6,-74 8,-92Z', lit(trim)) +
      oval(24, -74, 5, 7, { fill: INK }) +
      oval(22, -77, 2, 2.4, { fill: '#fff' }) +
      line('M26,-48 L18,-74 M22,-60 C36,-58 46,-54 56,-48', cloth.deep, 5) +
      oval(38, -62, 6, 4, { fill: '#ff9fb4' }),
  ],
};
/**
 * The white strand follows the bend of TAIL and stays inside it, so both need changing together.
 */
export const horseTail: Plaything = {
  width: 90,
  height: 84,
  looks: [
    ({ trim }) =>
      path(TAIL, lit(trim)) +
      line('M18,-38 C14,-54 -4,-58 -14,-48 C-22,-34 -16,-24 -22,-12', '#fff', 4, { opacity: 0.7 }),
  ],
};
/**
 * The heart is centred at y = -17, below the dip of the seat's upper edge, so that it stays on the
 * cloth.
 */
export const horseSaddle: Plaything = {
  width: 104,
  height: 52,
  looks: [({ cloth }) => path(SEAT, lit(cloth)) + heart(0, -17, 20, { fill: '#fff' })],
};

/** A horse of a merry-go-round. The sign on its pole shows whose it is. */
const rideWith = (sign: string): Plaything => ({
  width: 150,
  height: 250,
  places: { saddle: slot(-2, -84, 80) },
  looks: [
    ({ cloth, trim }) =>
      oval(0, -8, 62, 10, lit(cloth)) +
      outlined('M0,-8 V-200', gold, 13, 9) +
      moved(0, -216, disc(0, 0, 31, lit(trim)), disc(0, 0, 24, { fill: '#fff' }), sign) +
      each([-34, 26], (x) => path(`M${x - 9},-54 h20 l${x < 0 ? -10 : 12},32 h-14Z`, lit(pearl))) +
      path(
        'M-54,-56 C-58,-92 -20,-86 6,-86 C12,-104 20,-120 36,-126 C60,-116 70,-104 68,-94 C64,-84 50,-90 44,-92 C44,-70 42,-46 16,-44 H-36 C-48,-44 -52,-48 -54,-56Z',
        lit(pearl),
      ) +
      path('M34,-130 C14,-126 2,-104 4,-84 C12,-90 18,-88 24,-84 C24,-98 30,-106 38,-120Z', lit(cloth)) +
      path('M-52,-66 C-78,-74 -80,-44 -66,-30 C-66,-46 -58,-52 -46,-54Z', lit(cloth)) +
      path('M-34,-88 C-20,-80 -4,-80 6,-88 C10,-70 4,-60 0,-54 H-26 C-36,-64 -38,-76 -34,-88Z', lit(trim)) +
      oval(48, -108, 4, 5, { fill: INK }),
  ],
});
/**
 * A crescent made of two arcs: the outer one of radius 15 ends 8 right and 22 down, and the inner
 * one of radius 13 goes back by just that much to close it. It is made once, around the origin,
 * and has to stand above the two constants that use it.
 */
const moonSign = path('M6,-14 a15,15 0 1 0 8,22 a13,13 0 0 1 -8,-22Z', lit(lilac));
/**
 * The sign goes onto a white disc of radius 24, so at most 48 across is free; the heart takes 28.
 */
export const heartRide = rideWith(heart(0, 1, 28, lit(rose, { 'stroke-width': 5 })));
export const starRide = rideWith(star(0, 0, 32, lit(gold, { 'stroke-width': 5 })));
export const moonRide = rideWith(moonSign);
/**
 * A ticket shows its sign as given and ignores the theme. The sign must therefore arrive already
 * placed, about y = -30, the middle of the 60 high picture.
 */
const ticket = (sign: string): Plaything => ({ width: 60, height: 60, looks: [() => sign] });
/**
 * The same heart in the same rose as on the ride, only larger, so that ticket and horse can be
 * matched by shape and by colour.
 */
export const ticketHeart = ticket(heart(0, -30, 52, lit(rose, { 'stroke-width': 5 })));
export const ticketStar = ticket(star(0, -30, 58, lit(gold, { 'stroke-width': 5 })));
/**
 * The crescent was drawn for the small disc. Scaled by 1.7 its outer radius grows from 15 to 25.5,
 * which fills the ticket much as the other signs do.
 */
export const ticketMoon = ticket(at(0, -30, 1.7, 0, moonSign));

// A play for puppets: how a butterfly grows up
const card = (draw: string): Plaything => ({
  width: 104,
  height: 118,
  looks: [
    ({ cloth }) =>
      block(0, -116, 100, 116, 16, lit(cloth)) +
      block(0, -106, 82, 96, 10, { fill: down('#fffdf6', '#eafbe8') }) +
      moved(0, -58, draw),
  ],
});
/**
 * The first two cards share this leaf. Its coordinates count from the middle of a card, because
 * card moves every drawing to y = -58, halfway between the panel's edges at -106 and -10.
 */
const leafUnder = path('M-36,22 C-20,-2 24,-2 38,14 C22,36 -14,38 -36,22Z', lit(leafGreen));
/**
 * The leaf comes first so that the eggs lie on it, and the third egg comes last so that it rests
 * on the other two.
 */
export const cardEgg = card(
  leafUnder + each([-10, 6], (x) => oval(x, 8, 7, 9, lit(pearl))) + oval(-2, -2, 7, 9, lit(pearl)),
);
/**
 * Even pieces are mint and sit at y = 6, odd ones are gold and sit at 0, which gives the body its
 * wave. They stand 13 apart with a radius of 11, so each overlaps the one before, and the head
 * covers the last.
 */
export const cardCaterpillar = card(
  leafUnder +
    times(4, (i) => disc(-22 + i * 13, 6 - (i % 2) * 6, 11, lit(i % 2 ? gold : mint))) +
    disc(28, -8, 14, lit(mint)) +
    smile(28, -9, 20) +
    line('M22,-20 l-4,-8 M34,-20 l4,-8', mint.line, 3),
);
/**
 * The thread runs down to -26 while the cocoon starts at -30, so painting the cocoon afterwards
 * hides the loose end.
 */
export const cardCocoon = card(
  line('M-38,-36 Q0,-46 38,-32', '#a9744e', 8) +
    line('M2,-40 V-26', '#a9744e', 4) +
    path('M2,-30 C24,-24 24,18 2,34 C-20,18 -20,-24 2,-30Z', lit(peach)) +
    line('M-12,-12 Q2,-4 16,-12 M-14,4 Q2,12 18,4', peach.line, 3, { opacity: 0.6 }) +
    line('M-6,-1 q3,3 6,0 M4,-1 q3,3 6,0', INK, 2),
);
/**
 * One pair of wings is drawn on the right and repeated on the left. They start 2 beside the
 * middle, and the body, 5 to each side, covers that seam.
 */
export const cardButterfly = card(
  onBothSides(path('M2,-4 C10,-38 44,-40 40,-14 C40,0 20,4 2,2 C20,8 30,32 16,34 C4,36 0,16 0,6Z', lit(pink))) +
    oval(0, 2, 5, 20, lit(lilac)) +
    disc(0, -20, 8, lit(lilac)) +
    smile(0, -20, 12) +
    each([-22, 22], (x) => disc(x, -14, 6, { fill: '#fff' })),
);
/**
 * The frames stand 116 apart, at the same x as the four places, with the arrows halfway between
 * them. Dots tell the order: frame i gets i + 1 of them, centred by taking off i / 2, so the third
 * frame has dots at -17, 0 and 17 from its middle. The curtain is eight pieces of 62, from -248 to
 * 248.
 */
export const puppetStage: Plaything = {
  width: 500,
  height: 260,
  places: {
    first: slot(-174, -40, 90),
    second: slot(-58, -40, 90),
    third: slot(58, -40, 90),
    fourth: slot(174, -40, 90),
  },
  looks: [
    ({ cloth, trim, wood }) =>
      block(0, -232, 484, 226, 18, lit(wood)) +
      block(0, -206, 460, 180, 10, { fill: down('#fffdf2', '#ffeec2') }) +
      each(
        [-174, -58, 58, 174],
        (x, i) =>
          moved(
            x,
            -40,
            dashed('M-52,-16 V-102 Q-52,-118 -36,-118 H36 Q52,-118 52,-102 V-16 Q52,0 36,0 H-36 Q-52,0 -52,-16Z', trim),
          ) + times(i + 1, (dot) => disc(x + (dot - i / 2) * 17, -98, 6, { fill: trim.main })),
      ) +
      each([-116, 0, 116], (x) => path(`M${x - 9},-108 l16,10 l-16,10Z`, lit(gold, { 'stroke-linejoin': 'round' }))) +
      times(8, (i) => path(`M${-248 + i * 62},-250 h62 v30 q-31,36 -62,0Z`, lit(i % 2 ? trim : cloth))) +
      block(0, -28, 496, 28, 10, lit(cloth)),
  ],
};

/** A cup for crayons of its own colour. */
export const crayonCup: Plaything = {
  width: 120,
  height: 110,
  places: { left: slot(-22, -34, 50), right: slot(22, -34, 50) },
  looks: [
    ({ cloth }) =>
      oval(0, -82, 50, 12, lit(cloth)) +
      oval(0, -81, 41, 8, { fill: cloth.line, opacity: 0.5 }) +
      path('M-50,-80 C-50,-66 50,-66 50,-80 L42,-6 C40,2 -40,2 -42,-6Z', lit(cloth)) +
      smile(0, -36, 46) +
      gleam(-34, -60, 8, 30),
  ],
};
/**
 * Both the wax and the squiggle on the label take the cloth colour, the one the cup uses too, so a
 * crayon and a cup drawn with the same theme match.
 */
export const colorCrayon: Plaything = {
  width: 40,
  height: 104,
  looks: [
    ({ cloth }) =>
      path('M-13,-74 L-4,-102 H4 L13,-74Z', lit(cloth)) +
      block(0, -76, 30, 76, 5, lit(cloth)) +
      block(0, -62, 30, 46, 0, { fill: '#fff', opacity: 0.85 }) +
      line('M-9,-50 q4.5,-6 9,0 t9,0', cloth.main, 4) +
      star4(0, -32, 14, cloth.main),
  ],
};
