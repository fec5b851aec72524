/** The frame for films in which five keys break a seal. They wait in a panel, and each key leads to the next wait. */
import { type Acts, type Doll, type Prop, type Shot, shot } from '../language';

/** The frames at which the waits start, by the number of keys, and those at which the keys do their magic. */
const FIRST = 211;
const EVERY = 285;
/** How many frames the camera stays close before it returns to its place. */
const NEAR = 42;

export interface Breaking {
  /** What the camera looks at while the film waits. */
  readonly seal: Prop | Doll | (Prop | Doll)[];
  /** What is there from the start. */
  readonly scene: Acts;
  /** The magic of the key with this number, 1 to 5, and what follows when the whole seal is visible again. */
  readonly breaks: (key: number) => { readonly subject: Prop | Doll; readonly near: Acts; readonly far: Acts };
}

export function fiveKeys({ seal, scene, breaks }: Breaking): Shot[] {
  const steps = [1, 2, 3, 4, 5].flatMap((key) => {
    const frame = FIRST + (key - 1) * EVERY;
    const { subject, near, far } = breaks(key);
    return [shot(frame, 'push', subject, ...near), shot(frame + NEAR, 'panel', seal, ...far)];
  });
  return [shot(0, 'panel', seal, ...scene), ...steps];
}
