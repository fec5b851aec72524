import type { AdPoint } from '../../contracts/ads';
import type { QuestId } from '../../contracts/rows';
import { formatSimpleTime } from '../../core/tools/dates';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { placeRefusal } from '../../services/ads/placeRefusal';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { playBreathe, playTurning } from '../../ui/effects/loops';
import { mgrAlert } from '../mgrAlert';
import { mgrColorEggs } from './mgrColorEggs';

/** Half the distance between the button that refuses and the one that plays the ad. */
const BUTTON_X = 110;

const NODES = {
  cc_buttonClose: 'UIButton',
  cc_spriteLight: 'Sprite',
  cc_labelTime: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_buttonGet: 'UIButton',
} as const;

/** A colour egg that the player can take when it is ripe, or at once for an ad. */
export abstract class EggGetPanel extends withNodes(PanelBase<QuestId>, NODES) {
  private readonly ad: AskedAd<AdPoint>;

  constructor(
    private readonly adPoint: AdPoint,
    questId: QuestId,
  ) {
    super(questId);
    this.ad = this.own(
      new AskedAd(adPoint, () => {
        this.close();
        this.onWatched();
      }),
    );
  }

  /** Runs when the player has watched the ad, and the dialog is closing. */
  protected abstract onWatched(): void;
  /** Runs when the player takes the ripe egg, and the dialog is closing. */
  protected abstract onClaimed(): void;

  override buildUi() {
    if (!mgrAdv.offer(this.adPoint)) return this.close(true);
    playTurning(this.spriteLight);
    playBreathe(this.buttonAdvGet.node);
    mgrAlert.celebrateThing(this.spriteLight);
    this.schedule(1, this.updateTime);
    this.updateTime();
  }
  private updateTime() {
    const seconds = mgrColorEggs.getLeftTime(this.context);
    const isRipe = seconds <= 0;
    this.labelTime.visible = this.buttonAdvGet.node.visible = !isRipe;
    this.buttonGet.node.visible = isRipe;
    const canRefuse = placeRefusal(this.buttonCancel, this.buttonAdvGet, { isOffered: !isRipe, aside: BUTTON_X });
    this.buttonClose.node.visible = !canRefuse;
    this.labelTime.text = `${formatSimpleTime(seconds)}后领取`;
    if (!isRipe) return;
    playBreathe(this.buttonGet.node);
    this.unschedule(this.updateTime);
  }

  on_click_buttonGet() {
    this.closeWith(() => this.onClaimed());
  }
  on_click_buttonAdvGet() {
    this.ad.play(this.context);
  }
  on_click_buttonCancel() {
    this.close();
  }
}
