import { box, sprite } from '../../kit';

export default box({ width: 44, height: 44 }, [sprite(44, 44, { name: 'icon' })]);
