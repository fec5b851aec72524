import { PerformerItem } from '../../../../hub/cast/PerformerItem';

/** A character in the list of dancers. Its view file has the name of this class. */
export class DanceWithMeRoleItem extends PerformerItem {}
