import { Button } from '@/components/ui/buttons/Button';

/** A small button that sets a specimen off. */
export function Trigger({ name, onPress }: { name: string; onPress: () => void }) {
  return <Button btnText={name} buttonWidth={152} height={40} fontSize={14} onPress={onPress} />;
}
