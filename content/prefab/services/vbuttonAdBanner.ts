/** The button of the native banner. It is centred on the point to which it is added. */
import { button, group } from '../../kit';

export default group({ name: 'bannerButton' }, [button('查看广告', { name: 'buttonYes', tone: 'gold', width: 190 })]);
