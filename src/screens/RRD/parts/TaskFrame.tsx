/*
 * Wraps one task in a pressable frame, with its delay on top and the caller's content below. A
 * press is only reported to analytics unless the caller gives a handler.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import type { RrdSection } from '@/api/records/delivery';
import { Pressable } from '@/components/ui/press/Pressable';
import { colors } from '@/theme/colors';

import { type Task, trackTaskTap } from '../marks';
import type { MarkingFlow } from '../useMarkingFlow';
import { DelayedTag } from './DelayedTag';

export type TaskProps = { task: Task; section: RrdSection; isGrey: boolean; flow: MarkingFlow };

/**
 * The frame marks nothing itself, so it does without the flow that the shared props carry.
 */
type Props = PropsWithChildren<Omit<TaskProps, 'flow'> & { onPress?: () => void }>;

/**
 * A given onPress replaces the tracking instead of adding to it. A caller that wants both has to
 * call trackTaskTap in its own handler.
 */
export function TaskFrame({ task, section, isGrey, onPress, children }: Props) {
  return (
    // A button can't hold buttons: for a screen reader the inner ones stand for the entry.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={`${task.kind}-entry`}
      style={[styles.frame, isGrey && styles.grey]}
      onPress={onPress ?? (() => trackTaskTap(task))}
    >
      <DelayedTag task={task} section={section} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 10, padding: 12, borderTopWidth: 1, borderTopColor: colors.tileBorder },
  grey: { backgroundColor: colors.placeholderBg },
});
