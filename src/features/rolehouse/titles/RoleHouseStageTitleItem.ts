import { TitleItem } from './TitleItem';

export class RoleHouseStageTitleItem extends TitleItem {}
