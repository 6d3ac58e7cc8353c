/*
 * Draws the sections of a support list, each with its rows, under whatever children the caller
 * puts on top. A press on a row gives that row to `answerNode` as the node that is answered, so
 * the next step follows from the row itself. Nothing is kept here between renders.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { SupportListNode, SupportTreeNode } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { NoHelpHere } from '../components/NoHelpHere';
import { SupportSectionHeader } from '../components/SupportSectionHeader';
import { answerNode } from '../flow/supportNextAction';

function SupportListRow({ row }: { row: SupportTreeNode }) {
  const { isFocused } = useAppNavigation();
  // The value counts as an answer only with a key to go under. A row that lacks either still moves
  // on, but with undefined as its answer.
  const answer = row.dataKey && row.dataValue ? row.dataValue : undefined;
  return (
    <Touchable style={styles.row} onPress={() => isFocused() && answerNode(row, answer)}>
      <Typography variant="body_text_1" style={styles.title}>
        {row.title}
      </Typography>
      <ChevronRightIcon strokeColor={colors.primary} />
    </Touchable>
  );
}

/** The sections of a list, beneath its children. */
export function SupportList({ node, children }: PropsWithChildren<{ node: SupportListNode }>) {
  const sections = recordsIn(node.children);
  // The notice is for a list with nothing to show. Children alone are enough to avoid it, and an
  // exit may be empty. `SupportTree` passes false or undefined when it has no ticket to show,
  // which counts as no children.
  if (sections.length === 0 && !children && node.item_type !== 'EXIT') return <NoHelpHere />;

  // Places serve as keys, as rows hold no state of their own: after a reload, a row just takes its
  // new props. A section without a title shows its rows with no header.
  return (
    <ScrollView>
      {children}
      {sections.map(({ title, data }, place) => (
        <View key={place}>
          {!!title && <SupportSectionHeader title={title} />}
          {recordsIn(data).map((row, index) => (
            <SupportListRow key={index} row={row} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.tileBorder,
  },
  title: { flex: 1, color: colors.mediumBlack },
});
