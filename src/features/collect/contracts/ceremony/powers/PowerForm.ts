import type { AnimationId, EffectId, ModelId, SoundId } from '../../../../../contracts/rows';
import type { Triple } from '../../../../../tables/types';
import type { TapPlace } from '../Stage';

/** Clips of a body and its face. */
export type Act = readonly [body: AnimationId, face: AnimationId];
/** Clips of the box or the door, and of the camera. */
export type View = readonly [carrier: AnimationId, camera: AnimationId];

/**
 * Where an effect plays: in the scene, at the spirit's place or on her back, or on one or both hands of the character.
 */
export type Spot = 'scene' | 'spirit' | 'spiritsBack' | 'fingers' | 'leftFingers' | 'hands';

/** What happens at a frame of the clips, which have 30 frames a second. */
export interface Cue {
  readonly frame: number;
  readonly adds?: EffectId;
  readonly on?: Spot;
  /** Effects that fade out. */
  readonly ends?: readonly EffectId[];
  readonly does?: 'showSpirit' | 'showGem' | 'wearPower';
  readonly says?: SoundId;
}

/** A ceremony with a power: a spirit of fire or water comes and gives the character its magic. */
export interface PowerForm {
  /** The box or door that the character arrives in, and the camera's model. */
  readonly carrier: ModelId;
  readonly camera: ModelId;
  readonly fieldOfView?: number;
  /** The effects around the scene from its start. */
  readonly air: readonly EffectId[];
  /** The carrier arrives, and waits for the tap that opens it. */
  readonly comes: readonly View[];
  readonly tapToOpen: TapPlace;
  readonly opens: View;
  /** The frame at which the open carrier disappears. Without one, it disappears at the end of its clip. */
  readonly goneAt?: number;

  readonly her: { readonly arrives: Act; readonly waits: Act; readonly contracts: Act };
  /**
   * Set if the character has no signs on her skin until she gets her power. With 'default', she does not wear its
   * clothes yet either.
   */
  readonly looksPlain?: 'worn' | 'default';
  readonly spirit: {
    readonly arrives: Act;
    readonly waits: Act;
    readonly leaves: Act;
    readonly place?: Triple;
    readonly scale?: Triple;
  };
  /** A gem vanishes at the tap. A book stays, and plays the clip in which it opens. */
  readonly gem: {
    readonly comes: AnimationId;
    readonly waits: AnimationId;
    readonly opens?: AnimationId;
    /** The effect around a book while it waits. */
    readonly shinesIn?: EffectId;
  };
  readonly arrival: readonly Cue[];
  /** From this frame of the arrival on, the tap on the gem is awaited. */
  readonly waitsFrom: number;
  readonly tapToContract: TapPlace;
  readonly greeting?: SoundId;

  readonly contract: readonly Cue[];
  readonly contractCamera: AnimationId;
}
