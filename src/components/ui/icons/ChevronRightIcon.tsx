/*
 * Draws a right-pointing chevron as a filled shape whose edge is stroked in the same colour, so a
 * larger `strokeWidth` makes it bolder.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

type Props = SvgProps & { strokeColor?: string };

/** The small chevron at the end of rows and links. */
export function ChevronRightIcon({ strokeColor = 'black', strokeWidth = 0.7, ...props }: Props) {
  // The other props come after the defaults, so a given `width` or `height` replaces 18.
  return (
    <Svg aria-hidden width={18} height={18} viewBox="0 0 18 18" fill="none" {...props}>
      <Path
        d="M6.7 4.7a.6.6 0 0 1 .85 0l3.85 3.85a.64.64 0 0 1 0 .9L7.55 13.3a.6.6 0 0 1-.85-.85L10.15 9 6.7 5.55a.6.6 0 0 1 0-.85z"
        fill={strokeColor}
        stroke={strokeColor}
        strokeWidth={strokeWidth}
      />
    </Svg>
  );
}
