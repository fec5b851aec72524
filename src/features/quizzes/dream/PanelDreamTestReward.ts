import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { DESIGN } from '../../../core/DESIGN';
import type { ResLoader } from '../../../core/load/ResLoader';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { createPart } from '../../../render/models/createPart';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';

/** Statistics event. Its value is the part. */
const SHOWN = 70006;
const FIELD_OF_VIEW = 25;
const DISTANCE = 4;
/**
 * The balloons are made to be held by their strings in the doll's hand. Here they stand upright and face the player.
 */
const STANDS = { x: -0.09, y: -0.3, turn: [-90, 0, 0], size: 1.72 } as const;

const NODES = {
  cc_mask: 'Sprite',
  cc_spriteLight: 'Sprite',
  cc_labelQiqiuName: 'Label',
  cc_buttonReward: 'UIButton',
} as const;

/** A balloon from a dream. The player's character takes it in her hand, and carries it to the hub. */
export class PanelDreamTestReward extends withNodes(PanelBase3D<PanelContexts['PanelDreamTestReward']>, NODES) {
  private get part() {
    return db.get_item_db(this.context.rewardPartId);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(this.part?.viewList?.[0]);
  }

  override buildUi() {
    const { rewardPartId } = this.context;
    this.createScene3DBack(1, FIELD_OF_VIEW);
    this.camera.transform.localPositionZ = DISTANCE;
    GameStatistics.statisCommonEvent(SHOWN, Number(rewardPartId));
    this.labelQiqiuName.text = this.part?.name ?? '';
    this.showBalloon();
    // The light is drawn behind the balloon.
    this.mask.zOrder = -2;
    this.spriteLight.zOrder = -1;
  }
  private showBalloon() {
    const id = this.part?.viewList?.[0];
    if (!id) return;
    const balloon = this.own(createPart(id));
    // The scene becomes larger on taller screens, but the text around the balloon does not.
    const share = DESIGN.height / _G.canvasHeight;
    const size = STANDS.size * share;
    balloon.setPosition(STANDS.x * share, STANDS.y * share, 0);
    balloon.setRotation(...STANDS.turn);
    balloon.setScale(size);
    balloon.setParent(this.scene3DBack.root);
  }

  on_click_buttonReward() {
    const { rewardPartId: part, fOnClose } = this.context;
    fOnClose();
    mgrPart.setWearPart(part);
    _G.sendMsg('CHANGE_QIQIU');
    this.close();
  }
}
