/** The button of the native banner on the phone, in the colour of the phone's other buttons. */
import { button, group } from '../../kit';

export default group({ name: 'bannerButton' }, [button('查看广告', { name: 'buttonYes', tone: 'lilac', width: 190 })]);
