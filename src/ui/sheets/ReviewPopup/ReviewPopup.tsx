/** The place of a future request for a review. */
export const ReviewPopup = () => null;
