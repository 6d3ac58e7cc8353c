/*
 * Gathers small marks and motion: icons, progress bars, placeholders, pictures with a ribbon, and
 * celebrations. Most of it is static. The moving part is the last card, where the check row sets
 * whether the first celebration loops and the trigger starts it through a ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/ui/feedback/ProgressBar';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { BackHeader } from '@/components/ui/headers/BackHeader';
import { CloseCrossIcon } from '@/components/ui/icons/CloseCrossIcon';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { WhatsappIcon, WhatsAppLogoIcon } from '@/components/ui/icons/WhatsappIcon';
import { Celebration, type CelebrationHandle } from '@/components/ui/motion/Celebration';
import { Pulse } from '@/components/ui/motion/Pulse';
import { GreyedImage } from '@/components/ui/pictures/GreyedImage';
import { colors } from '@/theme/colors';

import { samplePicture } from '../samplePicture';
import { Specimen } from '../Specimen';
import { Trigger } from '../Trigger';
import { useSample } from '../useSample';

export function Marks() {
  const sample = useSample();
  // Null until the celebration is mounted, hence the `?.` before `play`. The handle belongs to the
  // first, larger Celebration; the small one has no ref and starts through `autoPlay`.
  const celebration = useRef<CelebrationHandle>(null);
  // Starts as true, so "Play once" plays a single round just after the row has been unchecked.
  const [loops, setLoops] = useState(true);
  // One address for both pictures, so that the greyed tile and the plain one differ by `greyed`
  // alone.
  const uri = samplePicture({ motif: 'basket', colours: 'saffron' });

  // The progress bars cover the edges as well as the plain case: 3 of 5 is 60%, 0 of 0 has no
  // quotient, and 7 of 5 comes to 140%, more than the bar can hold. The header stands outside a
  // Specimen, so it has neither card nor caption around it.
  return (
    <>
      <BackHeader headerName="BackHeader" />
      <Specimen name="WarningTriangle-, GreenTick-, CloseCross-, Whatsapp-, WhatsAppLogoIcon" row>
        <WarningTriangleIcon />
        <GreenTickIcon />
        <CloseCrossIcon />
        <WhatsappIcon />
        <View style={styles.green}>
          <WhatsAppLogoIcon />
        </View>
      </Specimen>
      <Specimen name="ProgressBar: 3 of 5, 0 of 0, 7 of 5">
        <ProgressBar done={3} total={5} />
        <ProgressBar done={0} total={0} />
        <ProgressBar done={7} total={5} />
      </Specimen>
      <Specimen name="Shimmer" row>
        <Shimmer round height={48} />
        <Shimmer width={200} />
      </Specimen>
      <Specimen name="GreyedImage, NewCustomerRibbon" row>
        <GreyedImage source={{ uri }} style={styles.tile} />
        <View>
          <GreyedImage greyed={false} source={{ uri }} style={styles.tile} />
          <NewCustomerRibbon word={sample('new')} />
        </View>
        <NewCustomerRibbon inline word={sample('new')} />
      </Specimen>
      <Specimen name="CheckRow, Celebration, Pulse">
        <CheckRow
          label={sample('againAndAgain')}
          checked={loops}
          onToggle={() => setLoops(!loops)}
        />
        <View style={styles.row}>
          <Celebration ref={celebration} loop={loops} size={140} />
          <Celebration autoPlay size={48}>
            <GreenTickIcon />
          </Celebration>
          <Pulse />
          <Pulse size={80} color={colors.plain_green} />
        </View>
        <Trigger name="Play once" onPress={() => celebration.current?.play()} />
      </Specimen>
    </>
  );
}

/**
 * `tile` gives both pictures the same 100 by 70 box, and the View around the second one holds the
 * picture and its ribbon together.
 */
const styles = StyleSheet.create({
  green: { padding: 8, borderRadius: 16, backgroundColor: colors.lima },
  tile: { width: 100, height: 70, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
