/*
 * Shows a failed load as an `EmptyView` with a warning and a button, whose press reaches `onRetry`
 * by way of `useRetry`.
 */
import { useRetry } from '@/behaviour/useRetry';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Button } from '../buttons/Button';
import { EmptyView, type EmptyViewProps } from './EmptyView';

export type FailedLoadProps = Pick<EmptyViewProps, 'message' | 'compact' | 'style'> & {
  onRetry: () => void;
};

/**
 * A given `message` comes first. Without one, the full form falls back to the usual advice, while
 * the compact form keeps to the title and the button, and `EmptyView` drops its icon too.
 */
export function FailedLoad({ onRetry, message, compact, style }: FailedLoadProps) {
  const t = useT();
  const retry = useRetry(onRetry);
  return (
    <EmptyView
      icon="warning"
      title={t('components/FailedLoad/title')}
      message={message ?? (compact ? undefined : t('components/FailedLoad/advice'))}
      compact={compact}
      style={style}
    >
      <Button
        btnText={t('components/FailedLoad/tryAgain')}
        height={44}
        borderRadius={22}
        fontSize={14}
        buttonColor={colors.white}
        borderColor={colors.primary}
        textColor={colors.primary}
        onPress={retry}
      />
    </EmptyView>
  );
}
