import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  use,
  useState,
} from 'react';

export type VideoTime = { duration: number; currentTime: number; isCompleted: boolean };

export const UNWATCHED: VideoTime = { duration: 0, currentTime: 0, isCompleted: false };

// Outside a provider a video plays all the same, and nobody keeps its times.
const VideoTimeContext = createContext<[VideoTime, Dispatch<SetStateAction<VideoTime>>]>([
  UNWATCHED,
  () => {},
]);

/** Keeps the times of the video that plays inside it. */
export function GetVideoTimeContextProvider({ children }: PropsWithChildren) {
  const time = useState(UNWATCHED);
  return <VideoTimeContext value={time}>{children}</VideoTimeContext>;
}

export const useGetVideoTimeContext = () => use(VideoTimeContext);
