/** Draws a scene as it stands at the start, with its figures. */
import type { NodeRecord } from '../../../src/features/rolehouse/scene/NodeRecord';
import pictures from '../../art/pictures/houses';
import { at, moved } from '../../art/svg';
import { allSkeletons, isPuppet } from '../../skeletons/all';
import { drawAtRest, type Moment } from '../../skeletons/atRest';
import type { Puppet } from '../../skeletons/puppet';
import type { BuiltScene } from '../scenes';

const puppets = new Map<string, Puppet>(
  (await allSkeletons()).flatMap(({ id, source }) => (isPuppet(source) ? [[`${id}.sk`, source]] : [])),
);
const sprites = new Map(pictures.map((picture) => [picture.path, picture]));

export function drawScene({ record, triggers }: Pick<BuiltScene, 'record' | 'triggers'>): string {
  /** Things whose foot is lower are in front, unless they have their own layer. */
  const orderOf = ({ comData, pos }: NodeRecord) => {
    if (!('partId' in comData)) return 0;
    const [verb, layer] = triggers[comData.partId]?.initEvent ?? [];
    return verb === 'setOrder' ? Number(layer) : pos[1];
  };
  const draw = ({ comData, visible = true, pos, pivot, scl, child }: NodeRecord): string => {
    if (!visible) return '';
    const sprite = 'sprites' in comData && comData.sprites[comData.spriteIndex];
    const puppet = 'spine' in comData && puppets.get(comData.spine.res);
    const own = sprite ? sprites.get(`res/house/${sprite}`)!.draw() : puppet ? drawAtRest(puppet) : '';
    const below = child.toSorted((a, b) => orderOf(a) - orderOf(b)).map(draw);
    return at(pos[0], pos[1], scl[0], 0, moved(-pivot[0], -pivot[1], own, ...below));
  };
  return draw(record);
}

/** A figure of content/skeletons, about 300 pixels tall above 0, 0. */
export const drawFigure = (id: string, moment?: Moment) => drawAtRest(puppets.get(`${id}.sk`)!, moment);
