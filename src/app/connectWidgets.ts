import { provideWidgets } from '@/components/CMS/registry';

export const connectWidgets = () => provideWidgets(async () => (await import('./widgets')).widgets);
