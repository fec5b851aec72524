/** A classmate in the singing lesson. */
import { classmate } from '../../classroom/classmate';
import { adFlag, middle } from '../../kit';

export default classmate([adFlag(46, { name: 'spriteAdFlag', x: 58, y: -190, ...middle })]);
