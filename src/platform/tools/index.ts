/** For developers' tools only. */
import type { Armature } from '../skeleton/Armature';

declare module '../events' {
  interface NodeEvents {
    /** `stage`: before every `click`, even if a node stops it. */
    tap: PointerInput;
    rightclick: PointerInput;
    /** `Slider`, `CheckBox`, `TabBar`: the player has changed the value. */
    change: void;
  }
}

/** The current pose and how many there are, at the figure's `cacheRate`. */
export function poseOf(armature: Armature): { readonly index: number; readonly total: number } {
  return armature.frame;
}

export { debugTools } from './debugTools';
export { LineSprite3D } from './LineSprite3D';
export { SocketClient } from './SocketClient';
export { type ShaderVariant, shaderDebug } from './shaderDebug';
export { CheckBox, Slider, TabBar } from './widgets';
