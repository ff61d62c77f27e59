/** A placeholder for a future request to review the app. */
export const ReviewPopup = () => null;
