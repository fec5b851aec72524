import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { Mathf } from '../../../../core/tools/Mathf';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { WallEgg } from '../../../../hub/eggs/WallEgg';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { EGGS_TYPE } from '../../../../tables/progress';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { fadeOut } from '../../../../ui/effects/entrances';
import { playBreathe, playRotShake } from '../../../../ui/effects/loops';
import { ShoeColorEgg } from './ShoeColorEgg';

const OPENED = 2605;
const GLOW = '201';

const NODES = {
  cc_nodeNpcEffect: 'Sprite',
  ...numbered('cc_nodeEgg', [0, 1, 2], 'Sprite'),
  cc_buttonUnlockEggs: 'UIButton',
  cc_btnOpen: 'Sprite',
} as const;

/** The wall with the three eggs of the slipper. A tap on one starts the search for it. */
export class PanelShoeColorEggs extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private get places() {
    return [this.nodeEgg0, this.nodeEgg1, this.nodeEgg2];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(ShoeColorEgg.RESOURCE);
  }
  override buildUi() {
    mgrAdv.statisVideoShow('get_shoe_color_egg');
    if (mgrColorEggs.isShoeColorEggEnable()) this.buttonUnlockEggs.node.visible = false;
    else playBreathe(this.btnOpen);
    WallEgg.hang(this, ShoeColorEgg, EGGS_TYPE.SHOE, this.places);
    // The light is drawn in front of the hall and behind the eggs.
    this.createScene3DEffect(1);
    this.playEffectOn(GLOW, this.nodeNpcEffect);
  }

  on_click_buttonUnlockEggs() {
    const { node } = this.buttonUnlockEggs;
    node.mouseEnabled = false;
    GameStatistics.statisCommonEvent(OPENED);
    for (const id of mgrColorEggs.getAllQuest(EGGS_TYPE.SHOE)) mgrColorEggs.accept(id);
    fadeOut(node, 0.4);
    for (const place of this.places) playRotShake(place, Mathf.random(40, 60) / 100);
  }
}
