/** Painted backgrounds, as large as the largest screen: "res/ui/scene/NAME.jpg". */
import { palaceGarden, palaceHall, sunDunes, sunTemple } from '../../houses/kingdoms';
import {
  type Backdrop,
  beach,
  castleHall,
  fair,
  night as nightPark,
  schoolyard,
  snow,
  street,
  theatre,
} from '../../houses/places';
import { screen } from '../../kit/theme/metrics';
import type { Picture } from '../picture';
import { bakery, classroom, night, workshop } from '../scenes/places';
import { bedroom, garden, page, vanity } from '../scenes/scenes';
import { starTent } from '../scenes/sealPlaces';
import { at } from '../svg';

const scene = (name: string, draw: () => string): Picture => ({
  path: `res/ui/scene/${name}.jpg`,
  width: screen.maxWidth,
  height: screen.maxHeight,
  draw,
  // The page has no sharp edge.
  isSoft: name === 'page',
});

/** A place from the houses, enlarged. Its floor begins where actors have their knees. */
const place = (draw: Backdrop) => () => {
  const scale = 1.75;
  const ground = screen.maxHeight / 2 + 210;
  return at(0, 0, scale, 0, draw(screen.maxWidth / scale, screen.maxHeight / scale, ground / scale));
};

const SCENES = {
  bakery,
  bedroom,
  classroom,
  garden,
  night,
  page,
  tent: starTent,
  vanity,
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
  theatre: place(theatre),
};
export type SceneName = keyof typeof SCENES;

export default Object.entries(SCENES).map(([name, draw]) => scene(name, draw)) satisfies Picture[];
