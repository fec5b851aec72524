/** Draws a figure, about 300 pixels tall above 0, 0. */
import type { AnimationEntry, BoneKeys, SlotKeys } from '../../src/platform/skeleton/skeletonFile';
import { group } from '../art/svg';
import type { Puppet } from './puppet';

/** A moment of one of its animations, in seconds. */
interface Moment {
  readonly animation: string;
  readonly time: number;
}

type Key = readonly [time: number, ...values: unknown[]];
/** The last key up to a time. */
const keyAt = <Keys extends Key>(keys: readonly Keys[] | undefined, time: number): Keys | undefined =>
  keys?.findLast(([start]) => start <= time + 0.001);
/** The values between two keys. */
function valuesAt(keys: BoneKeys['move' | 'rotate'], time: number): readonly number[] | undefined {
  const from = keyAt<readonly [number, ...unknown[]]>(keys, time) as readonly number[] | undefined;
  const to = (keys as readonly (readonly number[])[] | undefined)?.find(([start]) => start! > time) ?? from;
  if (!from || !to) return undefined;
  const share = to === from ? 0 : (time - from[0]!) / (to[0]! - from[0]!);
  return from.slice(1).map((value, i) => value + (to[i + 1]! - value) * share);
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
    const [turn = 0] = valuesAt(keys.rotate, time) ?? [];
    const [moveX = 0, moveY = 0] = valuesAt(keys.move, time) ?? [];
    const [growX = 1, growY = 1] = valuesAt(keys.scale, time) ?? [];
    const place = `translate(${x + moveX} ${y + moveY}) rotate(${rotation + turn})`;
    return hang(parent, group({ transform: `${place} scale(${scaleX * growX} ${scaleY * growY})` }, drawing));
  };
  const shownIn = (name: string, show: string | null | undefined) => {
    const keys: SlotKeys = animation?.slots?.[name] ?? {};
    const key = keyAt(keys.show, time);
    return key ? key[1] : show;
  };
  return slots
    .map(({ name, bone, show }) => {
      const picture = shownIn(name, show);
      return hang(bone, picture === null ? '' : (drawings[picture ?? name] ?? ''));
    })
    .join('');
}
