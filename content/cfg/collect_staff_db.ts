/** The staves of the collection. Three of them have no chips of their own: the staff itself is what counts. */
import type { TableContent } from '../../src/tables/registry';
import type { CollectStaffRow } from '../../src/tables/roles';
import { byKey } from '../pipeline/byId';

const staff = (staffId: string, name: string, chipId = staffId): CollectStaffRow => ({
  staffId,
  name,
  entryIcon: `res/icon/part/${staffId}.png`,
  chipId,
});

export default byKey('staffId', [
  staff('16039', '极光星星法杖'),
  staff('26001', '柯岑法杖', 'kecen_staves_chip'),
  staff('26002', '裴筝法杖', 'peizheng_staves_chip'),
  staff('26003', '泽衍权'),
  staff('26004', '玉如意'),
  staff('26005', '霭霖之书', 'alzs_chip'),
  staff('26006', '瑶公主法杖', 'ygz_staves_chip'),
  staff('26007', '霁晖纨扇'),
  staff('26008', '糖果盒', 'candy_box_chip'),
]) satisfies TableContent<'collect_staff_db'>;
