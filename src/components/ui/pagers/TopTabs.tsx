import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';
import { Pager, type PagerHandle } from './Pager';

export type TopTab<Name extends string = string> = {
  name: Name;
  /** A text is bold and dark while its tab is shown, else grey. */
  label: string | ((isShown: boolean) => ReactNode);
  content: ReactNode;
  testID?: string;
};

/** "open" is a change that the app itself asked for. */
export type TabChange = 'press' | 'swipe' | 'open';

export type TopTabsHandle = { shown: string | undefined; open(name: string): void };

type Props<Name extends string> = {
  ref?: Ref<TopTabsHandle>;
  tabs: TopTab<Name>[];
  onChange?: (name: Name, by: TabChange) => void;
  /** Laid over a bar 2 high in the primary colour. */
  indicatorStyle?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Of a tab's width: once a swipe shows this much of it, it is built. */
const GLIMPSE = 0.02;

const TabsContext = createContext<TopTabsHandle>({ shown: undefined, open() {} });

/** For a tab's content: which tab is shown, and the way to open another. */
export const useTopTabs = () => use(TabsContext);

function Label({ label, isShown }: Pick<TopTab, 'label'> & { isShown: boolean }) {
  if (typeof label !== 'string') return label(isShown);
  return (
    <Typography
      variant={isShown ? 'body_text_2' : 'body_text_3'}
      style={[styles.label, isShown && styles.shownLabel]}
    >
      {label}
    </Typography>
  );
}

/** Fills its place. A tab is built when it first comes into sight, and is then kept. */
export function TopTabs<Name extends string>({ ref, tabs, onChange, ...look }: Props<Name>) {
  const pager = useRef<PagerHandle>(null);
  const [shown, setShown] = useState(0);
  const [built, setBuilt] = useState([0]);
  const isSent = useRef(false);
  const [offset] = useState(() => new Animated.Value(0));

  const build = (index: number) => setBuilt((now) => (now.includes(index) ? now : [...now, index]));

  function show(index: number, by: TabChange) {
    const tab = tabs[index];
    if (!tab || index === shown) return;
    setShown(index);
    build(index);
    onChange?.(tab.name, by);
  }

  function moveTo(index: number, by: TabChange) {
    if (!tabs[index] || index === shown) return;
    isSent.current = true;
    show(index, by);
    pager.current?.goTo(index);
  }

  function settle(index: number) {
    isSent.current = false;
    show(index, 'swipe');
  }

  function follow(pages: number) {
    offset.setValue(pages);
    // A move to a far tab builds none of those that it passes.
    if (isSent.current) return;
    build(Math.floor(pages + GLIMPSE));
    build(Math.ceil(pages - GLIMPSE));
  }

  const open = (name: string) =>
    moveTo(
      tabs.findIndex((tab) => tab.name === name),
      'open',
    );
  const handle = { shown: tabs[shown]?.name, open };
  useImperativeHandle(ref, () => handle);

  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  const place = { width: `${100 / tabs.length}%` as const, transform: [{ translateX }] };

  return (
    <TabsContext value={handle}>
      <View style={[styles.bar, look.barStyle]}>
        <View role="tablist" style={styles.row}>
          {tabs.map(({ name, label, testID }, index) => (
            <Pressable
              key={name}
              role="tab"
              goesOn
              aria-selected={index === shown}
              testID={testID}
              onPress={() => moveTo(index, 'press')}
              style={styles.tab}
            >
              <Label label={label} isShown={index === shown} />
            </Pressable>
          ))}
        </View>
        <Animated.View style={[styles.indicator, place, look.indicatorStyle]} />
      </View>
      <Pager
        ref={pager}
        testID={look.testID}
        style={styles.pager}
        onOffset={follow}
        onSettle={settle}
      >
        {tabs.map(({ name, content }, index) => (
          <View key={name} role="tabpanel" style={StyleSheet.absoluteFill}>
            {built.includes(index) && content}
          </View>
        ))}
      </Pager>
    </TabsContext>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: colors.mercury, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 48, padding: 4, alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center', color: colors.lightBlack },
  shownLabel: { color: colors.mediumBlack },
  indicator: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: colors.primary,
  },
  pager: { flex: 1 },
});
