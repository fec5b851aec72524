/** A classmate in the canteen. */
import { classmate } from '../../classroom/classmate';
import { adFlag, middle } from '../../kit';

/** The one who serves and the one who is served talk at the same time, face to face. */
const WORDS = { width: 116, x: 22, y: -212 };

export default classmate([adFlag(46, { name: 'spriteAdFlag', x: 58, y: -190, ...middle })], WORDS);
