import { StyleSheet, View } from 'react-native';

import type { OrderStatusIconName } from '@/api/records/order';
import { Icon } from '@/components/ui/icons/Icon';
import { iconPaths } from '@/components/ui/icons/iconPaths';
import { colors } from '@/theme/colors';

type Look = { path: string; color: string };

const LOOKS: Record<OrderStatusIconName, Look> = {
  OrderPlaced: { path: iconPaths.parcel, color: colors.shakespeare },
  OrderDispatched: { path: iconPaths.truck, color: colors.plain_amber },
  OrderArrived: { path: iconPaths.shop, color: colors.plain_amber },
  OrderSuccessful: { path: iconPaths.check, color: colors.plain_green },
  OrderCancelled: { path: iconPaths.close, color: colors.plain_red },
  OrderReturned: { path: 'M9 5 4 10l5 5M4 10h10.5a5 5 0 0 1 0 10H11', color: colors.plain_red },
  OrderDelayed: { path: iconPaths.clock, color: colors.plain_amber },
};

const PLAIN: Look = { path: iconPaths.parcel, color: colors.waitingGrey };

const looks = new Map<unknown, Look>(Object.entries(LOOKS));

type Props = { name?: string | null; size?: number; tint?: string | null };

export function OrderStatusIcon({ name, size = 20, tint }: Props) {
  const { path, color } = looks.get(name) ?? PLAIN;
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: tint || color }]}>
      <Icon path={path} size={size * 0.7} color={colors.white} strokeWidth={2.4} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
});
