import type { FindRoleId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import type { UIButton } from '../../../ui/components/UIButton';

/** Shows a suspect, if the table has her. */
export function showRole(node: Sprite, id: FindRoleId | undefined) {
  const row = db.get_game_find_role_db(id);
  if (row) node.loadImage(row.textureUrl);
}

/** Three buttons with suspects, of whom one is always chosen. */
export class Suspects {
  /** `chosen` is the place of the first choice. */
  constructor(
    private readonly buttons: readonly UIButton[],
    private readonly roleIds: readonly FindRoleId[],
    private chosen: number,
  ) {
    for (const [place, { node }] of buttons.entries()) {
      showRole(node, roleIds[place]);
      node.on('uibutton_click', this, () => {
        ViewBase.playButtonClickSound();
        this.choose(place);
      });
    }
    this.choose(chosen);
  }

  get chosenRole(): FindRoleId {
    return this.roleIds[this.chosen]!;
  }
  private choose(chosen: number) {
    this.chosen = chosen;
    for (const [place, { node }] of this.buttons.entries()) {
      node.getChildByName('focus')!.visible = place === chosen;
    }
  }
}
