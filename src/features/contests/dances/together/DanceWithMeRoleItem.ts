import { PerformerItem } from '../../../../hub/cast/PerformerItem';

/** A character in the list of dancers. */
export class DanceWithMeRoleItem extends PerformerItem {}
