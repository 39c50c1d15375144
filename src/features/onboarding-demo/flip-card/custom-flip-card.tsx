import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useFlipCardContext } from './flip-card-context';
import { FlipCardBack, FlipCardFront } from './flip-card-faces';
import { FlipCardProvider } from './flip-card-provider';

type CustomFlipCardContentProps = {
  frontContent: ReactNode;
  backContent: ReactNode;
  /** With buttons of its own, above the back. */
  backOverlay?: ReactNode;
  width?: number;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Turns the card when absent, as `onBackPress` does. */
  onFrontPress?: () => void;
  onBackPress?: () => void;
  frontStyle?: StyleProp<ViewStyle>;
  backStyle?: StyleProp<ViewStyle>;
  frontBackgroundImage?: string;
};

type CustomFlipCardProps = CustomFlipCardContentProps & { onFlip?: (isFlipped: boolean) => void };

/** A card with two faces that turns over when it is pressed. */
export const CustomFlipCard = memo(function CustomFlipCard({ onFlip, ...props }: CustomFlipCardProps) {
  return (
    <FlipCardProvider onFlip={onFlip}>
      <CustomFlipCardContent {...props} />
    </FlipCardProvider>
  );
});

function CustomFlipCardContent({ width = 300, height = 400, containerStyle, ...faces }: CustomFlipCardContentProps) {
  const { flipCard } = useFlipCardContext();
  return (
    <View style={[{ width, height, borderRadius: 24 }, containerStyle]}>
      <FlipCardFront
        onPress={faces.onFrontPress ?? flipCard}
        style={faces.frontStyle}
        backgroundImage={faces.frontBackgroundImage}
      >
        {faces.frontContent}
      </FlipCardFront>
      <FlipCardBack onPress={faces.onBackPress ?? flipCard} style={faces.backStyle} overlay={faces.backOverlay}>
        {faces.backContent}
      </FlipCardBack>
    </View>
  );
}
