import { createContext } from 'react';

/** Has a value only inside the cart page, which loads itself again on `updateCart`. */
export const CartContext = createContext<{ updateCart?: () => void } | undefined>(undefined);
