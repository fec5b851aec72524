/** The rankings: three champions on the podium, the board below them, and the player's own place. */
import { backButton, button, called, group, label, list, panel, ribbon, root, row, sizeOf, tab, tabs } from '../../kit';
import playerItem from '../../prefab/ranks/RankItem';
import { GROUND, hall, podium } from './podium';

export default root([
  hall,
  podium(),
  panel('dialog', { width: 548, centerX: 0, top: GROUND + 34, bottom: 112, height: 454 }, [
    list('scroll', 400, { x: 26, cell: sizeOf(playerItem), top: 34, bottom: 24 }),
  ]),
  group({ centerX: 0, top: GROUND + 4 }, [
    tabs(
      row({ x: -246 }, [
        tab('对战', 156, { name: 'toggle0' }),
        tab('等级', 156, { name: 'toggle1' }),
        tab('周赛', 156, { name: 'toggle2', isChecked: true }),
      ]),
    ),
  ]),
  ribbon('排行榜', { width: 250, top: 8 }),
  backButton({ name: 'btnClose', y: 48 }),
  group({ centerX: 0, bottom: 56 }, [
    panel('pill', { name: 'myRankItem', x: -268, y: -28, width: 300, height: 56 }, [
      called('name', label('', 'name', 280, { x: 10, y: 8, height: 40, fontSize: 23 })),
    ]),
    button('拜访冠军', { name: 'buttonHuDong', x: 156, width: 224 }),
  ]),
]);
