/*
 * Tries the two paging components and writes what they report into the specimen titles. TopTabs
 * gets three scrolling tabs, from which a trigger leads back to the first one; the Pager refuses
 * swipes and is moved through its ref. Each callback appends to a string, so the title keeps the
 * whole sequence of reports and a doubled or absent one can be seen.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { TopTabs, useTopTabs } from '@/components/ui/pagers/TopTabs';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { Specimen } from '../Specimen';
import { Trigger } from '../Trigger';
import { useSample } from '../useSample';

/**
 * Serves both as the rows of a tab and as the pages of the pager.
 */
const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8];

function Rows({ name }: { name: string }) {
  // Read here and not in Tabs, because Rows is rendered as tab content, inside the TopTabs whose
  // tab it opens.
  const { open } = useTopTabs();
  return (
    <ScrollView nestedScrollEnabled>
      {NUMBERS.map((row) => (
        <Typography key={row} style={styles.row}>{`${name} ${row}`}</Typography>
      ))}
      <Trigger name="Open the first tab" onPress={() => open('today')} />
    </ScrollView>
  );
}

export function Tabs() {
  const sample = useSample();
  // Null until the pager is mounted, hence the optional call in the trigger.
  const pager = useRef<PagerHandle>(null);
  const [changes, setChanges] = useState('');
  // Pages are counted from zero but shown from one: goTo(5) leads to "Page 6", and settling there
  // appends " 6.".
  const [rests, setRests] = useState('');
  // The names are what open() and onChange deal in, so 'today' has to stay in step with the
  // trigger in Rows. Only the labels are translated.
  const tabs = [
    { name: 'today', label: sample('today') },
    { name: 'upcoming', label: sample('upcoming') },
    { name: 'past', label: sample('past') },
  ].map((tab) => ({ ...tab, content: <Rows name={tab.name} /> }));

  return (
    <>
      <Specimen name={`TopTabs:${changes}`}>
        <View style={styles.tabs}>
          <TopTabs
            tabs={tabs}
            testID="tabs"
            onChange={(name, by) => setChanges(`${changes} ${name} by ${by}.`)}
          />
        </View>
      </Specimen>
      <Specimen name={`Pager, lazy and without swipes:${rests}`}>
        <Pager
          lazy
          ref={pager}
          swipes={false}
          testID="locked-pager"
          onSettle={(page) => setRests(`${rests} ${page + 1}.`)}
        >
          {NUMBERS.map((page) => (
            <Typography key={page} style={[styles.row, styles.page]}>{`Page ${page}`}</Typography>
          ))}
        </Pager>
        <Trigger name="To page 6" onPress={() => pager.current?.goTo(5)} />
      </Specimen>
    </>
  );
}

/**
 * Eight rows have 24 of padding each, 192 before any text, so they overflow the height of 200 and
 * the nested scrolling can be tried.
 */
const styles = StyleSheet.create({
  tabs: { height: 200 },
  row: { padding: 12 },
  page: { backgroundColor: colors.primaryBg },
});
