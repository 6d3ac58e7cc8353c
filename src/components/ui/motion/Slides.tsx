import {
  Component,
  createContext,
  type PropsWithChildren,
  use,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';

import { Glass } from './Glass';

type Place = { x: number; y: number };
type Places = Map<string, Place | undefined>;
type Part = { name: string; place: () => Place | undefined; cover: () => void };

const Parts = createContext<Set<Part> | undefined>(undefined);

/** Less than this no finger notices. */
const SLACK = 8;

const hasMoved = (from: Place | undefined, to: Place) =>
  !from || Math.hypot(to.x - from.x, to.y - from.y) > SLACK;

/**
 * What has slid under a finger takes no press until it has stood still for half a second. This
 * stands around whatever can slide, as around the rows of every list: it looks where its parts are
 * before and after each change, and lays a glass over those that moved or came. Scrolling is no change.
 */
export class Slides extends Component<PropsWithChildren> {
  readonly parts = new Set<Part>();

  placesNow = () => new Map([...this.parts].map(({ name, place }) => [name, place()]));

  getSnapshotBeforeUpdate() {
    return this.placesNow();
  }

  componentDidMount() {
    this.coverMoved(new Map());
  }

  componentDidUpdate(_props: object, _state: object, before: Places) {
    this.coverMoved(before);
  }

  coverMoved(before: Places, isLastLook = false) {
    const places = this.placesNow();
    for (const { name, cover } of this.parts) {
      const place = places.get(name);
      if (place && hasMoved(before.get(name), place)) cover();
    }
    // A list can put its rows in place in two steps, both before the next frame: by then it may have scrolled.
    if (!isLastLook) queueMicrotask(() => this.coverMoved(places, true));
  }

  render() {
    return <Parts value={this.parts}>{this.props.children}</Parts>;
  }
}

/** One thing that slides as a whole. With another `name` it is another thing, and has just come. */
export function SlidingPart({ name, children }: PropsWithChildren<{ name: string }>) {
  const parts = use(Parts);
  const view = useRef<View>(null);
  const [slides, setSlides] = useState(0);

  useLayoutEffect(() => {
    const part: Part = {
      name,
      place: () => (view.current as Partial<Element> | null)?.getBoundingClientRect?.(),
      cover: () => setSlides((count) => count + 1),
    };
    parts?.add(part);
    return () => void parts?.delete(part);
  }, [parts, name]);

  return (
    <View ref={view}>
      {children}
      {slides > 0 && <Glass key={slides} />}
    </View>
  );
}
