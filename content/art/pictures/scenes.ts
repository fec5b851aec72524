/** Painted backgrounds, as large as the largest screen: "res/ui/scene/NAME.jpg". */
import { palaceGarden, palaceHall, sunDunes, sunTemple } from '../../houses/kingdoms';
import { beach, castleHall, fair, night as nightPark, schoolyard, snow, street, theatre } from '../../houses/places';
import type { Backdrop } from '../../houses/rooms';
import { tones } from '../../kit/theme/color';
import { heart, pale, star } from '../motifs';
import { FULL_SCREEN, H, type Picture, TOP, W } from '../picture';
import { pleats, swag } from '../scenes/furniture';
import { phoneDesk } from '../scenes/phoneDesk';
import { bakery, classroom, workshop } from '../scenes/places';
import { garden, page } from '../scenes/scenes';
import { starTent } from '../scenes/sealPlaces';
import { box, each, moved, scaled } from '../svg';

const scene = (name: string, draw: () => string): Picture => ({
  path: `res/ui/scene/${name}.jpg`,
  ...FULL_SCREEN,
  draw,
  // The page has no sharp edge.
  isSoft: name === 'page',
});

/** A place from the houses, enlarged. Its floor starts at the height of the actors' knees. */
const place = (draw: Backdrop) => () => {
  const scale = 1.75;
  const ground = H / 2 + 210;
  return scaled(scale, draw(W / scale, H / scale, ground / scale));
};

/** A theatre with a valance, from which stars and hearts hang. */
function festiveTheatre(): string {
  const { gold, pink, rose } = tones;
  const hanging = (x: number, length: number, sign: string) =>
    box(x - 1.5, TOP, 3, length, 0, { fill: '#fff', opacity: 0.8 }) + moved(x, TOP + length, sign);
  const golden = star(0, 0, 44, { fill: pale(gold), stroke: '#fff', 'stroke-width': 9 });
  const pinkHeart = heart(0, 0, 36, { fill: pale(pink), stroke: '#fff', 'stroke-width': 12 });
  return (
    place(theatre)() +
    each([150, 104, 136, 104, 150], (length, index) =>
      hanging(212 + 86 * index, length, index % 2 ? pinkHeart : golden),
    ) +
    pleats(W, TOP + 2, rose) +
    swag(W, TOP - 26, 6, 54, rose)
  );
}

const SCENES = {
  bakery,
  classroom,
  garden,
  page,
  phoneDesk,
  tent: starTent,
  workshop,
  ballroom: place(castleHall('candy')),
  beach: place(beach),
  dunes: place(sunDunes),
  fair: place(fair),
  palace: place(palaceGarden),
  palaceHall: place(palaceHall),
  schoolyard: place(schoolyard),
  snow: place(snow),
  starryPark: place(nightPark),
  street: place(street),
  sunTemple: place(sunTemple),
  theatre: festiveTheatre,
};
export type SceneName = keyof typeof SCENES;

export default Object.entries(SCENES).map(([name, draw]) => scene(name, draw)) satisfies Picture[];
