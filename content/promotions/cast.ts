/** People and things for posters. Each has its foot at x, y of the poster, and this height. */
import { emoji } from '../art/items/emoji';
import { type Drawing, stuck } from '../art/items/sticker';
import { HOUSE_FRONTS } from '../art/scenes/town/houses';
import { FOOT } from '../art/scenes/town/plan';
import { photo } from '../art/services/pieces';
import { at, effect, group, mirrored } from '../art/svg';
import { type PlaythingName, playthings } from '../houses/playthings/all';
import { finished } from '../houses/playthings/finish';
import { type ThemeName, themes } from '../houses/themes';
import { drawAtRest, type Moment } from '../skeletons/atRest';
import type { Puppet } from '../skeletons/puppet';

export type Cast = () => string;
type Spot = readonly [x: number, y: number, height: number];

/** A white rim and a shadow, as if cut out with scissors. */
const cutOut = effect(
  'cut-out',
  (id) =>
    `<filter id="${id}" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">` +
    '<feMorphology in="SourceAlpha" operator="dilate" radius="3" result="wide"/>' +
    '<feGaussianBlur in="wide" stdDeviation="0.8" result="soft"/>' +
    '<feFlood flood-color="#fff"/><feComposite in2="soft" operator="in" result="rim"/>' +
    '<feGaussianBlur in="wide" stdDeviation="7"/><feOffset dy="6" result="drop"/>' +
    '<feFlood flood-color="#5a3aa0" flood-opacity="0.4"/><feComposite in2="drop" operator="in" result="shadow"/>' +
    '<feMerge><feMergeNode in="shadow"/><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter>',
);

/** Puts a drawing that stands on 0, 0 and is `tall` at its spot. A negative height mirrors it. */
const put = ([x, y, height]: Spot, tall: number, drawing: string, turn = 0) =>
  at(x, y, Math.abs(height) / tall, turn, height < 0 ? mirrored(drawing) : drawing);

/** A photograph of these proportions. */
const photograph =
  (file: string, aspect: number, spot: Spot, turn?: number): Cast =>
  () =>
    group(
      { filter: cutOut },
      put(spot, 100, photo(`content/taken/${file}`, -50 * aspect, -100, 100 * aspect, 100), turn),
    );

// The numbers are contract indexes, suits, and so on.

/** A character from head to foot. */
export const role = (character: number, spot: Spot, turn?: number) =>
  photograph(`res/icon/character/large/${character}.png`, 0.7, spot, turn);
/** A character down to her waist or knees. The title covers the end of the picture. */
export const bust = (character: number, spot: Spot) => photograph(`busts/${character}.png`, 1, spot);
/** A model in one of the suits. */
export const model = (suit: number, spot: Spot, turn?: number) =>
  photograph(`res/icon/suitPosed/${suit}.png`, 0.7, spot, turn);
export const pet = (id: number, spot: Spot) => photograph(`res/icon/pet/${id}.png`, 1, spot);
/** One of the partners, down to the knees. */
export const partner = (id: number, spot: Spot, turn?: number) =>
  photograph(`res/icon/partner/${id}.png`, 424 / 352, spot, turn);
/** Two friends who act together, down to their knees. */
export const pair = (id: number, spot: Spot) => photograph(`res/icon/pair/${id}.png`, 424 / 580, spot);

/** Something that the doll can wear or hold, such as a staff. */
export const part = (id: string, spot: Spot, turn?: number) => photograph(`res/icon/part/${id}.png`, 1, spot, turn);

/** A figure of `content/skeletons/spine`, at one moment of a motion. */
export const child =
  (figure: Puppet, spot: Spot, moment?: Moment): Cast =>
  () =>
    group({ filter: cutOut }, put(spot, 300, drawAtRest(figure, moment)));
/** A plaything of the houses. */
export const toy =
  (name: PlaythingName, spot: Spot, theme: ThemeName): Cast =>
  () => {
    const { height, looks } = playthings[name];
    return put(spot, height, finished(looks[0]!(themes[theme])));
  };
/** A house of the map. */
export const house =
  (name: keyof typeof HOUSE_FRONTS, spot: Spot): Cast =>
  () =>
    group({ filter: cutOut }, put(spot, FOOT.y, HOUSE_FRONTS[name]()));
/** A sticker around x, y, from the icon set or drawn for this. */
export const sign = (drawing: string | Drawing, [x, y, size]: Spot, turn = 0): Cast => {
  const draw = typeof drawing === 'string' ? emoji(drawing) : drawing;
  return () => stuck(draw, x, y, size, turn);
};
/** A thing of the icon set in a cloud around x, y: somebody on the left thinks of it. */
export const thought = (name: string, spot: Spot): Cast =>
  sign(() => emoji('thought-balloon')() + at(5, -8, 0.52, 0, emoji(name)()), spot);
