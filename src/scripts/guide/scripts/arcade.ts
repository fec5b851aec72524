/** The small games of the arcade. */
import * as GUD from '../GUD';
import { AddGuide } from '../GuideScript';

export function addArcadeGuides() {
  AddGuide('ENTER_GAME_LINE', [
    GUD.playTalk('yy-ym-03'),
    GUD.showClickMsg('拖动物品到对应角色下方吧'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_GAME_FIND', [
    GUD.playTalk('yy-ym-01'),
    GUD.showClickMsg('找出剪影对应的线索吧', 0, -300),
    GUD.closeAndSave(),
  ]);

  // This guide is never saved: it comes at every visit to the first stage.
  AddGuide('ENTER_ANSWERING_GAME_STAGE', [
    GUD.showMsg('根据问题，在图中找寻答案', 0, -500),
    GUD.waitAndClick('ANSWERING_GAME_STAGE_QUESTION'),
    GUD.hideAll(),
    GUD.showMsg('找到答案啦，点击它', 0, -500),
    GUD.waitAndClick('ANSWERING_GAME_STAGE_NODE'),
    GUD.close(),
  ]);
}
