/** Draws a figure with its limbs at rest, about 300 pixels tall above 0, 0. */
import { group } from '../art/svg';
import type { Puppet } from './puppet';

export function drawAtRest(puppet: Puppet): string {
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
