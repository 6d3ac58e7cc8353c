import { useRetry } from '@/behaviour/useRetry';
import { useT } from '@/i18n';

import { TextButton, type TextButtonProps } from '../buttons/TextButton';

type Props = Pick<TextButtonProps, 'color' | 'style'> & { onRetry: () => void };

/** `FailedLoad` in a line, for a single figure or text. */
export function RetryLink({ onRetry, ...look }: Props) {
  const t = useT();
  return (
    <TextButton {...look} label={t('components/FailedLoad/tryAgain')} onPress={useRetry(onRetry)} />
  );
}
