import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { reportError } from '@/analytics/crashReports';

import { useWidgetTable } from './registry';
import type { WidgetName, WidgetProps } from './types';

/** A widget that fails while drawing leaves a gap, and the rest of its page stands. */
class WidgetBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    reportError(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

type Props = { name: WidgetName | undefined; inputs: WidgetProps };

function Drawn({ name, inputs }: Props) {
  const table = useWidgetTable();
  const Widget = name && table?.[name];
  if (!Widget) return null;
  if (name === 'AddOffersOnWa') return <Widget />;
  if (name !== 'LeaderReferLink') return <Widget {...inputs} />;
  return (
    <View style={styles.referCard}>
      <Widget />
    </View>
  );
}

export function NamedWidget({ name, inputs }: Props) {
  // Another entity in the same place inherits neither the state nor the failure of the former.
  return (
    <WidgetBoundary key={`${name}-${inputs.cms_item_id}`}>
      <Drawn name={name} inputs={inputs} />
    </WidgetBoundary>
  );
}

const styles = StyleSheet.create({ referCard: { paddingTop: 4, paddingHorizontal: 15 } });
