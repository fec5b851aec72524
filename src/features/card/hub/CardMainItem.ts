import type { CardId, EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { scaleTo } from '../../../core/motion/tween';
import type { Camera, Sprite3D } from '../../../platform';
import { Particle } from '../../../render/models/Particle';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { effectOf, showOwnCard } from '../showCard';

/** The effects are made for a larger card than those of the hub. */
const EFFECT_SCALE = 0.7;

const NODES = { cc_boxCard: 'Box', cc_card: 'Box' } as const;

/** What a card needs of the hub: the scene that its effects play in. */
interface Hub {
  readonly scene3DEffect: { readonly root: Sprite3D };
  readonly cameraEffect: Camera;
}

/** One card in the hub's row. An evolved card glows. */
export class CardMainItem extends withNodes(ViewBase<void>, NODES) {
  index = 0;
  /** The glow of an evolved card. */
  private particelNode: Particle | null = null;

  refreshItem(cardId: CardId, index: number, hub: Hub) {
    this.callIfLoaded(() => {
      this.index = index;
      showOwnCard(this.card, cardId, { isNew: false });
      this.refreshGlow(effectOf(cardId), hub);
    });
  }
  private refreshGlow(effectId: EffectId | undefined, hub: Hub) {
    if (this.particelNode?.effectId === effectId) return;
    this.removeGlow();
    if (!effectId) return;
    const glow = _G.poolManager.get(Particle, effectId);
    this.particelNode = glow;
    glow.setParent(hub.scene3DEffect.root);
    glow.play();
    glow.followTarget(this.boxCard, hub.cameraEffect);
    // The glow appears in the next frame, when its place and size are known.
    glow.hide();
  }
  private removeGlow() {
    this.particelNode?.putBack();
    this.particelNode = null;
  }

  setIconScale(scale: number) {
    this.callIfLoaded(() => Object.assign(this.boxCard, scaleTo(scale)));
  }

  /** The glow grows and shrinks with the card, and disappears with it. */
  override update() {
    const { particelNode: glow, boxCard } = this;
    if (!glow) return;
    glow.setScale(EFFECT_SCALE * boxCard.scaleX);
    glow.enable = this.resNode.visible;
  }

  override dispose() {
    this.removeGlow();
    super.dispose();
  }
}
