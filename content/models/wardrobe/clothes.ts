/** Dresses, each in some colours. */
import { type ClothColour } from '../clothes/colours';
import { skirtRoute } from './swing';
import { lines, surfaces } from '../file/surfaces';
import { type ModelView, type PictureView, type Style, type Wear, worth } from './wear';

export const dresses = { petals: 'pink' } as const satisfies Record<string, ClothColour>;
export type Dress = keyof typeof dresses;

export const dressFile = (dress: Dress) => `res/model/clothes/${dress}.lh`;
export const dressPicture = (dress: Dress, colour: ClothColour) => `res/texture/clothes/${dress}_${colour}.webp`;
export const skinUnder = (dress: Dress) => `res/texture/skin/${dress}.webp`;

function clothes(id: string, name: string, dress: Dress, colour: ClothColour, stars: number, first: Style, second: Style, price?: readonly [string, number]): Wear & { dress: Dress; colour: ClothColour } {
  const model: ModelView = {
    id: `dress_${dress}_${colour}`,
    file: dressFile(dress),
    surfaces: [surfaces.cloth, lines.cloth],
    swing: { route: skirtRoute, reach: 0.03, spheres: [0.045, 0.04, 0.036] },
  };
  const pictures = [0, 1].map((slot): PictureView => ({ id: `${model.id}_${slot}`, picture: dressPicture(dress, colour), on: model.id, slot }));
  const skin = skinUnder(dress);
  return {
    id,
    name,
    type: 12,
    dress,
    colour,
    views: [model, ...(colour === dresses[dress] ? [] : pictures)],
    more: { ...worth(stars, first, second, price), bodyTextures: [skin, skin] },
  };
}

export const dressParts = [
  clothes('12001', '花瓣公主裙', 'petals', 'pink', 1, 'sweet', 'cute'),
  clothes('12002', '薄荷花瓣裙', 'petals', 'mint', 2, 'fresh', 'sweet', ['1001', 1500]),
];
