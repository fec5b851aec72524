import type { QuestId } from '../../contracts/rows';
import { models } from '../../data/models/models';
import { iconOf } from '../../data/tables/items';
import type { Sprite } from '../../platform';
import type { EGGS_TYPE } from '../../tables/progress';
import type { ValueOf } from '../../tables/types';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrColorEggs } from './mgrColorEggs';

const NODES = { cc_spriteEgg: 'Sprite' } as const;

/** An egg on a wall, with a preview of what is inside. An ad opens it at any stage of its search. */
export abstract class WallEgg extends withNodes(ViewBase<void>, NODES) {
  protected questId: QuestId = '';

  /** Puts the eggs of a kind into a view, as many as there are places. */
  static hang<Egg extends WallEgg>(
    wall: ViewBase,
    type: new () => Egg,
    kind: ValueOf<typeof EGGS_TYPE>,
    places: readonly Sprite[],
  ) {
    const quests = mgrColorEggs.getAllQuest(kind).slice(0, places.length);
    for (const [index, questId] of quests.entries()) {
      const egg = wall.own(new type().addTo(places[index]!));
      egg.questId = questId;
      egg.callIfLoaded(() => egg.refresh());
    }
  }

  protected refresh() {
    const [award] = models.mQuest.getAwardItems(this.questId);
    this.spriteEgg.loadImage(iconOf(award?.itemId));
  }
}
