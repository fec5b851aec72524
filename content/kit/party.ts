/** What is behind the happiest moments, in which the player gets something. */
import { middle } from './buttons';
import { backdrop, box, type Extra, holding, image, make, turning, type ViewNode, wholeScreen } from './node';
import { mask, panel } from './pieces';
import { screen } from './theme/metrics';

const party = (name: string) => `res/ui/party/${name}`;

/** Beams that reach beyond every corner, however they are turned. */
const BEAMS = 1560;

const scene = (lift: number): readonly ViewNode[] => [
  backdrop(party('sky.jpg')),
  turning(image(party('beams.png'), { ...middle, centerX: 0, centerY: -lift, width: BEAMS, height: BEAMS }), 60),
  image(party('garland.png'), { centerX: 0, top: 0 }),
  image(party('feast.png'), { name: 'feast', centerX: 0, bottom: 0 }),
];

/**
 * A mask that hides what is behind it with a party: sky, beams, flags above, and presents and friends below. The prize
 * stands `lift` above its middle.
 */
export const celebration = (lift = 0): ViewNode =>
  make('Image', { name: 'mask', width: screen.width, height: screen.height }, scene(lift));

/** A mask with the same party for panels that also tell of a defeat. Code hides the party, which has this name. */
export const maskWithParty = (name: string, lift: number): ViewNode =>
  holding(mask(), [box({ name, ...wholeScreen }, scene(lift))]);

/** Light with stars and hearts round it, behind the prize itself. Code turns one that has a name. */
export const halo = (extra: Extra): ViewNode => {
  const light = image(party('halo.png'), { ...middle, ...extra });
  return extra.name ? light : turning(light, 40);
};

/** The card below a prize, which says what it is. */
export const prizeCard = (width: number, height: number, extra: Extra, children: readonly ViewNode[]): ViewNode =>
  panel('card_gold', { width, height, ...extra }, children);
