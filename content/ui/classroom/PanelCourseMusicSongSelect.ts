/** The songs of the lesson. */
import { list, paper, ribbon } from '../../kit';

/**
 * Five cells of 118 are 590 high, just within the 600 of the list.
 */
export default paper({ width: 510, height: 720, close: 'buttonClose' }, [
  ribbon('今天唱哪首歌？', { y: -30, width: 360 }),
  list('scrollView', 600, { cell: { width: 440, height: 118 }, x: 36, y: 76 }),
]);
