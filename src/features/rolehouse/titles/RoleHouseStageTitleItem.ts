import { TitleItem } from './TitleItem';

/** A title from the lottery. Its view file has the name of this class. */
export class RoleHouseStageTitleItem extends TitleItem {}
