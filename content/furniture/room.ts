/** The sizes of the room's picture. Saved rooms contain places in it, so they must never change. */
export const ROOM = {
  /** In the editor the room is drawn at 0.85, and still fills the widest screen. */
  width: 904,
  height: 1400,
  /** Where the wall ends and the floor starts: so high that new furniture stands above its tools on every screen. */
  ground: 700,
};
