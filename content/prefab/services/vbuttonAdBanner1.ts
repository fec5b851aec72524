/** The same for the phone, in the colour of its other buttons. */
import { button, group } from '../../kit';

export default group({}, [button('查看广告', { name: 'buttonYes', tone: 'lilac', width: 190 })]);
