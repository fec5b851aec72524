import { TitleItem } from './TitleItem';

export class RoleHouseStageTitleItem extends TitleItem {
  override resourceName = 'res/prefab/RoleHouseStageTitleItem.json';
}
