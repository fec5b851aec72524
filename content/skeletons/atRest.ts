/** Draws a figure, about 300 pixels tall above 0, 0. */
import type { AnimationEntry, BoneKeys, SlotKeys } from '../../src/platform/skeleton/skeletonFile';
import { group } from '../art/svg';
import { mix } from '../models/shape/numbers';
import type { Puppet } from './puppet';

/** A moment of one of its animations, in seconds. */
export interface Moment {
  readonly animation: string;
  readonly time: number;
}

/** A key counts from slightly before its time, because times are rounded. */
const EARLY = 0.001;
/** The values between two keys; none before the first one. */
function valuesAt(keys: BoneKeys['move' | 'rotate'] = [], time: number): readonly number[] {
  // A key may end with the name of its ease, which nobody reads here.
  const numbers = keys as readonly (readonly number[])[];
  const from = numbers.findLast(([start]) => start! <= time + EARLY);
  if (!from) return [];
  const to = numbers.find(([start]) => start! > time);
  const share = to ? (time - from[0]!) / (to[0]! - from[0]!) : 0;
  return from.slice(1).map((value, i) => mix(value, (to ?? from)[i + 1]!, share));
}

/** The figure with its limbs at rest, or as it is at a given moment. */
export function drawAtRest(puppet: Puppet, moment?: Moment): string {
  const { bones, slots, drawings, animations } = puppet.make();
  const animation: AnimationEntry | undefined = animations.find(({ name }) => name === moment?.animation);
  const time = moment?.time ?? 0;
  const hang = (name: string | undefined, drawing: string): string => {
    const bone = bones.find((each) => each.name === name);
    if (!bone) return drawing;
    const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, parent } = bone;
    const keys: BoneKeys = animation?.bones?.[bone.name] ?? {};
    const [turn = 0] = valuesAt(keys.rotate, time);
    const [moveX = 0, moveY = 0] = valuesAt(keys.move, time);
    const [growX = 1, growY = 1] = valuesAt(keys.scale, time);
    const place = `translate(${x + moveX} ${y + moveY}) rotate(${rotation + turn})`;
    return hang(parent, group({ transform: `${place} scale(${scaleX * growX} ${scaleY * growY})` }, drawing));
  };
  const shownIn = (name: string, show: string | null | undefined) => {
    const keys: SlotKeys = animation?.slots?.[name] ?? {};
    const key = keys.show?.findLast(([start]) => start <= time + EARLY);
    return key ? key[1] : show;
  };
  return slots
    .map(({ name, bone, show }) => {
      const picture = shownIn(name, show);
      return hang(bone, picture === null ? '' : (drawings[picture ?? name] ?? ''));
    })
    .join('');
}
