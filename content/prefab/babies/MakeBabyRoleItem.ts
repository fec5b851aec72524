/** Somebody who would like to make a magic doll. */
import { classmate } from '../../classroom/classmate';
import { adFlag, middle } from '../../kit';

const flag = adFlag(46, { name: 'spriteAdFlag', x: 58, y: -180, ...middle });

export default classmate([flag], { width: 98, x: 82, y: -104 });
