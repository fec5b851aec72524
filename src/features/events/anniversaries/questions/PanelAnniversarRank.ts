/*
 * Draws a popularity for each character in the ranking table, sorts them and splits the result
 * into a podium and a list. The player's own rank is computed from the clock alone and does not
 * depend on that draw. Opening the panel and leaving it by either button are reported as
 * statistics events.
 */
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { DAY, HOUR, MINUTE } from '../../../../core/tools/seconds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, numbered, withNodes } from '../../../../ui/base/withNodes';
import { mgrAnniversary } from '../mgrAnniversary';
import { AnniversarRankItem } from './AnniversarRankItem';
import { ANSWER } from './answers';

const EVENT = 42005;
const PODIUM = 3;

/**
 * Nodes are reached without the `cc_` prefix; the numbered ones become `labelRank1` to
 * `labelRank3` and `spriteRankIcon1` to `spriteRankIcon3`.
 */
const NODES = {
  cc_labelMyRank: 'Label',
  cc_listRank: listOf<AnniversarRankItem>(),
  ...numbered('cc_labelRank', [1, 2, 3], 'Label'),
  ...numbered('cc_spriteRankIcon', [1, 2, 3], 'Sprite'),
  cc_buttonGo: 'UIButton',
  cc_btnClose: 'UIButton',
} as const;

/** A year in seconds, because each month counts as 30 days. */
const YEAR = 12 * 30 * DAY;

/** The player's place rises by three every second since the last 26 September. */
export function myRank(now: Date) {
  // `getMonth` counts from 0, hence the 1. On 27 September this gives 1 day; on 1 January it gives
  // -8 * 30 + 1 - 26 = -265.
  const days = (now.getMonth() + 1 - 9) * 30 + now.getDate() - 26;
  const seconds = days * DAY + now.getHours() * HOUR + now.getMinutes() * MINUTE + now.getSeconds();
  // A negative value means that this year's 26 September is still to come, so a year of 360 days
  // is added: -265 days become 95.
  return 3 * (seconds < 0 ? seconds + YEAR : seconds);
}

/** The popularity of the characters, which is drawn again each time. */
export class PanelAnniversarRank extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    const contracts = db.get_role_contract_db_map();
    // The draw happens once per build and is kept in `ranking`, so the podium and the list agree
    // with each other while the panel is open.
    const ranking = Object.values(db.get_anniversary_rank_db_map())
      .map(({ id, popularity: [least, greatest] }) => ({ id, popularity: Mathf.random(least, greatest) }))
      .sort((one, other) => other.popularity - one.popularity);
    for (const [index, { id }] of ranking.slice(0, PODIUM).entries()) {
      // Places count from 1 and pick the node by name, so `PODIUM` must not exceed the numbered
      // nodes.
      const place = (index + 1) as 1 | 2 | 3;
      this[`spriteRankIcon${place}`].loadImage(contracts[id]?.headIcon);
      this[`labelRank${place}`].text = contracts[id]?.name ?? '';
    }
    const others = ranking.slice(PODIUM);
    this.listRank.onItemCreate = () => new AnniversarRankItem();
    this.listRank.onItemChange = (item, index) => {
      const { id, popularity } = others[index]!;
      // The list starts behind the podium: index 0 is place 4.
      item.fillData(PODIUM + 1 + index, contracts[id], popularity, id === mgrAnniversary.getLikeRoleId());
    };
    this.listRank.updateList(others.length);
    // `Timer.time` is in seconds, while `Date` takes milliseconds.
    this.labelMyRank.text = `${myRank(new Date(Timer.time * 1000))}`;
    GameStatistics.statisCommonEvent(EVENT, ANSWER.asked);
  }

  on_click_buttonGo() {
    this.closeWith(() => GameStatistics.statisCommonEvent(EVENT, ANSWER.given));
  }
  on_click_btnClose() {
    this.closeWith(() => GameStatistics.statisCommonEvent(EVENT, ANSWER.refused));
  }
}
