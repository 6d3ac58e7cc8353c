import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  use,
  useState,
} from 'react';

/** What the slides last reported: their height, and whether a row of buttons lies within it. */
export type CarouselState = { height: number; cta: boolean };

type Held = readonly [CarouselState, Dispatch<SetStateAction<CarouselState>>];

const UNREPORTED = { height: 270, cta: false };

const CarouselContext = createContext<Held>([UNREPORTED, () => {}]);

export function BannerCarouselContextProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(UNREPORTED);
  return <CarouselContext value={[state, setState]}>{children}</CarouselContext>;
}

/** Outside a carousel, a report goes nowhere. */
export const useBannerCarouselContext = () => use(CarouselContext);
