import { TitleItem } from '../../titles/TitleItem';

/** A title from a hidden class stage. Its view file has the name of this class. */
export class RoleHouseStageClassTitleItem extends TitleItem {}
