/** Android draws its toasts itself. */
export const SystemToastHost = () => null;
