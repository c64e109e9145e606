/*
 * Draws one place of a code as a disc, in the primary colour when filled, which is the default,
 * and in mid-gray when not.
 */
import { View } from 'react-native';
import { rounded } from '../theme/rounded';
import { atomSizes, atoms } from '../theme/theme';

interface Props {
  /** Stands for a digit. */
  isFilled?: boolean;
  testID?: string;
}

export const CodeDot = ({ isFilled = true, testID }: Props) => (
  <View
    testID={testID}
    style={[
      atoms.ba,
      round,
      isFilled ? [atoms.b__primary, atoms.bg_primary] : [atoms.b__midGray, atoms.bg_midGray],
    ]}
  />
);

/**
 * A radius of half the side makes the square a circle.
 */
const round = { ...rounded(atomSizes.h1 / 2), width: atomSizes.h1, height: atomSizes.h1 };
