import { image, paper } from '../../kit';

const width = 500;
const height = 700;

export default paper({ width, height, close: 'buttonClose' }, [
  image('', { name: 'rankBg', x: 26, y: 26, width: width - 52, height: height - 52 }),
]);
