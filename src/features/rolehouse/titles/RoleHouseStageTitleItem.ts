import { TitleItem } from './TitleItem';

/** A title from the lottery. */
export class RoleHouseStageTitleItem extends TitleItem {}
