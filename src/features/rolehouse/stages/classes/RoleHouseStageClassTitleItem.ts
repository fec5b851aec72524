import { TitleItem } from '../../titles/TitleItem';

/** A title from a hidden class stage. */
export class RoleHouseStageClassTitleItem extends TitleItem {}
