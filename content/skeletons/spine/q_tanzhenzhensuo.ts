/** 新蓁蓁, whose life the player tells. */
export { girl as default } from '../../lives/girl';
