/** The varnishes. Each covers a nail of any shape: 0, 0 is the nail's middle, and its tip points down. */
import { rimmed, shaded, star4 } from '../art/motifs';
import { blur, box, clipped, contour, disc, down, downFrom, each, group, line, oval, path, times } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { toneOf } from '../kit/theme/toneOf';
import { dice, mix, pick } from '../models/shape/numbers';

/** The area that a varnish or a pattern covers. */
export const COAT = { width: 64, height: 150 };

/**
 * The finishes read four shades from a tone: `light`, `main`, `deep` and, in `catEye`, `line`.
 */
const { pink, lilac, gold, mint, sky, rose, peach, pearl } = tones;
const berry = toneOf('#ff8fb4', '#d93a72', '#a81f56', '#701238');
const coral = toneOf('#ffb9a6', '#ff7e6b', '#ee5a50', '#a43631');
const milk = toneOf('#fffdf9', '#fff1ea', '#fbdcd6', '#c38f92');
const night = toneOf('#8e84e8', '#4b46a8', '#302a78', '#1f1a55');
const grape = toneOf('#c79bf2', '#8d55cf', '#6a36aa', '#451f78');
const lime = toneOf('#ecfbb0', '#c4ec72', '#98cf4e', '#5f8a2b');
const denim = toneOf('#9cc6f8', '#4f86dc', '#3563b6', '#213f7e');
const cocoa = toneOf('#dba98c', '#a86b52', '#84503d', '#54301f');

/**
 * A flat rectangle around 0, 0, from -32 to 32 across and from -75 to 75 down. Each finish starts
 * with one, so no part of the nail stays bare under the blurred and scattered layers.
 */
const whole = (fill: string) => box(-COAT.width / 2, -COAT.height / 2, COAT.width, COAT.height, 0, { fill });

/** A finish paints a coat in one tone or two. */
type Finish = (tone: Tone, other: Tone, seed: number) => string;

/**
 * `stardust` also lays this coat under its flakes. The blurred oval sits a little left of and
 * above the middle, as a soft gloss.
 */
const cream: Finish = ({ light, main, deep }) =>
  whole(downFrom(-40, 70, main, main, deep)) + oval(-6, -10, 16, 34, { fill: light, opacity: 0.35, filter: blur(8) });
/**
 * The slanted bands run to 40 on both sides, past the coat's edge at 32, so their blurred ends
 * fall outside it and do not show as soft stubs on the nail.
 */
const shimmer: Finish = ({ light, main, deep }) =>
  whole(downFrom(-40, 70, light, main, deep)) +
  path('M-40,-20 L40,-58 V-40 L-40,0Z M-40,24 L40,-12 V-2 L-40,38Z M-40,62 L40,26 V44 L-40,80Z', {
    fill: '#fff',
    filter: blur(3.5),
    opacity: 0.75,
  });
/**
 * The base is the light shade, and the main one lies only in a blurred oval narrower than the
 * coat, so the rim looks thinner and clearer than the middle.
 */
const jelly: Finish = ({ light, main }) =>
  whole(light) +
  oval(0, 4, 24, 60, { fill: main, opacity: 0.55, filter: blur(8) }) +
  oval(8, 20, 10, 26, { fill: '#fff', opacity: 0.5, filter: blur(6) });
/**
 * The first tone lies towards the root and the second towards the tip, so swapping the two
 * arguments turns the varnish round.
 */
const fading: Finish = ({ main, light }, other) => whole(downFrom(-34, 46, light, main, other.main, other.deep));

/** Flakes from this height down to the tip of the nail. */
function flakes(seed: number, count: number, colors: readonly string[], from = -44): string {
  // The numbers come from the seed, so a varnish looks the same each time it is drawn. `twinkles`
  // derives its seed differently, so the stars do not follow the flakes.
  const next = dice(seed * 977 + 13);
  return times(count, () => {
    // Squaring favours small flakes: a draw of 0.5 gives a radius of 1 + 2.1 × 0.25 = 1.525, not
    // 2.05. The draws share one sequence, so a new or reordered draw changes the whole scatter.
    const size = 1 + 2.1 * next() ** 2;
    const x = -30 + 60 * next();
    // `stardust` calls this with 0 and again with 24. The two ranges overlap down to 74, so the
    // glitter thickens towards the tip.
    const y = mix(from, 74, next());
    return disc(x, y, size, {
      fill: pick(colors, next),
      opacity: 0.55 + 0.45 * next(),
    });
  });
}
/**
 * The centres stay between -24 and 24 across and between -34 and 50 down, clear of the coat's
 * edges.
 */
const twinkles = (seed: number, count: number) => {
  const next = dice(seed * 331 + 7);
  return times(count, () => star4(-24 + 48 * next(), -34 + 84 * next(), 9 + 9 * next()));
};
/**
 * The stars come last, or the 190 flakes would cover them.
 */
const glitter: Finish = (tone, other, seed) =>
  whole(downFrom(-40, 70, tone.main, tone.deep)) +
  flakes(seed, 190, ['#fff', tone.light, other.light, other.main]) +
  twinkles(seed, 5);
/** Glitter that falls towards the tip. */
const stardust: Finish = (tone, other, seed) =>
  cream(tone, other, seed) +
  flakes(seed, 60, ['#fff', other.light, other.main], 0) +
  flakes(seed + 3, 130, ['#fff', other.light, other.main], 24) +
  twinkles(seed, 3);
/**
 * A sharp white line over a wider blurred band gives the gleam. The darkest shade at both ends of
 * the gradient makes it stand out.
 */
const catEye: Finish = ({ light, main, line }) =>
  whole(downFrom(-40, 70, line, main, line)) +
  path('M-44,34 C-14,18 12,-10 44,-34 L44,-18 C18,8 -8,34 -44,50Z', { fill: light, filter: blur(5) }) +
  path('M-44,40 C-14,24 12,-4 44,-28', contour('#fff', 3, { opacity: 0.9, filter: blur(1.5) }));
/**
 * It takes no tone or seed: the tone in the list colours only the bottle and the brush, and the
 * flakes have a fixed seed of 5.
 */
const aurora: Finish = () =>
  whole(downFrom(-44, 66, pink.main, lilac.light, sky.light, mint.light, gold.light)) +
  group(
    { filter: blur(5), opacity: 0.6 },
    path('M-40,-30 C-10,-10 10,-50 40,-20 V-6 C10,-34 -10,8 -40,-12Z', { fill: '#fff' }),
    path('M-40,30 C-10,50 10,8 40,36 V52 C10,26 -10,68 -40,48Z', { fill: '#fff' }),
  ) +
  flakes(5, 40, ['#fff']);
/**
 * Each vein is one curve shifted by `y`; its ends at -40 and 44 lie outside the coat. Only the
 * lowest vein takes the second tone.
 */
const marble: Finish = ({ light, main, deep }, other) =>
  whole(light) +
  group(
    { filter: blur(1.6) },
    each(
      [
        [-44, 12, main],
        [-14, 9, deep],
        [14, 13, main],
        [44, 9, other.main],
      ],
      ([y, width, stroke]) =>
        path(`M-40,${y} C-20,${y - 24} -4,${y + 26} 12,${y + 4} S34,${y - 14} 44,${y + 8}`, {
          fill: 'none',
          stroke,
          'stroke-width': width,
          opacity: 0.85,
        }),
    ),
  );
/**
 * The colours are fixed, and only the flakes and stars depend on the seed.
 */
const galaxy: Finish = (_tone, _other, seed) =>
  whole(downFrom(-40, 60, night.deep, grape.deep, '#d05aa8')) +
  oval(-8, -8, 22, 16, { fill: '#7f7bff', opacity: 0.7, filter: blur(8) }) +
  oval(12, 26, 18, 22, { fill: '#ff9ad0', opacity: 0.7, filter: blur(8) }) +
  flakes(seed, 60, ['#fff', sky.light, pink.light]) +
  twinkles(seed, 5);

interface Varnish {
  /**
   * Returns a bare coat without a nail's outline, and some layers reach past `COAT`, so the caller
   * has to clip it.
   */
  readonly draw: () => string;
  /** The colour in the bottle and on the brush. */
  readonly tone: Tone;
}
/**
 * The seed is missing here because it comes from the place in the list, plus 1. Inserting a
 * varnish therefore rearranges the glitter of later ones that use their seed.
 */
const varnish = (finish: Finish, tone: Tone, other: Tone = pearl) => ({ finish, tone, other });

/** In the order of the list: first those that the player owns from the start. */
export const varnishes: readonly Varnish[] = [
  varnish(cream, pink),
  varnish(cream, milk),
  varnish(cream, berry),
  varnish(cream, lilac),
  varnish(cream, sky),
  varnish(cream, mint),
  varnish(shimmer, peach),
  varnish(shimmer, rose),
  varnish(fading, pink, milk),
  varnish(fading, sky, lilac),
  varnish(jelly, coral),
  varnish(stardust, pink, gold),
  varnish(glitter, lilac, pink),
  varnish(glitter, gold),
  varnish(cream, coral),
  varnish(cream, gold),
  varnish(cream, denim),
  varnish(cream, grape),
  varnish(jelly, mint),
  varnish(jelly, grape),
  varnish(shimmer, pearl),
  varnish(shimmer, lime),
  varnish(fading, gold, coral),
  varnish(marble, pearl, pink),
  varnish(stardust, milk, rose),
  varnish(glitter, sky, mint),
  varnish(catEye, cocoa),
  varnish(catEye, grape),
  varnish(aurora, lilac, pink),
  varnish(galaxy, night, pink),
].map(({ finish, tone, other }, seed) => ({ tone, draw: () => finish(tone, other, seed + 1) }));

/** A bottle with the varnish in it, around 0, 0 in a box of 100. */
export const bottle = ({ draw, tone }: Varnish, index: number) =>
  path('M-9,-8 L-12,-46 Q0,-52 12,-46 L9,-8Z', {
    fill: down('#fff', pearl.main, pearl.deep),
    stroke: pearl.line,
    'stroke-width': 1.6,
  }) +
  box(-13, -14, 26, 8, 3, { fill: shaded(gold) }) +
  BODIES[index % BODIES.length]!(draw(), tone);

/**
 * The coat is stretched to about 83 by 120 and moved down 18, so it spans -42 to 78 and fills the
 * whole body. The outline follows the clipped coat, which would otherwise hide its inner half.
 */
const glass = (form: string, coat: string, tone: Tone) =>
  path(form, { fill: tone.main }) +
  clipped(path(form), group({ transform: 'translate(0 18) scale(1.3 .8)' }, coat)) +
  path(form, contour(tone.line, 2, { opacity: 0.7 })) +
  line('M-20,8 C-24,16 -24,26 -20,34', '#fff', 5, { opacity: 0.85 });
/**
 * `bottle` takes these in turn, so index 4 gets the second form (4 % 3 = 1) and neighbours in the
 * list differ.
 */
const BODIES: readonly ((coat: string, tone: Tone) => string)[] = [
  (coat, tone) => glass('M-14,-7 H14 C34,-2 36,44 20,46 H-20 C-36,44 -34,-2 -14,-7Z', coat, tone),
  (coat, tone) =>
    glass('M-12,-7 H12 L28,4 Q32,8 31,14 L28,40 Q27,46 20,46 H-20 Q-27,46 -28,40 L-31,14 Q-32,8 -28,4Z', coat, tone),
  (coat, tone) =>
    glass('M0,-2 C6,-12 34,-12 34,10 C34,28 12,40 0,48 C-12,40 -34,28 -34,10 C-34,-12 -6,-12 0,-2Z', coat, tone),
];

/** The wet tip of the brush, which points to the top left, around 0, 0 in a box of 48. */
export const wetTip = ({ tone }: Varnish) =>
  group(
    { transform: 'rotate(-45)' },
    path('M-9,20 C-13,6 -12,-12 0,-24 C12,-12 13,6 9,20Z', rimmed(tone, 1.6)),
    line('M-4,-8 C-7,0 -7,6 -6,12', '#fff', 3, { opacity: 0.75 }),
  );
