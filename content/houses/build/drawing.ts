/** Draws a scene as it stands at the start, with its figures. */

import type { NodeRecord } from '../../../src/features/rolehouse/scene/NodeRecord';
import pictures from '../../art/pictures/houses';
import { at, group } from '../../art/svg';
import { allSkeletons, isPuppet } from '../../skeletons/all';
import type { Puppet } from '../../skeletons/puppet';

/** Draws one sprite of the scene by its path below "res/house/". */
type DrawSprite = (path: string) => string;

const puppets = new Map<string, Puppet>(
  (await allSkeletons()).flatMap(({ id, source }) => (isPuppet(source) ? [[`${id}.sk`, source] as const] : [])),
);

function drawNode(record: NodeRecord, drawSprite: DrawSprite): string {
  const { comData, visible = true, pos, pivot, scl, child } = record;
  if (!visible) return '';
  const sprite = 'sprites' in comData ? comData.sprites[comData.spriteIndex] : undefined;
  const puppet = 'spine' in comData ? puppets.get(comData.spine.res) : undefined;
  // Things that stand lower are in front, as in the game.
  const below = child.toSorted((a, b) => ('partId' in a.comData && 'partId' in b.comData ? a.pos[1] - b.pos[1] : 0));
  return at(
    pos[0],
    pos[1],
    scl[0],
    0,
    at(
      -pivot[0],
      -pivot[1],
      1,
      0,
      sprite ? group({}, drawSprite(sprite)) : '',
      puppet ? drawPuppet(puppet) : '',
      ...below.map((each) => drawNode(each, drawSprite)),
    ),
  );
}

/** The figure with its limbs at rest. */
function drawPuppet(puppet: Puppet): string {
  const { bones, slots, drawings } = puppet.make();
  const hang = (name: string | undefined, drawing: string): string => {
    const bone = bones.find((each) => each.name === name);
    if (!bone) return drawing;
    const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, parent } = bone;
    const transform = `translate(${x} ${y}) rotate(${rotation}) scale(${scaleX} ${scaleY})`;
    return hang(parent, group({ transform }, drawing));
  };
  return slots.map(({ name, bone, show }) => hang(bone, show === null ? '' : (drawings[show ?? name] ?? ''))).join('');
}

const byPath = new Map(pictures.map((picture) => [picture.path, picture]));
export const drawScene = (record: NodeRecord) =>
  drawNode(record, (path) => byPath.get(`res/house/${path}`)?.draw() ?? '');
