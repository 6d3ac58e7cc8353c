import { provideWidgets } from '@/components/cms/registry';

export const connectWidgets = () => provideWidgets(async () => (await import('./widgets')).widgets);
