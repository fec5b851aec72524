/** The card game's paths, which are pictures on top of each other, and the places of its strong opponents. */
import { WAY, wayPicture } from '../../../src/features/card/paths/way';
import { namesOf } from '../../pipeline/namesOf';
import { ways } from '../journeys/ways';
import { FULL_SCREEN, type Picture } from '../picture';
import { lotusLake, sealHall, snowVillage, starStage } from '../scenes/bossPlaces';
import { lanternSky } from '../scenes/lanternSky';

const wayPictures = namesOf(ways).flatMap((way) =>
  ways[way].map(
    (draw, index): Picture => ({
      path: wayPicture(way, index),
      width: WAY.width,
      height: WAY.row * WAY.rowsInPicture,
      draw,
    }),
  ),
);
const places = { lotus: lotusLake, special: starStage, seal: sealHall, winter: snowVillage, lanterns: lanternSky };

export default [
  ...wayPictures,
  ...Object.entries(places).map(
    ([name, draw]): Picture => ({
      path: `res/ui/card_way/place_${name}.jpg`,
      ...FULL_SCREEN,
      draw,
    }),
  ),
];
