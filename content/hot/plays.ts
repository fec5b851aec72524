/** The games of the hub's button "好玩", by the names of their buttons. */
import { gala } from '../art/scenes/gala';
import { lanternSky } from '../art/scenes/lanternSky';
import { beach } from '../houses/places';
import { bust, sign } from '../promotions/cast';
import { outdoors, type Poster, scene } from '../promotions/poster';
import { posters } from '../promotions/posters';
import { toyStory } from './activities';

export const hotPlays = {
  FashionShow3: {
    title: '舞会公主',
    tone: 'rose',
    place: scene(lanternSky, 0.66, 130),
    cast: [bust(27, [250, 640, 590]), sign('red-paper-lantern', [92, 250, 110]), sign('fireworks', [414, 260, 104])],
  },
  FashionShow: posters.PanelActiveFashionShow,
  SummerParkour: {
    title: '仙子暑假',
    tone: 'sky',
    place: outdoors(beach, 420),
    cast: [
      bust(34, [250, 640, 590]),
      sign('beach-with-umbrella', [92, 260, 120]),
      sign('soft-ice-cream', [414, 270, 104]),
    ],
  },
  FashionShow4: {
    title: '你搭我猜',
    tone: 'lilac',
    place: scene(gala, 0.66, 110),
    cast: [bust(24, [250, 640, 590]), sign('thinking-face', [92, 250, 110], -8), sign('dress', [414, 260, 104], 10)],
  },
  Story: toyStory,
} satisfies Record<string, Poster>;
