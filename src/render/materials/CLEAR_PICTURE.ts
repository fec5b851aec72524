/** What a part of the face shows if the doll wears nothing there: a fully transparent picture. */
export const CLEAR_PICTURE = 'res/texture/face/nothing.webp';
