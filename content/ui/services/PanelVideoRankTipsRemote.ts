import { image, middle, paper } from '../../kit';
import { postcard } from './offer';

const width = 500;
const height = 700;

export default paper({ width, height, close: 'buttonClose' }, [
  // It is visible until the channel's picture has loaded, or if there is none.
  postcard('feed', { name: 'spare', ...middle, x: width / 2, y: height / 2 }),
  image('', { name: 'rankBg', ...middle, x: width / 2, y: height / 2, width: width - 52, height: height - 52 }),
]);
