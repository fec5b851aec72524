import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import type { Sprite } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';

/** Statistics events. */
const EVENT = { opened: 25003, started: 25004 };
const SECONDS = 0.3;

const NODES = {
  cc_sprite1: 'Sprite',
  cc_sprite2: 'Sprite',
  cc_sprite3: 'Sprite',
  cc_nodeBubble: 'Sprite',
  cc_nodeBtn: 'Sprite',
  cc_buttonStart: 'UIButton',
} as const;

/** The way into the picture quiz. */
export class PanelAnsweringGamePreview extends withNodes(PanelBase, NODES) {
  override buildUi() {
    const slide = (node: Sprite, from: { x?: number; y?: number }) => {
      const { x, y } = node;
      node.pos(x + (from.x ?? 0), y + (from.y ?? 0));
      return () => tween(node).to(SECONDS, { x, y });
    };
    const entrances = [
      slide(this.sprite1, { x: -450 }),
      slide(this.sprite2, { x: 450 }),
      slide(this.sprite3, { y: 800 }),
      () => tween(this.nodeBubble).to(SECONDS, PROP.SCALE1, OPTION.BACK_OUT),
      () => tween(this.nodeBtn).show().to(SECONDS, PROP.ALPHA1),
    ];
    Object.assign(this.nodeBubble, PROP.SCALE0);
    Object.assign(this.nodeBtn, PROP.ALPHA0, { visible: false });
    for (const [place, enter] of entrances.entries()) this.scheduleOnce(place * SECONDS, () => enter().start());
    playBreathe(this.buttonStart.node);
    GameStatistics.statisCommonEvent(EVENT.opened);
  }

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(EVENT.started);
    mgrAlert.openPanelLoading('PanelAnsweringGameStageSelect', undefined, () => this.close());
  }
  override on_click_buttonClose() {
    backToCollection(ROLEIDX_NAME_MAP.NH, () => this.close());
  }
}
