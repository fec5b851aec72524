/** What a face shows where she wears nothing: a picture that is clear all over. */
export const CLEAR_PICTURE = 'res/texture/face/nothing.webp';
