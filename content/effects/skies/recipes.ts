/** The skies under which the doll stands with her pets. */
import { at, blur, box, disc, down, filled, group, moved, oval, path, round, scaled, times } from '../../art/svg';
import * as draw from '../../films/backdrops/drawings';
import { mix as mixColors, tones } from '../../kit/theme/color';
import type { Drawing } from '../../models/file/pictures';
import { mix, seeded } from '../../models/shape/numbers';
import { namesOf } from '../../pipeline/namesOf';
import { ALL_ROUND, inRoom, SOFTLY, STEADY, stream } from '../kit';

/**
 * Holds the skies as recipes and paints two pictures from each: a square wall and a strip of
 * clouds. Both are SVG text, in which later pieces cover earlier ones, so the order of the
 * additions is the order of depth. The air is no part of the pictures and is handed on as a
 * finished model. Clouds take their irregular shapes from seeded numbers, so changing a seed, a
 * count or the order of the draws rearranges them.
 */
interface Sky {
  /** From the top down to the horizon. */
  readonly colors: readonly string[];
  /** What is painted on it, in a box of 1000 by 1000. The horizon is at y 590. */
  readonly far: string;
  /** The colours of the banks of clouds, in the light and in the shade. */
  readonly cloud: readonly [light: string, shade: string];
  /** What floats in the air. */
  readonly air: ReturnType<typeof inRoom>;
}

const { pink, lilac, gold, mint, sky } = tones;

const AROUND = {
  area: [300, 240, 180],
  at: [10, 130, -110],
  life: [3, 5],
  fade: SOFTLY,
} as const;
/**
 * Lives last 3 to 5 seconds, so about four times the rate float at once: a rate of 24 keeps around
 * 96 in the air.
 */
const motes = (color: string, rate: number) =>
  stream('sparkle', { ...AROUND, rate, size: [3, 9], speed: [3, 10], colors: ['#ffffff', color] });
/**
 * The speed is negative, so these move the opposite way to the motes.
 */
const drifting = (picture: string, rate: number, size: readonly [number, number]) =>
  stream(picture, { ...AROUND, rate, size, speed: [-26, -14], grow: STEADY, turn: ALL_ROUND, spin: [-60, 60] });

/** A soft heap of cloud around 0, 0. */
function heap(width: number, light: string, shade: string, seed: number): string {
  const chance = seeded(seed);
  const puffs = times(11, (index) => {
    // The eleven puffs run evenly from -width / 2 to width / 2.
    const x = (index / 10 - 0.5) * width;
    // The cosine is 1 in the middle and 0 at both ends, which gives the heap its dome. At a width
    // of 100 the middle puff rises by 17, then varied to between 10.2 and 18.7.
    const rise = Math.cos((x / width) * Math.PI) * width * 0.17;
    // At a width of 100 the radius is 9 to 15 and the puffs stand 10 apart, so neighbours overlap
    // and leave no gaps.
    const size = width * mix(0.09, 0.15, chance());
    return oval(x, -rise * mix(0.6, 1.1, chance()), size, size * 0.9);
  });
  return group({ fill: down(light, light, shade) }, puffs);
}
/**
 * Each heap gets its own slot across the picture and a random place within it, so they spread
 * without bunching up. The index seeds the heap, so the same index gives the same outline in each
 * sky, only scaled and coloured differently.
 */
const heaps = (count: number, top: number, bottom: number, size: number, light: string, shade: string) => {
  const chance = seeded(count * 7 + top);
  return times(count, (index) =>
    moved(
      ((index + chance()) / count) * 1000,
      mix(top, bottom, chance()),
      heap(size * mix(0.6, 1.2, chance()), light, shade, index),
    ),
  );
};
/**
 * The halo has three times the radius and comes first, so that the disc lies on top of it. The
 * colour must be one that can take an opacity after a slash.
 */
const moon = (x: number, y: number, size: number, color: string) =>
  disc(x, y, size * 3, { fill: round([`${color}/.7`, `${color}/.25`, `${color}/0`]) }) +
  disc(x, y, size, { fill: round(['#ffffff', '#fffdf0', color]) });
/** An island that floats among the clouds. */
const island = (x: number, y: number, size: number, grass: string, rock: string, top: string) =>
  at(
    x,
    y,
    size,
    0,
    path('M-90,0 C-70,40 -40,56 -22,104 C-10,130 6,128 16,98 C34,52 70,44 90,0Z', { fill: down(rock, `${rock}/.6`) }),
    oval(0, 0, 94, 20, { fill: down(grass, rock) }),
    top,
  );

/**
 * The band runs from -20 to 1020, which keeps its blurred ends outside the picture. Its upper edge
 * waves against the lower one, so its thickness swings between about 60 and 160.
 */
const northernLight = (y: number, color: string) =>
  path(`M-20,${y} q130,-50 260,0 t260,0 t260,0 t260,0 v-110 q-130,-50 -260,0 t-260,0 t-260,0 t-260,0Z`, {
    fill: down(`${color}/0`, `${color}/.3`, `${color}/.6`, `${color}/0`),
    filter: blur(9),
  });
/**
 * The thread ends at the centre of the star, which is drawn afterwards and hides that end.
 */
const hangingStar = (x: number, y: number) =>
  box(x - 1, 0, 2, y, 0, { fill: '#ffffff', opacity: 0.6 }) +
  at(
    x,
    y,
    0.24,
    0,
    path('M0,-50 L14,-17 L49,-15 L22,8 L31,42 L0,23 L-31,42 L-22,8 L-49,-15 L-14,-17Z', {
      fill: down('#fffbe0', '#ffd978'),
      stroke: '#ffffff',
      'stroke-width': 8,
      'stroke-linejoin': 'round',
    }),
  );

/**
 * A new key also extends SkyName and adds two pictures, but the sky is built only once skies.ts
 * asks for it.
 */
export const skies = {
  /** A clear night over the crystal woods, in which the deer shines. */
  deer: {
    colors: ['#3b3f9f', '#5c59c6', '#8f78e2', '#e0a8ea'],
    far:
      draw.stars(540) +
      moon(585, 320, 50, '#fff3c8') +
      northernLight(400, '#7affd8') +
      northernLight(480, '#8ad4ff') +
      heaps(13, 480, 575, 110, '#c9b8ff', '#8f82e6') +
      draw.strewn(18, 540, 595, (size) => scaled(0.25 + 0.4 * size, draw.crystals(sky, 120))),
    cloud: ['#d2c6ff', '#8078dc'],
    air: inRoom(motes(sky.light, 24), motes(gold.light, 10)),
  },
  /** Cliffs of cotton in the morning mist. */
  bear: {
    colors: ['#a7a6f4', '#cdb4f8', '#ffc4dc', '#ffe6c8'],
    far:
      at(500, 600, 1, 10, draw.sunRays('#fff8e0')) +
      moon(420, 330, 44, '#ffe9c0') +
      heaps(14, 360, 570, 130, '#ffffff', '#f6d8ee') +
      island(640, 400, 0.55, mint.light, '#c8b4f0', at(0, 4, 0.5, 0, draw.tree(pink, '#b48ab8'))) +
      island(345, 470, 0.5, mint.light, '#c8b4f0', at(0, 4, 0.5, 0, draw.pine(sky))),
    cloud: ['#fffafd', '#dfbcee'],
    air: inRoom(drifting('glow', 14, [3, 8]), motes(pink.light, 10)),
  },
  /** Sunset, when all colours are in the sky. */
  sunset: {
    colors: ['#8f8cf4', '#c49cf8', '#ffb0dc', '#ffd9b8'],
    far:
      draw.stars(380) +
      moved(500, 620, draw.rainbow(300)) +
      heaps(14, 330, 570, 120, '#fff0f6', '#ffb8dc') +
      island(645, 440, 0.55, '#c8f0c8', '#c49ae0', at(0, 2, 0.55, 0, draw.castle(lilac))) +
      draw.strewn(15, 260, 540, (size) => draw.paperLantern(0, 0, 9 + 11 * size)),
    cloud: ['#fff6fb', '#f4b4e0'],
    air: inRoom(drifting('petals', 9, [5, 9]), motes(gold.main, 12)),
  },
  /** A bed of clouds under a sleepy moon. */
  rabbit: {
    colors: ['#9fb4f4', '#c4d4ff', '#ecefff', '#fff6d4'],
    far:
      draw.stars(480) +
      at(
        585,
        330,
        0.75,
        -18,
        disc(0, 0, 200, { fill: round(['#fff3b4/.6', '#fff3b4/.2', '#fff3b4/0']) }),
        path('M30,-96 A100,100 0 1 0 86,54 A84,84 0 1 1 30,-96Z', { fill: down('#fff9d8', '#ffe08a') }),
      ) +
      times(11, (index) => hangingStar(30 + index * 94, 230 + ((index * 67) % 130))) +
      heaps(13, 430, 570, 120, '#ffffff', '#dcecff'),
    cloud: ['#ffffff', '#cfe6f6'],
    air: inRoom(motes(gold.main, 20), drifting('stars', 4, [5, 9])),
  },
} satisfies Record<string, Sky>;
export type SkyName = keyof typeof skies;

/**
 * Both the key of the picture and the texture of the wall come from here, so the two cannot drift
 * apart.
 */
export const skyPicture = (name: SkyName) => `res/effect/sky_${name}.webp`;
export const cloudPicture = (name: SkyName) => `res/effect/clouds_${name}.webp`;

/**
 * The box comes after the far things and cuts off whatever hangs below y 595. It starts 5 above
 * the end of the gradient, so no gap shows.
 */
const paintSky = ({ colors, far, cloud }: Sky) =>
  filled(1000, 600, down(...colors)) + far + box(0, 595, 1000, 405, 0, { fill: mixColors(...cloud, 0.5) });

/** A bank of clouds, 1000 by 300, whose ends fit together. Its last row continues down to the ground. */
const paintClouds = ({ cloud: [light, shade] }: Sky) => {
  // One generator serves all three rows, so a change to the first row also moves the clouds of the
  // next two.
  const chance = seeded(12);
  const row = (count: number, y: number, width: number, from: string, to: string) =>
    times(count, (index) => {
      const x = ((index + 0.4 * chance()) / count) * 1000;
      const drawn = heap(width * mix(0.75, 1.25, chance()), from, to, index + y);
      // The copies one picture width away make the ends fit: a cloud at 980 is cut off on the
      // right, and its copy at -20 supplies the rest on the left.
      return moved(x, y, drawn) + moved(x - 1000, y, drawn) + moved(x + 1000, y, drawn);
    });
  // This is the same mixture that paintSky puts below the horizon.
  const middle = mixColors(light, shade, 0.5);
  return (
    row(7, 150, 230, light, middle) +
    row(6, 205, 260, light, middle) +
    box(0, 215, 1000, 85, 0, { fill: middle }) +
    row(6, 265, 240, `${light}/.8`, middle) +
    // The clouds sink into the fog, without an edge.
    box(0, 225, 1000, 62, 0, { fill: down(`${middle}/0`, middle) }) +
    box(0, 286, 1000, 14, 0, { fill: middle })
  );
};

/** The pictures of all skies and clouds, by their paths. */
export const skyPictures: Readonly<Record<string, Drawing>> = Object.fromEntries(
  namesOf(skies).flatMap((name) => [
    [skyPicture(name), { width: 1000, height: 1000, pixels: 1024, body: paintSky(skies[name]) }],
    [cloudPicture(name), { width: 1000, height: 300, pixels: 1024, body: paintClouds(skies[name]), isLayer: true }],
  ]),
);
