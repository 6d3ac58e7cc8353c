/** A browser keeps them in the page's memory. */
export const discardCopies = () => {};
