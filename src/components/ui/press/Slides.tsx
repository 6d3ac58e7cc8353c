import {
  type PropsWithChildren,
  type Ref,
  type RefObject,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useState,
} from 'react';

import { Ground, GroundContext, type Scroller } from './Ground';

export type SlidesHandle = { lookAgain: () => void; followScroll: () => void };

type Props = PropsWithChildren<{ ref: Ref<SlidesHandle>; scroller: RefObject<unknown> }>;

/** Stands around a scroller. What has slid in it under a finger takes no press until it stands still. */
export function Slides({ ref, scroller, children }: Props) {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  const [ground] = useState(() => new Ground(lookAgain));
  const shown = () => scroller.current as Scroller | null;
  useImperativeHandle(ref, () => ({
    lookAgain,
    followScroll: () => ground.followScroll(shown()),
  }));
  useLayoutEffect(() => ground.look(shown()));
  return <GroundContext value={ground}>{children}</GroundContext>;
}
