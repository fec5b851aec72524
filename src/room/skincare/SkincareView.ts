import { tryOpenPartLottery } from '../../avatar/lottery/offers';
import type { ItemId } from '../../contracts/rows';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { PanelDialogCat } from '../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../hub/mgrAlert';
import { Sprite, type XY } from '../../platform';
import { vGridAdNode } from '../../services/otherGames/vGridAdNode';
import type { BrushRow } from '../../tables/looks';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { fadeBack, fadeOut, playMoveIn, playMoveOut } from '../../ui/effects/entrances';
import { playScaleAndJump } from '../../ui/effects/jumps';
import { pivotOnMiddle, placeIn } from '../../ui/helper/places';
import { CurrencyBar } from '../../ui/widgets/CurrencyBar';
import { coinsBar } from '../../ui/widgets/coinsBar';
import { SkincareItem } from './SkincareItem';
import type { OperationType } from './steps';

/** Seconds that a slide takes. */
export const SLIDE = 0.3;
const CORNERS_DELAY = 1.2;
const CORNERS_OUT_X = -150;
const HOLDER_X = { out: 100, in: -139 };
const TOOL_BAR_Y = { out: 50, in: -155 };
const COINS_BAR = { x: -300, y: 210 };

/** Seconds in which the tools fade, and seconds between the pops of two tools. */
const FADE = 0.2;
const POP_STEP = 0.2;

/** The places of this screen in the online parameters. */
const SLOTS = { gridAd: 2, luckyCat: 28 };

const NODES = {
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
  cc_skincareBottomNode: 'Sprite',
  cc_skincareLayout: 'UIHVLayout',
  cc_bottomLeftNode: 'Sprite',
  cc_buttonStartSkincare: 'UIButton',
  cc_spriteAdFlag: 'Image',
  /** The holder, and the tool that lies on it. */
  cc_optItemNode: 'Sprite',
  cc_itemIcon: 'UIDrag',
  /** Blocks everything but the face and the tools. */
  cc_lockNode: 'Sprite',
  /** The first blocker covers the tools, the second one the close button. */
  cc_buttonEmpty1: 'UIButton',
  cc_buttonEmpty2: 'UIButton',
} as const;

/** The layout of the skincare screen, and how its pieces come and go. */
export abstract class SkincareView extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected coinsBar!: coinsBar;
  private gridAd: vGridAdNode | null = null;
  private readonly toolButtons: SkincareItem[] = [];
  /** The tool that is flying from its button to the holder. */
  private flyingTool: Sprite | null = null;

  protected buildFrame() {
    this.gridAd = vGridAdNode.addTo(this.nodeGridAdNode, SLOTS.gridAd, this.panelName);
    this.coinsBar = this.own(new coinsBar());
    this.coinsBar.setParent(this.topLeftNode);
    this.coinsBar.setPosition(COINS_BAR.x, COINS_BAR.y);
    this.own(new CurrencyBar()).setParent(this.topNode);

    pivotOnMiddle(this.itemIcon.owner);
    this.skincareBottomNode.visible = false;
    this.optItemNode.visible = false;
    this.optItemNode.x = HOLDER_X.out;
    for (const corner of [this.bottomLeftNode, this.topLeftNode]) {
      corner.x = CORNERS_OUT_X;
      playMoveIn(corner, 0, SLIDE, CORNERS_DELAY);
    }
  }
  protected showOffers() {
    tryOpenPartLottery();
    PanelDialogCat.tryOpenPanel(SLOTS.luckyCat);
  }

  /** Hides the start button when the play starts. */
  protected switchToSkincare() {
    this.gridAd?.setshowGrid(false);
    mgrSound.playTalk('zlv_21');
    playMoveOut(this.buttonStartSkincare.node, CORNERS_OUT_X, SLIDE);
  }
  protected slideToolsIn() {
    playMoveIn(this.optItemNode, HOLDER_X.in, SLIDE);
    this.skincareBottomNode.visible = true;
    this.skincareBottomNode.y = TOOL_BAR_Y.out;
    tween(this.skincareBottomNode, true).to(SLIDE, { y: TOOL_BAR_Y.in }).start();
    this.coinsBar.moveIn();
  }
  /** Puts the tools away after the play. */
  protected switchToMain() {
    this.gridAd?.setshowGrid(true);
    playMoveOut(this.optItemNode, HOLDER_X.out, SLIDE);
    this.coinsBar.moveOut();
    tween(this.skincareBottomNode, true).delay(SLIDE).hide().start();
    this.withdrawTools();
  }

  // The tools.

  protected offerTools(optType: OperationType, toolIds: readonly ItemId[]) {
    const layout = this.skincareLayout;
    const buttons = toolIds.map((toolId, index) => {
      const button = this.toolButtons[index] ?? this.addToolButton();
      return button.setItem(toolId).setOptType(optType);
    });
    // The layout depends on the buttons' current size, so they get their places before they pop up there.
    layout.updateLayout(0, true);
    for (const [index, button] of buttons.entries()) {
      button.callIfLoaded(() => {
        Object.assign(button.node, PROP.SCALE0);
        tween(button.node, true)
          .delay(POP_STEP * index)
          .to(SLIDE, PROP.SCALE1, OPTION.BACK_OUT)
          .start();
      });
    }
    this.emptyHolder();
    this.optItemNode.visible = true;
    fadeBack(layout.node, FADE);

    const [first] = this.toolButtons;
    first?.callIfLoaded(() => {
      registry.mgrGuide.registerGuideNode('PanelSkincare.item0', first.node);
      registry.mgrGuide.sendMsgKey('SKINCARE_ITEM_REG');
    });
  }
  /** For a step that is played with a bare finger. */
  protected offerNoTools() {
    this.emptyHolder();
    this.optItemNode.visible = false;
    fadeOut(this.skincareLayout.node, FADE);
  }
  protected withdrawTools() {
    for (const button of this.toolButtons) button.withdraw();
  }
  private addToolButton() {
    const button = this.own(new SkincareItem());
    const name = `tool${this.toolButtons.length}`;
    button.callIfLoaded(() => {
      button.node.name = name;
      this.skincareLayout.addChild(button.node);
    });
    this.toolButtons.push(button);
    return button;
  }

  /** The tool jumps from a point of the stage to the holder, where the player can pick it up. */
  protected putOnHolder({ icon, holdOffset }: Readonly<BrushRow>, from: XY) {
    if (holdOffset) this.itemIcon.setOffset(holdOffset[0], holdOffset[1]);
    const held = this.itemIcon.owner;
    const flying = this.resNode.addChild(new Sprite());
    this.flyingTool = flying;
    const target = placeIn(this.resNode, held);
    const { x, y } = this.resNode.globalToLocal(from);
    Object.assign(flying, { x, y, width: held.width, height: held.height, pivotX: held.pivotX, pivotY: held.pivotY });
    mgrAlert.openResWait(icon, RES_TYPE.IMAGE, (picture) => {
      if (flying.destroyed) return;
      flying.texture = picture;
      playScaleAndJump(flying, target, 1, 1, 1, () => this.landTool());
    });
  }
  /** A player who grabs the holder early gets the tool at once. */
  protected landTool() {
    if (!this.flyingTool?.texture) return;
    this.itemIcon.owner.texture = this.flyingTool.texture;
    this.flyingTool.destroy();
    this.flyingTool = null;
  }
  private emptyHolder() {
    this.flyingTool?.destroy();
    this.flyingTool = null;
    this.itemIcon.owner.texture = null;
  }
}
