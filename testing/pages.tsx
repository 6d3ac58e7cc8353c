import { act, screen } from '@testing-library/react-native';

import { createScreenTracker } from '@/analytics/screenTracker';
import { connectWidgets } from '@/app/connectWidgets';
import { CmsWidget } from '@/components/cms/CmsWidget';
import { loadWidgets } from '@/components/cms/registry';
import type { WidgetProps } from '@/components/cms/types';
import type { ScreenName } from '@/routes/tree';

import { renderScreen } from './screen';

/** At the top of a test file whose screens draw page entities. */
export function withWidgets() {
  connectWidgets();
  beforeAll(async () => {
    await loadWidgets();
    const { widgets } = await import('@/app/widgets');
    for (const widget of Object.values(widgets)) {
      if ('preload' in widget && typeof widget.preload === 'function') await widget.preload();
    }
  }, 300_000);
}

type Setting = Parameters<typeof renderScreen>[1] & { route?: ScreenName };

/** Draws an entity through the switch, on Home unless told, with that page's event function. */
export function renderEntity(entity: WidgetProps, { route = 'Home', ...setting }: Setting = {}) {
  const trackEvent = createScreenTracker(route);
  const Entity = () => <CmsWidget trackEvent={trackEvent} {...entity} />;
  return renderScreen(route, { ...setting, draw: Entity });
}

/** The end signal of the outermost long list on the screen. */
export async function reachListEnd() {
  const list = screen.UNSAFE_root.find((node) => 'onEndReached' in node.props);
  await act(async () => list.props.onEndReached());
}
