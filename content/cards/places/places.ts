/** The backdrops of the cards, by their worlds. */
import { mirrored, moved } from '../../art/svg';
import type { World } from '../cards';
import * as magic from './magic';
import * as outdoors from './outdoors';
import { type Place, type Space, sky } from './space';

export const places: Readonly<Record<World, Place>> = { ...outdoors, ...magic };

/** Only the sky, for small pictures. */
export function skyOf(world: World, look: number, space: Space): string {
  const { skies } = places[world];
  return sky(space, skies[look % skies.length]!);
}

/** Each world has three lights and two sides, so that its six cards all look different. */
export function backdrop(world: World, look: number, space: Space): string {
  const { skies, draw } = places[world];
  const scene = skyOf(world, look, space) + draw(space);
  return look < skies.length ? scene : moved(space.width, 0, mirrored(scene));
}
