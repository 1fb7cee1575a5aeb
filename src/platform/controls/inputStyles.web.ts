/** For inputs that show the focus themselves, without the browser's own frame. A long placeholder ends in dots. */
export const plainInput = { outlineStyle: "none", textOverflow: "ellipsis" };

/** A text area keeps its number of lines unless told to follow its text. */
export const growingInput = { fieldSizing: "content" };

/** On devices nothing covers the foot while the keyboard is up. Browsers don't tell that it is. */
export const typesAbove = (height: number) => ({ scrollPaddingBottom: height });
