/** The GPU takes pictures in this form as they are. */
export const HOW = { premultiplyAlpha: 'premultiply' } as const;

/** Unpacks an image file where it is called: on the page or in the worker. */
export const unpackHere = (file: Blob) => createImageBitmap(file, HOW);
