/*
 * Lays out the button and spinner variants, with one counter to prove that presses arrive. Buttons
 * that are given `onPress` raise the counter, and the new number appears in the first card's
 * title. The label and the chevron are made once per render and shared, so the variants differ
 * just in the props written beside them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { RingSpinner } from '@/components/ui/feedback/RingSpinner';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

export function Buttons() {
  const sample = useSample();
  const [presses, setPresses] = useState(0);
  // Passed to the disabled and submitting buttons too, so a title that stays at "pressed: 2" after
  // a tap on one of them shows that the tap was held back.
  const onPress = () => setPresses(presses + 1);
  const order = sample('placeOrder');
  // Spread before the other attributes, so a variant can override a value here, as JSX lets the
  // later prop win.
  const half = { btnText: order, buttonWidth: 150, onPress };
  // A React element is a mere description, so this one can be rendered in several places at once.
  const chevron = <ChevronRightIcon strokeColor={colors.white} />;

  return (
    <>
      <Specimen name={`Button (pressed: ${presses})`} row>
        <Button {...half} />
        <Button {...half} disabled />
        <Button {...half} isSubmitting disallowClickWhileSubmitting />
        <Button
          {...half}
          buttonColor={colors.white}
          textColor={colors.primary}
          borderColor={colors.primary}
        />
        <Button {...half} IconRight={chevron} />
        <Button
          circleBtn
          btnText={order}
          onPress={onPress}
          iconForCircleBtn={<Icon name="forward" size={32} color={colors.white} />}
        />
      </Specimen>
      <Specimen name="Button: wide, with icons, with a long label">
        <Button
          btnText={sample('shareOnWhatsApp')}
          buttonWidth="100%"
          buttonColor={colors.plain_green}
          buttonStyle={styles.padded}
          iconForStdBtn={<Icon name="whatsApp" color={colors.white} />}
          iconForStdBtnRight={chevron}
        />
        <Button btnText={sample('orderForAllAgain')} />
      </Specimen>
      <Specimen name="LoaderButton">
        <LoaderButton text={order} icon={chevron} onPress={onPress} />
        <LoaderButton text={order} loading />
        <LoaderButton text={order} disabled />
      </Specimen>
      <Specimen name="Spinner, RingSpinner" row>
        <Spinner size="small" />
        <Spinner />
        <View style={styles.ring}>
          <RingSpinner />
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: 16 },
  ring: { width: 120, height: 120 },
});
