/** Small animals that sit there and want something, and are happy when they have it. */
import { bow, heart } from '../../art/motifs';
import { disc, down, each, line, moved, onBothSides, oval, path } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { toneOf } from '../../kit/theme/toneOf';
import { INK, lit, outlined, type Plaything } from './plaything';

/**
 * Makes small animals with two looks each by combining a table of kinds with a table of faces. One
 * function takes a kind, fills in what it leaves out, and draws body, head and face for a first
 * mood and a following one. Kind and mood are independent, so a new animal can wear each face and
 * a new face fits each animal. The body is measured from the foot, but ears, marks and faces from
 * the middle of the head, and they are lifted into place together. Fur colours are fixed; the
 * theme only colours the bow.
 */
const { gold, pink, rose, sky } = tones;
/**
 * Each fur goes from its lightest shade to its darkest. Several animals share one, and some borrow
 * a second for ears, spikes or a mane, so changing a colour here can alter more than one animal.
 */
const FUR = {
  ginger: toneOf('#ffe3b8', '#ffc27a', '#f39a4e', '#a85f31'),
  cream: toneOf('#fffdf6', '#fff0d9', '#f3d3ab', '#a87b54'),
  snow: toneOf('#ffffff', '#f8f3ff', '#dccff0', '#8d78b4'),
  cocoa: toneOf('#e9bd97', '#c98f67', '#a66c4b', '#744030'),
  fox: toneOf('#ffc08a', '#ff9558', '#ea6c3a', '#97432a'),
  slate: toneOf('#aebaf2', '#7d8bd6', '#5a64b4', '#3c4187'),
  lemon: toneOf('#fff7b8', '#ffe468', '#ffc53f', '#ad7328'),
  leaf: toneOf('#dcf7b8', '#a5de83', '#6cbd6a', '#3e7d4c'),
  rosy: toneOf('#ffdfe8', '#ffb7ca', '#f58daa', '#b04b70'),
  mist: toneOf('#eef0ff', '#cfd2f2', '#aeb0dc', '#6e6ca6'),
  lilac: tones.lilac,
  mint: tones.mint,
};

/**
 * One outline for all animals, from -38 to 38 across and from -33 to 30 down. Some marks are
 * fitted to it by hand: the fox's mask repeats its lower curve and would stick out if only this
 * path changed.
 */
const HEAD = 'M0,-33 C24,-33 38,-19 38,1 C38,21 22,30 0,30 C-22,30 -38,21 -38,1 C-38,-19 -24,-33 0,-33Z';

/**
 * Only the right eye; whoever uses it has to mirror it. The large highlight sits left of the eye's
 * middle, so after mirroring both highlights lean towards the nose.
 */
const OPEN_EYE =
  oval(15, 1, 6, 7.6, { fill: down('#43246b', '#8f6ee0') }) +
  oval(13.2, -2, 2.5, 3, { fill: '#fff' }) +
  disc(17, 4.4, 1.4, { fill: '#fff' });
/**
 * Already a pair, unlike the eye, so it must not be mirrored again.
 */
const CHEEKS = onBothSides(oval(25, 11, 5.6, 3.6, { fill: '#ff8fa9', opacity: 0.7 }));

/**
 * Two of these names do more than pick a face: 'glad' also raises the arms and adds a heart, and
 * 'asleep' adds the letters of a snore. A new mood needs an entry in the table below, or the code
 * does not compile.
 */
type Mood = 'wishing' | 'glad' | 'asleep' | 'sad' | 'cold' | 'yawning';

/** The face about the middle of the head. */
const moods: Record<Mood, (nose: string) => string> = {
  // Every face receives the nose of the animal as a finished drawing. It is painted after the
  // eyes, so a big one such as the elephant's trunk lies over the cheeks, and the mouth follows on
  // top.
  wishing: (nose) =>
    onBothSides(OPEN_EYE) +
    CHEEKS +
    nose +
    oval(0, 16.5, 3.2, 2.9, { fill: '#c8385f', stroke: INK, 'stroke-width': 1.6 }),
  // The eyes are arcs that bulge upwards, as in a smile. The tongue comes after the mouth because
  // it lies inside it.
  glad: (nose) =>
    onBothSides(line('M9,4 Q15,-5 21,4', INK, 3.2)) +
    CHEEKS +
    nose +
    path('M-8,13 Q0,16 8,13 Q7,24 0,24 Q-7,24 -8,13Z', { fill: '#c8385f', stroke: INK, 'stroke-width': 2 }) +
    oval(0, 21, 4, 2.4, { fill: '#ff9db4' }),
  // The same arcs as in the glad face, but bulging downwards: they start at y 2 and sink to 5,
  // which reads as closed lids.
  asleep: (nose) => onBothSides(line('M9,2 Q15,8 21,2', INK, 3)) + CHEEKS + nose + oval(0, 16, 3, 2.4, { fill: INK }),
  // The mouth reaches down to y 28, just above the chin at 30. The tear is not mirrored, so it
  // appears at one eye only.
  yawning: (nose) =>
    onBothSides(line('M9,-1 L21,1', INK, 3)) +
    CHEEKS +
    nose +
    oval(0, 20, 7, 8, { fill: '#c8385f', stroke: INK, 'stroke-width': 2 }) +
    path('M24,2 q5,7 0,10 q-5,-3 0,-10Z', { fill: sky.light, stroke: sky.deep, 'stroke-width': 1.2 }),
  // The inner end of each brow is higher than the outer one, at -12 against -9, which makes the
  // look worried. The mouth is highest in its middle, so its corners droop.
  sad: (nose) =>
    onBothSides(OPEN_EYE + line('M9,-12 L19,-9', INK, 2.6)) +
    CHEEKS +
    nose +
    line('M-6,19 Q0,12 6,19', INK, 2.6) +
    path('M23,8 q6,9 0,12 q-6,-3 0,-12Z', { fill: down('#e6f5ff', sky.main), stroke: sky.deep, 'stroke-width': 1.2 }),
  // Leaves out the shared cheeks and paints blue ones instead. In the mouth, each t reflects the
  // control point before it, so the line swings up and down by turns and looks like chattering
  // teeth.
  cold: (nose) =>
    onBothSides(line('M10,-3 L19,1 L10,5', INK, 3) + oval(24, 10, 6, 4, { fill: '#8fb4ff', opacity: 0.8 })) +
    nose +
    line('M-9,17 q3,-5 6,0 t6,0 t6,0', INK, 2.6),
};

/**
 * The nose of every kind that names none, in pink; darker animals pass their own colour. It ends
 * at y 12, above all the mouths.
 */
const button = (color: string = rose.deep) => path('M-4,6 H4 Q4,10.5 0,12 Q-4,10.5 -4,6Z', { fill: color });
/**
 * A finished drawing, not a function like its neighbours. It ends at y 13, just short of the small
 * open mouth of a wishing animal.
 */
const beak = path('M-8,8 Q0,2 8,8 Q0,18 -8,8Z', lit(gold, { 'stroke-width': 1.5 }));
/**
 * A pale patch from y 3 to 25, large enough to hold the button nose and the wide glad mouth. It
 * belongs to the marks and is thus painted before both.
 */
const muzzle = (color = '#fffaf2') => oval(0, 14, 16, 11, { fill: color });

/**
 * Only the fur is required; the critter function supplies a default for everything else. The
 * drawings are finished strings made when the module loads, so they cannot depend on the theme.
 */
interface Kind {
  /**
   * Colours head and body, and also arms and feet unless paws are given.
   */
  readonly fur: Tone;
  /** Behind the head, which has its middle at 0, 0. */
  readonly ears?: string;
  /** On the head, below the face. */
  readonly marks?: string;
  /**
   * Handed to the face and not painted with the marks, so it ends up between the cheeks and the
   * mouth.
   */
  readonly nose?: string;
  /**
   * A colour, not a drawing: the oval on the belly is the same for all kinds.
   */
  readonly belly?: string;
  /** Behind the body, drawn from the foot. */
  readonly tail?: string;
  /** How far the ears rise above the head. */
  readonly rise?: number;
  /** Arms and feet of another colour. */
  readonly paws?: Tone;
}

/**
 * The ears reach down to y -4, well inside the head. Because the head is painted over them, only
 * the tips show and no seam can be seen.
 */
const pointed = (fur: Tone, inside: string) =>
  onBothSides(
    path('M6,-24 C12,-40 24,-49 31,-47 C38,-44 38,-20 35,-4Z', lit(fur)) +
      path('M18,-27 C22,-36 27,-40 30,-38 C33,-35 33,-24 31,-16Z', { fill: inside }),
  );
/**
 * The inner disc has 0.55 of the radius and sits 1 unit lower. With the default of 12 it measures
 * 6.6; the mouse, with 19, gets about 10.5.
 */
const roundEars = (fur: Tone, inside: string, r = 12) =>
  onBothSides(disc(27, -24, r, lit(fur)) + disc(27, -23, r * 0.55, { fill: inside }));
/**
 * Starts at x 20, inside the body, which is painted later and hides the root.
 */
const curl = (fur: Tone) => outlined('M20,-10 C46,-4 50,-34 36,-42', fur, 14, 10);

/**
 * The place in the painting order decides which field a feature goes into. The mane and the spikes
 * are ears, because they belong behind the head, while the dog's flaps are marks, because they
 * hang in front of it. The satisfies clause checks each entry but keeps the exact keys, so a
 * misspelt name passed to the critter function is an error.
 */
const kinds = {
  cat: {
    fur: FUR.ginger,
    ears: pointed(FUR.ginger, pink.light),
    marks: line('M0,-31 V-20 M-10,-29 V-21 M10,-29 V-21', FUR.ginger.deep, 4.5) + muzzle(),
    tail: curl(FUR.ginger),
  },
  dog: {
    fur: FUR.cream,
    marks:
      oval(15, 0, 14, 16, { fill: FUR.cocoa.light }) +
      muzzle() +
      onBothSides(path('M24,-30 C42,-34 50,-10 42,10 C36,16 30,4 28,-8Z', lit(FUR.cocoa))),
    nose: button(INK),
    tail: outlined('M22,-14 Q40,-20 40,-36', FUR.cream, 13, 9),
  },
  rabbit: {
    fur: FUR.snow,
    rise: 26,
    ears: onBothSides(
      path('M4,-24 C0,-52 6,-72 15,-72 C27,-72 27,-44 23,-20Z', lit(FUR.snow)) +
        path('M11,-30 C9,-50 11,-62 15,-62 C20,-62 20,-44 18,-28Z', { fill: pink.light }),
    ),
    marks: muzzle(),
    tail: disc(26, -16, 11, lit(FUR.snow)),
  },
  bear: { fur: FUR.cocoa, ears: roundEars(FUR.cocoa, '#f6d5b5'), marks: muzzle('#fbe6cf'), nose: button(INK) },
  polarBear: { fur: FUR.snow, ears: roundEars(FUR.snow, pink.light), marks: muzzle('#f4ecff'), nose: button(INK) },
  fox: {
    fur: FUR.fox,
    ears: pointed(FUR.fox, '#5d3147'),
    marks: path('M-38,2 C-24,-2 -10,6 0,16 C10,6 24,-2 38,2 C38,21 22,30 0,30 C-22,30 -38,21 -38,2Z', {
      fill: '#fffaf2',
    }),
    nose: button(INK),
    tail:
      path('M16,-8 C40,0 58,-18 48,-50 C36,-44 26,-30 16,-22Z', lit(FUR.fox)) +
      path('M50,-36 C50,-44 49,-48 48,-50 C42,-47 38,-43 34,-39 Q44,-42 50,-36Z', { fill: '#fff' }),
  },
  penguin: {
    fur: FUR.slate,
    marks: path('M0,-10 C8,-26 32,-22 32,2 C32,20 18,27 0,27 C-18,27 -32,20 -32,2 C-32,-22 -8,-26 0,-10Z', {
      fill: '#fff',
    }),
    nose: beak,
    paws: gold,
  },
  chick: {
    fur: FUR.lemon,
    ears: line('M0,-32 q-2,-12 -10,-12 M0,-32 q2,-14 8,-14', FUR.lemon.deep, 5),
    rise: 4,
    nose: beak,
    belly: '#fff9d8',
    paws: tones.peach,
  },
  frog: {
    fur: FUR.leaf,
    ears: onBothSides(disc(19, -27, 13, lit(FUR.leaf))),
    rise: -4,
    marks: onBothSides(disc(19, -27, 7, { fill: '#fff' }) + oval(19, -27, 4, 4.6, { fill: INK })),
    nose: onBothSides(oval(3, 8, 1.3, 1.6, { fill: FUR.leaf.line })),
  },
  pig: {
    fur: FUR.rosy,
    ears: onBothSides(path('M10,-28 C18,-46 36,-44 36,-34 C38,-24 34,-14 30,-10Z', lit(FUR.rosy))),
    nose:
      oval(0, 9, 9, 6.6, lit(FUR.rosy, { 'stroke-width': 1.5 })) +
      onBothSides(oval(3, 9, 1.5, 2.4, { fill: FUR.rosy.line })),
    tail: line('M24,-16 q16,2 12,-8 q-6,-6 -6,2 q6,8 14,-2', FUR.rosy.deep, 4),
  },
  panda: {
    fur: FUR.snow,
    ears: roundEars(FUR.slate, FUR.slate.main),
    marks: onBothSides(oval(16, 2, 11, 13, { fill: FUR.slate.light, transform: 'rotate(24 16 2)' })) + muzzle(),
    nose: button(INK),
    paws: FUR.slate,
  },
  owl: {
    fur: FUR.lilac,
    ears: onBothSides(path('M12,-28 L34,-46 C38,-34 38,-20 34,-10Z', lit(FUR.lilac))),
    marks: onBothSides(oval(14, 0, 16, 17, { fill: '#fff8ea' })),
    nose: beak,
    paws: gold,
  },
  mouse: {
    fur: FUR.mist,
    ears: roundEars(FUR.mist, pink.light, 19),
    rise: 6,
    marks: muzzle(),
    tail: line('M20,-8 C48,-2 44,-28 58,-24', FUR.rosy.deep, 4),
  },
  hedgehog: {
    fur: FUR.cream,
    ears: path(
      'M-34,22 L-50,14 L-42,4 L-54,-8 L-42,-14 L-48,-30 L-34,-30 L-32,-46 L-18,-38 L-10,-52 L0,-40 L10,-52 L18,-38 L32,-46 L34,-30 L48,-30 L42,-14 L54,-8 L42,4 L50,14 L34,22Z',
      lit(FUR.cocoa),
    ),
    nose: button(INK),
    marks: path('M-34,-12 C-20,-34 20,-34 34,-12 Q20,-20 12,-12 Q0,-24 -12,-12 Q-20,-20 -34,-12Z', {
      fill: FUR.cocoa.main,
    }),
    rise: 8,
  },
  dragon: {
    fur: FUR.mint,
    ears: onBothSides(
      path('M12,-26 C12,-40 18,-50 26,-52 C28,-42 26,-32 24,-22Z', lit(gold)) +
        path('M32,-8 L52,-20 L46,-4 L52,8 L36,10Z', lit(rose)),
    ),
    marks: path('M-6,-30 L0,-44 L6,-30Z', { fill: rose.main }) + muzzle('#eafff3'),
    nose: onBothSides(oval(5, 8, 1.8, 2.4, { fill: FUR.mint.line })),
    tail: path('M14,-6 C44,2 52,-16 50,-40 L60,-44 L46,-56 L36,-40 L44,-38 C42,-24 30,-22 14,-26Z', lit(FUR.mint)),
    rise: 6,
  },
  elephant: {
    fur: FUR.mist,
    ears: onBothSides(
      path('M22,-22 C40,-40 60,-26 56,0 C54,22 38,24 28,14Z', lit(FUR.mist)) +
        path('M32,-16 C42,-26 50,-18 48,0 C46,12 38,14 33,8Z', { fill: pink.light }),
    ),
    // It swings aside, so that the bow can be seen.
    nose: outlined('M0,4 C1,12 8,16 17,16 C26,16 33,13 35,5', FUR.mist, 12, 8.5),
  },
  lion: {
    fur: FUR.lemon,
    ears: path(
      'M0,-48 C12,-54 20,-46 26,-42 C38,-42 42,-32 42,-24 C52,-16 50,-4 47,2 C52,14 44,22 38,26 C32,38 20,38 14,38 H-14 C-20,38 -32,38 -38,26 C-44,22 -52,14 -47,2 C-50,-4 -52,-16 -42,-24 C-42,-32 -38,-42 -26,-42 C-20,-46 -12,-54 0,-48Z',
      lit(FUR.fox),
    ),
    marks: muzzle(),
    nose: button('#a0433c'),
    rise: 6,
    tail: line('M20,-8 C44,-4 46,-24 48,-32', FUR.lemon.deep, 6) + oval(48, -38, 8, 10, lit(FUR.fox)),
  },
  lamb: {
    fur: FUR.cream,
    ears: onBothSides(path('M26,-8 C46,-18 54,-6 48,4 C40,10 32,8 28,4Z', lit(FUR.rosy))),
    marks: path(
      'M-34,-8 C-46,-16 -36,-32 -24,-30 C-22,-44 -4,-46 0,-36 C4,-46 22,-44 24,-30 C36,-32 46,-16 34,-8 C26,0 18,-12 10,-8 C4,-4 -4,-4 -10,-8 C-18,-12 -26,0 -34,-8Z',
      lit(FUR.snow),
    ),
    rise: 2,
  },
  koala: { fur: FUR.mist, ears: roundEars(FUR.mist, '#fff', 18), nose: oval(0, 8, 7, 9, { fill: '#5b4a86' }), rise: 4 },
  monkey: {
    fur: FUR.cocoa,
    ears: onBothSides(oval(37, 0, 12, 13, lit(FUR.cocoa)) + oval(38, 0, 7, 8, { fill: '#f9d9b8' })),
    marks: path('M0,-14 C8,-24 28,-20 28,0 C28,20 16,27 0,27 C-16,27 -28,20 -28,0 C-28,-20 -8,-24 0,-14Z', {
      fill: '#fce3c8',
    }),
    nose: onBothSides(disc(3, 9, 1.4, { fill: FUR.cocoa.line })),
    tail: curl(FUR.cocoa),
  },
  tiger: {
    fur: FUR.ginger,
    ears: roundEars(FUR.ginger, '#fff'),
    marks:
      line('M0,-31 V-19 M-10,-29 L-8,-20 M10,-29 L8,-20 M-36,-4 H-27 M36,-4 H27 M-35,6 H-28 M35,6 H28', '#8a4a3a', 4) +
      muzzle(),
    tail: curl(FUR.ginger),
  },
  squirrel: {
    fur: FUR.fox,
    ears: pointed(FUR.fox, '#ffe0c7'),
    marks: muzzle(),
    tail:
      path('M12,-4 C40,8 66,-18 56,-56 C52,-82 24,-82 26,-62 C40,-60 36,-40 18,-30Z', lit(FUR.fox)) +
      line('M32,-14 C50,-24 50,-50 40,-66', '#ffd9b8', 5),
  },
  unicorn: {
    fur: FUR.snow,
    ears:
      path('M-7,-28 L0,-58 L7,-28Z', lit(gold)) +
      onBothSides(path('M16,-26 C18,-42 28,-46 33,-44 C36,-32 34,-22 30,-14Z', lit(FUR.snow))),
    marks:
      path(
        'M-36,18 C-50,2 -40,-28 -10,-35 C10,-38 18,-26 14,-16 C6,-20 -4,-14 -10,-10 C-22,-10 -28,0 -30,10Z',
        lit(tones.pink),
      ) + oval(0, 18, 14, 8, { fill: pink.light }),
    nose: onBothSides(oval(5, 15, 1.4, 1.8, { fill: pink.line })),
    rise: 10,
    tail: path('M16,-8 C44,4 56,-16 44,-44 C40,-30 30,-28 16,-26Z', lit(tones.lilac)),
  },
} satisfies Record<string, Kind>;

/**
 * The same for every kind, however far its ears or tail reach; only the height is adjusted.
 */
const WIDTH = 104;
/**
 * Height before the rise of the ears is added. The bare head ends at 97 above the foot, since 64 +
 * 33 = 97. A rabbit gets 104 + 26 = 130 and a frog 104 - 4 = 100.
 */
const HEIGHT = 104;
/** The middle of the head above the foot. */
const HEAD_AT = -64;

/** An animal in its first mood, and in the one after it has got what it wants. */
function critter(name: keyof typeof kinds, first: Mood = 'wishing', then: Mood = 'glad'): Plaything {
  // The annotation as Kind lets optional fields be read even though many entries lack them. An
  // empty string paints nothing, so a missing tail or ear needs no test further down.
  const {
    fur,
    ears = '',
    marks = '',
    nose = button(),
    belly = '#fffaf0',
    tail = '',
    rise = 0,
    paws,
  }: Kind = kinds[name];
  // Shared by feet and arms. The arms spread it into a new object to add their turn, which leaves
  // the attributes of the feet unchanged.
  const paw = lit(paws ?? fur);
  return {
    width: WIDTH,
    height: HEIGHT + rise,
    isAlive: true,
    looks: [first, then].map((mood) => ({ trim }) => {
      // Only the right arm; it is mirrored below. The last two numbers of each rotation repeat the
      // middle of the oval, so the arm tilts on the spot. If the oval moves without them, the arm
      // swings away from its shoulder.
      const arm =
        mood === 'glad'
          ? oval(29, -34, 7, 12, { ...paw, transform: 'rotate(36 29 -34)' })
          : oval(23, -22, 7, 11, { ...paw, transform: 'rotate(-16 23 -22)' });
      // Painted from back to front: the tail is hidden by the body, the ears by the head, and the
      // head covers the neck. The bow sits at y -33, right at the chin at -34. The face is lifted
      // separately from the head so that it can come after the bow, which would otherwise cover a
      // low mouth.
      return (
        tail +
        each([-14, 14], (x) => oval(x, -5, 12, 7, paw)) +
        path('M-25,-14 C-28,-48 28,-48 25,-14 C24,-2 -24,-2 -25,-14Z', lit(fur)) +
        oval(0, -16, 15, 12, { fill: belly }) +
        onBothSides(arm) +
        moved(0, HEAD_AT, ears, path(HEAD, lit(fur)), marks) +
        bow(0, -33, 26, trim) +
        moved(0, HEAD_AT, moods[mood](nose)) +
        (mood === 'glad' ? heart(40, HEAD_AT - 24, 15, lit(rose, { 'stroke-width': 8 }), 14) : '') +
        (mood === 'asleep' ? line('M36,-92 h8 l-8,9 h8 M48,-102 h5 l-5,6 h5', '#fff', 3) : '')
      );
    }),
  };
}

/**
 * Without further arguments an animal first wishes for something and is then glad.
 */
export const kitten = critter('cat');
export const puppy = critter('dog');
export const bunny = critter('rabbit');
/**
 * The same kind also serves the sleepy and the tired bear below, so a change to its entry shows in
 * all three.
 */
export const bear = critter('bear');
export const fox = critter('fox');
export const penguin = critter('penguin');
export const chick = critter('chick');
export const frog = critter('frog');
export const piglet = critter('pig');
export const panda = critter('panda');
export const owl = critter('owl');
export const mouse = critter('mouse');
export const hedgehog = critter('hedgehog');
export const babyDragon = critter('dragon');
export const elephant = critter('elephant');
export const lion = critter('lion');
export const lamb = critter('lamb');
export const koala = critter('koala');
export const monkey = critter('monkey');
export const tiger = critter('tiger');
export const squirrel = critter('squirrel');
export const unicorn = critter('unicorn');

// Sleeping animals are happy when they wake up.
export const sleepyBear = critter('bear', 'asleep');
/**
 * Only the first mood is replaced; the second stays glad, so the snore gives way to raised arms
 * and a heart.
 */
export const sleepyOwl = critter('owl', 'asleep');
export const sleepyKoala = critter('koala', 'asleep');
export const sleepyCat = critter('cat', 'asleep');

/**
 * The tear belongs to the first look and is gone in the second, which is the ordinary glad one.
 */
export const cryingChick = critter('chick', 'sad');
export const cryingPiglet = critter('pig', 'sad');

export const coldPenguin = critter('penguin', 'cold');
/**
 * The only animal made from this kind, which is the bear's shape in white fur with another muzzle.
 */
export const coldPolarBear = critter('polarBear', 'cold');
export const coldLamb = critter('lamb', 'cold');

// Animals that yawn fall asleep as soon as they lie down.
export const tiredBear = critter('bear', 'yawning', 'asleep');
/**
 * The second mood has to be given here, since the default would be glad. Asleep, the animal keeps
 * its arms down and gets the snore in place of the heart.
 */
export const tiredKoala = critter('koala', 'yawning', 'asleep');
export const tiredCat = critter('cat', 'yawning', 'asleep');
