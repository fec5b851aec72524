/** The waste of the sorting game, each thing with its bin. */
import { LAJI_TYPE } from '../../src/tables/accompany';
import type { TableContent } from '../../src/tables/registry';
import { thingPicture, things } from '../waste/things';

const kinds = [
  { type: LAJI_TYPE.harmful, typeName: '有害垃圾' },
  { type: LAJI_TYPE.other, typeName: '其他垃圾' },
  { type: LAJI_TYPE.recyclable, typeName: '可回收垃圾' },
  { type: LAJI_TYPE.kitchen, typeName: '厨余垃圾' },
];

export default kinds.flatMap((kind) =>
  things[kind.type]!.map((thing) => ({
    ...kind,
    name: thing.name,
    bSpe: !!thing.isSpecial,
    icon: thingPicture(thing),
  })),
) satisfies TableContent<'laji_db'>;
