import { StyleSheet } from 'react-native';
import { Button } from './Button';

interface CardButtonProps {
  title: string;
  /** Says of which card it is. */
  label: string;
  onPress: () => void;
}

/** The glass button at the right of a media card's text. */
export function CardButton({ title, label, onPress }: CardButtonProps) {
  return (
    <Button
      variant="glassGradient"
      title={title}
      accessibilityLabel={label}
      // For people who read large text.
      numberOfLines={1}
      adjustsFontSizeToFit
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { width: 111, height: 46 } });
