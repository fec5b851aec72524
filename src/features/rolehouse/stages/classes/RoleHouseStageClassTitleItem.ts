import { TitleItem } from '../../titles/TitleItem';

/** A title that a hidden class stage gives. */
export class RoleHouseStageClassTitleItem extends TitleItem {
  override resourceName = 'res/prefab/RoleHouseStageClassTitleItem.json';
}
