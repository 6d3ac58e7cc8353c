import Svg from 'react-native-svg';

import { DrawnPin } from './DrawnPin';

/** The pin that marks the leader's place. Its tip is the middle of its bottom edge. */
export function YouAreHere({ size = 32 }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 32 32" style={{ flexShrink: 0 }}>
      <DrawnPin x={16} y={32} height={31} />
    </Svg>
  );
}
