export type Rating = number | string | null | undefined;

/** The nearest whole number of stars. The number 0 means "not rated", the text "0" no stars. */
export function starsOf(rating: Rating): number | undefined {
  const stars = Math.round(Number.parseFloat(String(rating)));
  return rating && Number.isFinite(stars) ? stars : undefined;
}

export function ratingText(rating: Rating) {
  const stars = starsOf(rating);
  return stars === undefined ? '' : `${stars}.0`;
}
