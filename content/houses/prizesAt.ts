/** Puts the things that can be won, and their materials, into their houses. */
import { givesMaterial, sound, sparks, wobble } from './deeds';
import { gifts, type MaterialName, materials, playthingOf, prizes } from './prizes';
import { type Manners, type Spot, type Thing, thing } from './scene';

/** What a thing is, and how it gets into the house. */
const nodes: Record<string, { thing: (at: Spot) => Thing; follows?: string | undefined }> = {};
for (const { brings, replaces } of prizes) {
  const old = Object.entries(replaces?.nodes ?? {});
  for (const [name, what] of old) nodes[name] = { thing: (at) => thing(what, at) };
  Object.entries(brings).forEach(([name, what], index) => {
    nodes[name] = { thing: (at) => thing(what, at, { comesLater: true }), follows: (old[index] ?? old[0])?.[0] };
  });
}
for (const house of Object.values(gifts)) {
  if (!('specials' in house)) continue;
  const { present, brings } = house.specials;
  nodes[present] = { thing: (at) => thing('present', at) };
  for (const [name, [what, lockedByAd]] of Object.entries(brings)) {
    nodes[name] = { thing: (at) => thing(what, at, { comesLater: true, lockedByAd }) };
  }
}

/**
 * Things by the names of their nodes, each in its place and possibly with its own behaviour. A thing that later
 * replaces another is put in the same place.
 */
export function prizesAt(
  places: Readonly<Record<string, Spot | readonly [at: Spot, manners: Manners]>>,
): Record<string, Thing> {
  const things: Record<string, Thing> = {};
  for (const [name, place] of Object.entries(places)) {
    const [at, manners] = isSpot(place) ? [place, {}] : place;
    const node = nodes[name];
    if (!node) throw new Error(`"${name}" is not a prize`);
    things[name] = { ...node.thing(at), ...manners };
    for (const [later, { follows, thing }] of Object.entries(nodes)) {
      if (follows === name && !(later in places)) things[later] = thing(at);
    }
  }
  return things;
}
const isSpot = (place: Spot | readonly [Spot, Manners]): place is Spot => 'in' in place || typeof place[0] === 'number';

/** A material for the merging machine. It can be found as soon as the machine is open. */
export const materialAt = (name: MaterialName, at: Spot): Thing =>
  thing(playthingOf(name), at, {
    drags: false,
    tap: [sound('zlvsd_11'), sparks(30, 1), givesMaterial(materials[name].id), wobble],
  });
