/** The ranks in class. Everybody starts at level 0, without a rank. */
import type { ClassRoomLevelRow } from '../../src/tables/classroom';
import type { TableContent } from '../../src/tables/registry';
import { armbandModel, armbandPicture, certificateModel, certificatePicture, honours } from '../classroom/honours';
import { dressesWithSleeves } from '../models/wardrobe/sleeves';
import { byId } from '../pipeline/byId';

/**
 * Level 0 is written by hand because the honours hold just the ranks, and a player without a rank
 * needs a row too. Its model ids are empty and its list of dresses has no entries. Each rank uses
 * one armband picture for both icons, but has separate models for a bare arm and for a sleeve, the
 * latter meant for dressesWithSleeves.
 */
export default byId([
  { id: 0, name: '', xbIcon: '', yxPartIds: [], wxModelId: '', yxModelId: '', jzModelId: '' },
  ...honours.map(
    (honour): ClassRoomLevelRow => ({
      id: honour.level,
      name: honour.title,
      icon: armbandPicture(honour),
      xbIcon: armbandPicture(honour),
      texture: certificatePicture(honour),
      yxPartIds: dressesWithSleeves,
      wxModelId: armbandModel(honour, 'arm'),
      yxModelId: armbandModel(honour, 'sleeve'),
      jzModelId: certificateModel(honour),
    }),
  ),
]) satisfies TableContent<'class_room_level_db'>;
