import { useState } from 'react';
import { Animated, TouchableOpacity, View } from 'react-native';
import type * as z from 'zod';
import { ChevronIconFilled } from '../../icons/IconIndex';
import type { tierInfoSchema } from '../../services/typed/calls/rewards';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { Folding } from '../shared/Folding';

export type TierInfo = z.output<typeof tierInfoSchema>['info'][number];
type Content = TierInfo['contents'][number];

export function TierInfoSection({ title, contents, opened }: TierInfo & { opened: boolean }) {
  const [isOpen, setIsOpen] = useState(opened);
  const openness = useAnimatedTo(Number(isOpen), 200);
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <View style={[atoms.bb, atoms.b__gray90]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={[atoms.flx_row, atoms.aic, atoms.pv3]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <TLText style={[atoms.flx_i, atoms.f3, atoms.b]}>{title}</TLText>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <ChevronIconFilled size={20} />
        </Animated.View>
      </TouchableOpacity>
      <Folding isOpen={isOpen} openness={openness}>
        <View style={atoms.pb3}>
          {contents.map((content, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph or table is its place
            <Block key={place} content={content} />
          ))}
        </View>
      </Folding>
    </View>
  );
}

function Block({ content }: { content: Content }) {
  if (typeof content === 'string') {
    return (
      <TLHtmlText
        html={content}
        fontSize={atomSizes.f6}
        lineHeight={atoms.lh_f6}
        containerStyle={atoms.mv1}
      />
    );
  }
  return (
    <View style={[atoms.bg_gray96, atoms.br3, atoms.mv2]}>
      {content.map(({ description, value }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <View key={place} style={[row, place > 0 && [atoms.bt, atoms.b__white]]}>
          <TLHtmlText {...small} html={`<b>${description}</b>`} containerStyle={atoms.flx_i} />
          <TLHtmlText
            {...small}
            html={String(value)}
            containerStyle={[atoms.ml2, { maxWidth: '60%' }]}
          />
        </View>
      ))}
    </View>
  );
}

const row = [atoms.flx_row, atoms.aic, atoms.ph3, atoms.pv2];
const small = { fontSize: atomSizes.f7, lineHeight: atoms.lh_f7 };
