import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { withNodes } from '../../../ui/base/withNodes';
import { SlidingNode } from '../../../ui/effects/SlidingNode';
import { ShowPanel } from './ShowPanel';
import { ShowHost } from './stage/ShowHost';

const BELOW = 500;

const NODES = {
  cc_imageTitleBox: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_labelTitle: 'Label',
} as const;

/** A show with a host who greets both guests, while a character explains what it is about. */
export abstract class HostedShow extends withNodes(ShowPanel, NODES) {
  /** One of the new-year balls. The quiz also uses its host and its character. */
  protected readonly stageData = randomOne(Object.values(db.get_fashion_show3_stage_db_map()))!;
  protected host: ShowHost | null = null;
  private titleBox!: SlidingNode;

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    const { npcId } = this.stageData;
    this.addNpc(loader, npcId);
    ShowHost.addPreloadRes(loader, npcId);
  }

  override buildUi() {
    super.buildUi();
    const { roleId, posRole } = this.stageData;
    this.spriteRole.loadImage(db.get_role_db(roleId)?.image);
    if (posRole) this.spriteRole.pos(...posRole);
    this.titleBox = new SlidingNode(this.imageTitleBox, { below: BELOW });
  }
  protected createHost() {
    const { npcId } = this.stageData;
    const avatar = this.addGuest(npcId);
    if (!avatar) return;
    avatar.transform.localPositionY = this.stage.placeOf('originPosMyNode2').y;
    this.host = this.own(new ShowHost(npcId, avatar));
  }

  /** The host greets both guests and leaves the stage. */
  protected greet(left: Done) {
    this.titleBox.slideIn();
    const done = () => {
      if (this.isDisposed) return;
      this.titleBox.slideOut();
      left();
    };
    if (this.host) this.host.greetAndLeave(done);
    else done();
  }
}
