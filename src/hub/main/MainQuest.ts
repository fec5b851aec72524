import type { QuestRow } from '../../contracts/rows';
import type { TweenBuilder } from '../../core/motion/TweenBuilder';
import { OPTION, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { sort_quest_db_by_order } from '../../data/models/orders';
import type { Sprite } from '../../platform';
import { QUEST_TYPE } from '../../tables/progress';
import { mgrAlert } from '../mgrAlert';
import type { PanelMain } from './PanelMain';
import { ways } from './ways';

/** Where the button waits outside the screen. */
export const AWAY_X = 260;
/** Yellow needs an outline because it is so bright. */
const TIPS = {
  reward: { text: '点击领奖', color: '#fffc18', stroke: 5, strokeColor: '#b43a78' },
  go: { text: '点击前往', color: '#cd0370', stroke: 0 },
} as const;

/** The main quests, which guide the player through the game. One after the other is shown on their own button. */
export class MainQuest {
  private curMainQuestDb: QuestRow | null = null;
  private wiggling: TweenBuilder<Sprite> | null = null;

  constructor(private readonly hub: PanelMain) {
    hub.mainQuestRedTip.visible = false;
  }

  /** Shows the first quest that is running or done. Without one, the button disappears. */
  update() {
    const { mQuest } = models;
    const quests = mQuest.getQuestDbByType(QUEST_TYPE.main).sort(sort_quest_db_by_order);
    const quest = quests.find(({ id }) => mQuest.isCommitable(id) || mQuest.isUpdatable(id));
    this.curMainQuestDb = quest ?? null;
    if (!quest) return this.leave();

    const { mainQuestTitle, mainQuestTip, mainQuestRedTip, spriteMainQuestIcon } = this.hub;
    const isDone = mQuest.isCommitable(quest.id);
    mainQuestTitle.text = quest.name ?? '';
    spriteMainQuestIcon.skin = quest.icon ?? '';
    Object.assign(mainQuestTip, isDone ? TIPS.reward : TIPS.go);
    mainQuestRedTip.visible = isDone;
    this.wiggle();
    if (!isDone) this.skipHopeless(quest);
  }
  private leave() {
    tween(this.hub.buttonMainQuest.node, true).to(0.3, { x: AWAY_X, rotation: 0 }, OPTION.SINE_IN).hide().start();
  }
  private wiggle() {
    const turn = (seconds: number, rotation: number) => tween<Sprite>().to(seconds, { rotation });
    // The button may still be sliding in.
    this.wiggling?.stop();
    this.wiggling = tween(this.hub.buttonMainQuest.node)
      .sequence(turn(0.1, 5), turn(0.2, -5), turn(0.2, 5), turn(0.2, -5), turn(0.1, 0), tween().delay(3))
      .repeatForever()
      .start();
  }
  /** Ends a quest that can no longer be done. The hub is told, and shows the next one. */
  private skipHopeless({ id }: QuestRow) {
    if (!registry.mgrDailyQuest.checkQuestCanBeFinish(id)) models.mQuest.commit(id);
  }

  /** Gives the reward, or leads to where the quest is done. */
  press() {
    const quest = this.curMainQuestDb;
    if (!quest) return;
    if (models.mQuest.isCommitable(quest.id)) {
      const items = models.mQuest.commit(quest.id);
      if (items) mgrAlert.alertItems(items);
    } else if (quest.guideId) {
      ways.ofQuests[quest.guideId]?.(this.hub);
    }
  }
}
