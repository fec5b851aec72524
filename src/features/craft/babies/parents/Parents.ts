import type { EffectId } from '../../../../contracts/rows';
import type { Sprite, XY } from '../../../../platform';
import type { ParticleNode } from '../../../../render/models/ParticleNode';
import type { MakingBaby } from '../saved';
import { MakeBabyRoleItem } from './MakeBabyRoleItem';

const GLOWS: readonly EffectId[] = ['83_ui_loop_yellowball_01', '83_ui_loop_blueball_01'];
const FLASHES: readonly EffectId[] = ['83_ui_once_flash_05', '83_ui_once_flash_04'];

/** The two parents: the one who was chosen first, and her partner. They look at each other, and their powers glow. */
export class Parents {
  private selectedRoleItems: MakeBabyRoleItem[] = [];
  private particleNodes: ParticleNode[] = [];

  constructor(
    private readonly spots: readonly [Sprite, Sprite],
    /** Creates an effect that follows a figure. */
    private readonly effectOver: (id: EffectId, figure: Sprite) => ParticleNode,
  ) {}

  get first(): MakeBabyRoleItem | null {
    return this.selectedRoleItems[0] ?? null;
  }

  /** The next parent glides to her place, from a point of the stage or from where she is. */
  join(parent: MakeBabyRoleItem, from?: XY) {
    const index = this.selectedRoleItems.push(parent) - 1;
    parent.stepForward(this.spots[index]!, index === 0 ? 1 : -1, from);
  }
  /** Shows the parents again if the player has been away. Returns whether that was needed. */
  ensure({ roleId1, roleId2 }: MakingBaby): boolean {
    if (this.first) return false;
    this.selectedRoleItems = [roleId1, roleId2].map((roleId, index) => {
      const parent = new MakeBabyRoleItem({ roleId });
      parent.stand(this.spots[index]!, index === 0 ? 1 : -1);
      return parent;
    });
    return true;
  }

  glow() {
    this.playOver(GLOWS, (glow) => {
      this.particleNodes.push(glow);
      glow.play();
    });
  }
  /** The powers leave the parents. */
  flash() {
    this.endGlow();
    this.playOver(FLASHES, (flash) => flash.playAndAutoDestroy(2, 1));
  }
  /** Gives each parent her own effect, as soon as she has loaded. */
  private playOver(ids: readonly EffectId[], play: (effect: ParticleNode) => void) {
    for (const [index, parent] of this.selectedRoleItems.entries()) {
      parent.callIfLoaded(() => play(this.effectOver(ids[index]!, parent.node)));
    }
  }
  private endGlow() {
    for (const glow of this.particleNodes) glow.destroy();
    this.particleNodes = [];
  }

  release() {
    this.endGlow();
    for (const parent of this.selectedRoleItems) parent.dispose();
    this.selectedRoleItems = [];
  }
}
