/**
 * The actors of a film, and what each can do. Places are in metres from the middle of the floor; +z is towards the
 * viewer.
 */
import type { SoundId } from '../../../src/contracts/rows';
import type { ClipFile } from '../../../src/platform/files3d/write';
import type { FigureCue } from '../../../src/scripts/timeline/cues';
import type { Triple } from '../../../src/tables/types';
import type { ToneName } from '../../kit/theme/color';
import { bones, holders, pathTo } from '../../models/doll/bones';
import type { FaceName } from './faces';
import { FPS } from './film';
import type { MagicName } from './magic';
import type { PoseName } from './poses';
import type { Thing } from './things';

/** Where and how an actor stands. */
export interface Stance {
  /** The feet of a doll, or the middle of a prop. */
  readonly at: Triple;
  /** In degrees; at 90 the actor looks to the right of the screen. */
  readonly turn: number;
  readonly size: number;
}

type Deed =
  | { readonly kind: 'pose'; readonly pose: PoseName }
  | { readonly kind: 'face'; readonly face: FaceName }
  /** On its way it rises by `arc` metres. */
  | { readonly kind: 'move'; readonly goal: Triple | 'finger'; readonly arc: number }
  | { readonly kind: 'turn'; readonly degrees: number }
  | { readonly kind: 'spin'; readonly turns: number }
  | { readonly kind: 'size'; readonly size: number }
  | { readonly kind: 'clip'; readonly clip: ClipFile; readonly repeats: boolean }
  | { readonly kind: 'show'; readonly isShown: boolean }
  | { readonly kind: 'magic'; readonly magic: MagicName; readonly tone: ToneName }
  | { readonly kind: 'sound'; readonly sound: SoundId };

/** Without `frames` an act takes the rest of its shot. */
export type Act = Deed & { readonly actor: Actor; readonly delay: number; readonly frames?: number };

const POSE_FRAMES = 18;
const POP_FRAMES = 14;
const GRIP = pathTo({ ...bones, ...holders }, 'Guadian_shouchi').join('/');

export abstract class Actor {
  readonly start: Stance;
  /** Metres at size 1. */
  abstract readonly height: number;
  /** How far its middle is above its place. */
  abstract readonly middle: number;
  /** From the root of the film's scene. */
  abstract readonly path: string;

  constructor(
    /** The colour of its magic, unless another is given. */
    readonly tone: ToneName,
    start: Partial<Stance>,
  ) {
    this.start = { at: [0, 0, 0], turn: 0, size: 1, ...start };
  }
  protected act(deed: Deed, frames?: number): Act {
    return { ...deed, actor: this, delay: 0, frames };
  }

  /** Only stands in its first place. An actor that no shot mentions is not in the film. */
  stands(): Act {
    return this.act({ kind: 'spin', turns: 0 });
  }
  glides(to: Triple, frames?: number): Act {
    return this.act({ kind: 'move', goal: to, arc: 0 }, frames);
  }
  leaps(to: Triple, frames?: number): Act {
    return this.act({ kind: 'move', goal: to, arc: 0.4 }, frames);
  }
  turns(to: number, frames = POSE_FRAMES): Act {
    return this.act({ kind: 'turn', degrees: to }, frames);
  }
  spins(turns: number, frames?: number): Act {
    return this.act({ kind: 'spin', turns }, frames);
  }
  grows(to: number, frames?: number): Act {
    return this.act({ kind: 'size', size: to }, frames);
  }
  /**
   * An actor that appears before it ever vanishes is hidden until then. Props grow and shrink; dolls need some magic.
   */
  appears(): Act {
    return this.act({ kind: 'show', isShown: true }, POP_FRAMES);
  }
  vanishes(): Act {
    return this.act({ kind: 'show', isShown: false }, POP_FRAMES);
  }
  /** Magic without an end of its own ends with its shot. */
  magic(magic: MagicName, tone = this.tone): Act {
    return this.act({ kind: 'magic', magic, tone });
  }
  sounds(sound: SoundId): Act {
    return this.act({ kind: 'sound', sound });
  }
}

/** A placeholder, which the game replaces by a dressed figure. */
export class Doll extends Actor {
  readonly height = 1.6;
  readonly middle = 0.8;
  readonly path: string;

  constructor(
    readonly cue: FigureCue,
    tone: ToneName,
    start: Partial<Stance>,
  ) {
    super(tone, start);
    this.path = cue.path;
  }
  does(pose: PoseName, face?: FaceName): Act[] {
    return [this.act({ kind: 'pose', pose }, POSE_FRAMES), ...(face ? [this.looks(face)] : [])];
  }
  looks(face: FaceName): Act {
    return this.act({ kind: 'face', face });
  }
}

interface PropOptions extends Partial<Stance> {
  /** The doll who holds it in her right hand. */
  readonly heldBy?: Doll;
}

export class Prop extends Actor {
  readonly height: number;
  readonly middle: number;
  readonly path: string;
  readonly heldBy?: Doll;

  constructor(
    name: string,
    readonly thing: Thing,
    { heldBy, ...start }: PropOptions,
  ) {
    super(thing.tone, start);
    this.height = thing.height;
    this.middle = thing.middle ?? 0;
    this.heldBy = heldBy;
    this.path = heldBy ? `${heldBy.path}/${GRIP}/${name}` : name;
  }
  /** A prop with its own parts, such as a door or a creature, plays a clip once and keeps its last pose. */
  plays(clip: ClipFile): Act {
    return this.act({ kind: 'clip', clip, repeats: false }, Math.round(clip.duration * FPS));
  }
  /** The clip repeats, slightly faster or slower so that it fits every window. */
  repeats(clip: ClipFile): Act {
    return this.act({ kind: 'clip', clip, repeats: true });
  }
  /**
   * The prop flies to where the finger of the next stop points, and asks for the tap. The subject of the shot must be
   * another actor.
   */
  invites(): Act[] {
    return [this.act({ kind: 'move', goal: 'finger', arc: 0.15 }), this.magic('invite')];
  }
}

export const doll = (cue: FigureCue, tone: ToneName, start: Partial<Stance> = {}) => new Doll(cue, tone, start);
export const prop = (name: string, thing: Thing, options: PropOptions = {}) => new Prop(name, thing, options);
