/**
 * Toys are playthings that move while somebody sits in them or plays with them. In a house they are 2D figures, so that
 * they also move in houses that follow the trigger table. Each needs a file such as
 * content/skeletons/spine/toy_swing_sun.ts.
 */
import { at } from '../art/svg';
import { type BonePose, boneKeys } from '../skeletons/keys';
import type { Puppet, PuppetParts } from '../skeletons/puppet';
import { type PlaythingName, playthings } from './playthings/all';
import { finished } from './playthings/finish';
import type { Plaything } from './playthings/plaything';
import { type ThemeName, themes } from './themes';

/** The figure of a toy in a theme. */
export const toyFigure = (name: PlaythingName, theme: ThemeName) => `toy_${name}_${theme}`;

/** Toys are drawn with fewer pixels than people, because nobody looks at them as closely. That halves their sheets. */
const FINENESS = 0.7;

/** A figure that sits on one of these bones turns with it. */
const SEATS = ['shenti', 'tou', 'toufa'];
export const seatBone = (places: object, place: string) => SEATS[Object.keys(places).indexOf(place)] ?? place;

export const toy = (name: PlaythingName, theme: ThemeName): Puppet => ({
  opening: 'idle',
  make: () => makeToy(playthings[name], theme),
});

function makeToy({ places = {}, life }: Plaything, theme: ThemeName): PuppetParts {
  if (!life) throw new Error('Only a plaything with "life" can be a toy');
  const { seconds } = life;
  const layers = life.layers.map((layer, index) => ({ ...layer, name: `layer${index}` }));
  const bones = layers.map(({ name, about: [x, y] = [0, 0] }) => ({
    name,
    x,
    y,
    scaleX: 1 / FINENESS,
    scaleY: 1 / FINENESS,
  }));
  const seats = Object.entries(places).map(([place, { x, y, height }]) => {
    const carrier = layers.find(({ carries }) => carries?.includes(place));
    const [left, up] = carrier?.about ?? [0, 0];
    const scale = carrier ? FINENESS : 1;
    const foot = { x: (x - left) * scale, y: (y + height / 2 - up) * scale, rotation: -90 };
    return { name: seatBone(places, place), ...(carrier && { parent: carrier.name }), ...foot };
  });
  const poseAt = (phase: number) =>
    Object.fromEntries(
      layers.flatMap(({ name, moves }): [string, BonePose][] => (moves ? [[name, moves(phase)]] : [])),
    );
  const sparks = layers.filter(({ isSpark }) => isSpark);
  const animation = (animationName: string, isMoving: boolean) => ({
    name: animationName,
    duration: seconds,
    bones: isMoving ? boneKeys(seconds, poseAt) : {},
    slots: Object.fromEntries(sparks.map(({ name }) => [name, { show: [[0, isMoving ? name : null] as const] }])),
  });
  return {
    bones: [...bones, ...seats],
    slots: layers.map(({ name, isSpark }) => ({ name, bone: name, ...(isSpark && { show: null }) })),
    drawings: Object.fromEntries(
      layers.map(({ name, draw, about: [x, y] = [0, 0] }) => [
        name,
        at(-x * FINENESS, -y * FINENESS, FINENESS, 0, finished(draw(themes[theme]))),
      ]),
    ),
    // "nudge" is played once; then the toy continues with one of the others.
    animations: [animation('idle', false), animation('play', true), animation('nudge', true)],
  };
}
