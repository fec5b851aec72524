/** What is sewn, forged and folded for her, each design in some colours. */
import { lines, type SurfaceName, surfaces } from '../file/surfaces';
import { type ClothColour } from '../sewing/colours';
import { partPlaces } from './places';
import { skirtRoute } from './swing';
import { type ModelView, type PictureView, type Style, type Swing, type Wear, worth } from './wear';

interface DesignInfo {
  readonly type: number;
  /** Folder of its source below `designs`. */
  readonly folder: string;
  /** Of the file itself; other colours come as pictures. */
  readonly colour: ClothColour;
  readonly surfaces: readonly SurfaceName[];
  readonly swing?: Swing;
}

const skirt: Swing = { route: skirtRoute, reach: 0.03, spheres: [0.045, 0.04, 0.036] };
const dress = (colour: ClothColour): DesignInfo => ({ type: 12, folder: 'dresses', colour, surfaces: ['cloth'], swing: skirt });
/** Others by their folder. */
const worn =
  (type: number, folder: string) =>
  (colour: ClothColour, ...list: SurfaceName[]): DesignInfo => ({ type, folder, colour, surfaces: list.length ? list : ['cloth'] });
const headwear = worn(7, 'headwear');
const earrings = worn(9, 'earrings');
const necklace = worn(10, 'necklaces');
const gloves = worn(11, 'gloves');
const wings = worn(13, 'wings');
const shoes = worn(14, 'shoes');
const prop = worn(15, 'props');

export const designs = {
  petals: dress('pink'),
  gown: dress('lilac'),
  sailor: dress('sky'),
  tutu: dress('pink'),
  mermaid: dress('mint'),
  hanfu: dress('rose'),
  qipao: dress('rose'),
  pinafore: dress('sky'),
  coat: dress('rose'),
  starlight: { ...dress('night'), surfaces: ['cloth', 'sheer'] },
  candy: dress('pink'),
  lace: dress('lilac'),
  jacket: dress('lilac'),
  robe: dress('pink'),

  crown: headwear('pink', 'gold', 'gem'),
  wreath: headwear('pink'),
  ribbon: headwear('rose'),
  kitten: headwear('pink'),
  tiara: headwear('sky', 'silver', 'gem'),
  sunhat: headwear('pink'),
  veil: headwear('white', 'cloth', 'sheer'),
  hairpin: headwear('rose', 'gold', 'gem'),
  turban: headwear('pink'),

  pearls: earrings('white', 'gold', 'gem'),
  hearts: earrings('rose', 'gold', 'gem'),
  stars: earrings('sky', 'gold', 'gem'),
  hoops: earrings('mint', 'gold', 'gem'),
  blossoms: earrings('pink', 'gold', 'cloth'),
  moons: earrings('lilac', 'gold', 'gem'),
  cherries: earrings('rose'),

  pearlString: necklace('white', 'gem'),
  heartPendant: necklace('rose', 'gold', 'gem'),
  bowChoker: necklace('rose'),
  jewelCollar: necklace('sky', 'gold', 'gem'),
  flowerLei: necklace('pink'),
  scarf: necklace('sky'),
  starChoker: necklace('lilac', 'gold'),

  opera: gloves('white'),
  lacy: gloves('white'),
  bangles: gloves('mint', 'gold', 'gem'),
  wristBows: gloves('pink'),
  mittens: gloves('rose'),
  starChain: gloves('sky', 'gold', 'gem'),

  fairy: wings('pink', 'sheer'),
  butterfly: wings('sky', 'sheer'),
  dragonfly: wings('mint', 'sheer'),
  angel: wings('white'),
  imp: wings('lilac', 'sheer'),
  backBow: wings('rose'),
  crystal: wings('sky', 'gem'),

  slippers: shoes('pink'),
  boots: shoes('lilac'),
  maryJanes: shoes('rose'),
  glass: shoes('sky', 'gem'),
  sneakers: shoes('mint'),
  sandals: shoes('sun'),
  furBoots: shoes('rose'),
  stockings: shoes('pink'),

  starStaff: prop('pink', 'gold', 'gem', 'cloth'),
  moonStaff: prop('lilac', 'gold', 'gem', 'cloth'),
  heartStaff: prop('rose', 'gold', 'gem', 'cloth'),
  snowStaff: prop('sky', 'gold', 'gem', 'cloth'),
  flowerStaff: prop('pink', 'gold', 'cloth'),
  crystalStaff: prop('mint', 'gold', 'gem', 'cloth'),
  bookStaff: prop('rose', 'gold', 'cloth'),
  sunStaff: prop('sun', 'gold', 'gem', 'cloth'),
  candyStaff: prop('pink', 'gold', 'gem', 'cloth'),
  parasol: prop('lilac'),
  bouquet: prop('pink'),
  balloons: prop('pink', 'gem', 'cloth'),
  lantern: prop('rose'),
  fan: prop('mint'),
} satisfies Record<string, DesignInfo>;
export type DesignName = keyof typeof designs;
export const designNames = Object.keys(designs) as DesignName[];

export const designFile = (name: DesignName) => `res/model/wear/${name}.lh`;
export const designPicture = (name: DesignName, colour: ClothColour) => `res/texture/wear/${name}_${colour}.webp`;
/** Her skin with the shadow of a dress. */
export const skinPicture = (name: DesignName) => `res/texture/skin/${name}.webp`;

export interface SewnPart extends Wear {
  readonly design: DesignName;
  readonly colour: ClothColour;
}

type Look = readonly [stars: number, first: Style, second: Style];

export function sewnPart(
  id: string,
  name: string,
  design: DesignName,
  colour: ClothColour,
  look: Look,
  price?: readonly [item: string, count: number],
): SewnPart {
  const info: DesignInfo = designs[design];
  const slots = info.surfaces.map((surface) => surfaces[surface]);
  // Clear film has no dark line round it.
  if (info.surfaces.some((surface) => surface !== 'sheer')) slots.push(lines.cloth);
  const model: ModelView = { id: `${design}_${colour}`, file: designFile(design), surfaces: slots, swing: info.swing };
  const pictures = slots.map(
    (_, slot): PictureView => ({ id: `${model.id}_${slot}`, picture: designPicture(design, colour), on: model.id, slot }),
  );
  const skin = skinPicture(design);
  return {
    id,
    name,
    type: info.type,
    design,
    colour,
    views: colour === info.colour ? [model] : [model, ...pictures],
    more: { ...worth(...look, price), ...(info.type === 12 && { bodyTextures: [skin, skin] }) },
  };
}
export const holderOf = (design: DesignName) => partPlaces[designs[design].type]?.attachNode;
