/**
 * A game records its prizes before it opens a screen, so nobody loses anything if the screen never loads or the page
 * closes on it.
 */
import type { Game } from './Game';

/** What may change while any screen is built, given by the start of its path in the save record. */
const NOTES = [
  // The record's own numbers, and those of the statistics.
  '__',
  'key_statistics',
  // Since when something has been growing by itself.
  'aotu_increase_data',
  // How often, or when, something was last shown.
  'lastConfirmTime',
  'RANK_TIP_SHOW_LAST_TIME',
  'RECORD_SUMMER_PARKOUR._triggerColorEggCount',
  'key_guide_data',
  'alert_event_time',
  'pet_adv_count',
  'try_part_count',
  // What is offered, until the player has answered.
  'chip_offers_due',
];

/** What may change while one of these screens is built. */
const BEGINNINGS: Readonly<Record<string, readonly string[]>> = {
  // What happened while the player was away.
  PanelMain: ['KEY_ROLE_DATA', 'KEY_OFFLINE_DATA', 'KEY_NO_ADS'],
  // The visit itself counts, also for quests.
  PanelRoleHouse: ['ROLE_HOUSE_ONLINE_TIME', 's_goal_data.ROLE_HOUSE.visit', 'quest_data'],
  PanelRoleHouseMerge: ['role_house_merging_data'],
  PanelSzz: ['items_data.1014'],
  PanelClassRoom: ['KEY_CLASS_ROOM_SEATS_DATA', 'KEY_CLASS_ROOM_USED_NEW_ROLE'],
  PanelClassOutSide: ['KEY_CLASS_ROOM_SEATS_DATA', 'KEY_CLASS_ROOM_STAND_DATA'],
  // Whom the player meets, or what is offered, is drawn when the screen opens.
  PanelCardPvp: ['KEY_CARD_DATA.pvpEnemyDatas'],
  PanelRankCardPvp: ['card_pvp_rank_datas'],
  PanelMakeBabyGetBaby: ['MAKING_BABY_DATA'],
  PanelShop: ['switch_data'],
  PanelUnlockStaveYGZ: ['special_level_idx'],
  // A game starts, and takes its price.
  PanelCardStagePreview: ['card_held_ticket', 'KEY_CARD_DATA.inBattleCardInfo'],
  PanelStory: ['free_wishes'],
  PanelZhenZhenLifeGame: ['ZHENZHEN_LIFE_DATA.count', 'free_left.ZHENZHEN_LIFE_DATA'],
  // The first time is a present of the screen itself. A player who has not seen it gets it the next time.
  PanelCardDealOperation: ['KEY_CARD_DATA.cardNums'],
  PanelPetChipGetPYQ: ['items_data.pet_pyq_chip', 'open_pet_get_chip_count'],
  PanelRoleHouseStagePreviewWithRole: ['role_house_stage_energy_count'],
  // The run has saved its energy, which counts when no ad can revive the player any more.
  PanelDouFuOverPeiZheng: ['pei_zheng_energy', 'dairone_piece_data', 'items_data.peizheng_staves_chip'],
};

function* changesIn(before: unknown, after: unknown, path: string): Generator<string> {
  if (typeof after !== 'object' || after === null) {
    if (before !== after) yield path;
    return;
  }
  for (const [field, value] of Object.entries(after)) {
    const earlier = typeof before === 'object' && before !== null ? Reflect.get(before, field) : undefined;
    yield* changesIn(earlier, value, path ? `${path}.${field}` : field);
  }
}

/** Reports everything that changes in the save record while a screen is built. */
export function watchBuilding({ registry, inside }: Game, tell: (text: string) => void) {
  const { mgrPanel } = registry;
  const { addPanel } = mgrPanel;
  const takeRecord = () => JSON.stringify(Reflect.get(inside.FileRecord, 'record'));
  mgrPanel.addPanel = (panel) => {
    addPanel.call(mgrPanel, panel);
    const { panelName } = panel;
    const allowed = [...NOTES, ...(BEGINNINGS[panelName] ?? [])];
    const watch = (build: () => void) => () => {
      const before = takeRecord();
      build.call(panel);
      const after = takeRecord();
      if (before === after) return;
      for (const change of changesIn(JSON.parse(before), JSON.parse(after), '')) {
        if (!allowed.some((path) => change.startsWith(path))) tell(`${panelName} changes ${change} while it is built.`);
      }
    };
    panel.buildUi = watch(panel.buildUi);
    panel.onOpenComplete = watch(panel.onOpenComplete);
  };
}
