import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { AnimationId, EffectId, SoundId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrSound } from '../../core/sound/mgrSound';
import { type Sprite3D, Vector3 } from '../../platform';
import { AnimatorFixedPlayer } from '../../render/models/AnimatorFixedPlayer';
import { isClipLoaded } from '../../render/models/isClipLoaded';
import { Particle } from '../../render/models/Particle';
import { mgrAlert } from '../mgrAlert';

const TRAIL = '123';

export interface FilmPlan {
  readonly body: AnimationId;
  readonly face?: AnimationId;
  /** Clips for others in this film, which also plays without them. */
  readonly more?: readonly AnimationId[];
  /** The glow that follows the doll, in addition to her trail. */
  readonly glow: EffectId;
  readonly talk: SoundId;
  /** The radius of the colliders under the doll's skirts during the film, so that they don't blow up. */
  readonly colliders: number;
  /** Callbacks, with the share of the clip at which they run. */
  readonly cues: readonly (readonly [share: number, call: Done])[];
  /** Runs at the end, and also if the film cannot play. It must leave the scene as the film would. */
  readonly end: Done;
}

/** The doll flies: into her gem, or out of it. */
export class DollFilm {
  private readonly player = new AnimatorFixedPlayer();
  private readonly effects: Particle[] = [];

  /** Loads the files, then plays. Without the doll's clips only `end` runs; missing effects are left out. */
  constructor(
    private readonly avatar: RoleAvatar,
    private readonly ground: Sprite3D,
    private readonly plan: FilmPlan,
  ) {
    const loader = new ResLoader('DollFilm');
    const clips = plan.face ? [plan.body, plan.face] : [plan.body];
    loader.addAnimationId(...clips, ...(plan.more ?? []));
    loader.addParticleId(plan.glow, TRAIL);
    mgrAlert.openWait(loader, () => {
      if (this.player.destroyed) return;
      if (avatar.isInit && clips.every(isClipLoaded)) this.play();
      else plan.end();
    });
  }

  private play() {
    const { avatar, player, plan } = this;
    avatar.stopAnimation();
    avatar.active = true;
    this.follow(plan.glow).followScale(true);
    this.follow(TRAIL);
    player.addModelAnim(avatar.baseBody, plan.body);
    if (plan.face) player.addModelAnim(avatar.baseFace, plan.face);
    for (const [share, call] of plan.cues) player.addTimeCallback(share, call);
    player.addTimeCallback(1, () => {
      avatar.activeCol();
      for (const effect of this.effects) effect.stop();
      plan.end();
    });
    player.play();
    mgrSound.playTalk(plan.talk);
    avatar.inactiveCol(plan.colliders);
  }
  private follow(effectId: EffectId): Particle {
    const effect = _G.poolManager.get(Particle, effectId);
    effect.setParent(this.ground);
    effect.followTarget(this.avatar.baseBody.findChild('Bip001')!);
    effect.play();
    this.effects.push(effect);
    return effect;
  }

  dispose() {
    this.player.dispose();
    // The film can leave the doll small.
    const hips = this.avatar.isInit ? this.avatar.baseBody.findChild('Bip001') : null;
    if (hips) hips.transform.localScale = new Vector3(1, 1, 1);
    for (const effect of this.effects.splice(0)) _G.poolManager.put(effect);
  }
}
