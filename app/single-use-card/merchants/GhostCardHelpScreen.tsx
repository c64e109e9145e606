/*
 * Shows the four numbered steps of paying with a ghost card at one merchant. The screen itself
 * only lays out: it hands the merchant down to `Step`, which finds its own title and description,
 * taking the merchant's texts before those of the copy group that the store holds. The route
 * parameter `continueToScreen` decides whether a button lies over the bottom of the list. Pressing
 * it replaces this screen with the named one and passes the same merchant on, so that going back
 * from there does not lead to the help again.
 */
import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { tMarkup } from '../../i18n/tMarkup';
import { t } from '../../i18n/translator';
import {
  type GhostCardMerchant,
  getGhostCardCopyGroup,
} from '../../services/flags/store/selectors';
import { TLLogo } from '../../ui/brand/TLLogo';
import { TLButton } from '../../ui/buttons/TLButton';
import { GradientBox } from '../../ui/layout/GradientBox';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, getLineHeightForFont, palette } from '../../ui/theme/theme';
import { GhostCardHeader } from '../GhostCardHeader';
import { getCopyForGroup, getCopyForMerchant } from '../model/ghostCardCopy';
import { WhiteScreen } from '../WhiteScreen';

declare global {
  interface RouteParameters {
    ghostCardHelpScreen: {
      merchant: GhostCardMerchant;
      /** Absent when the help is asked for in the middle of a purchase. */
      continueToScreen?: 'ghostCardBrowser';
    };
  }
}

/**
 * Each number is part of a translation key as well as what the consumer reads. A fifth step would
 * need the texts `step5.title` and `step5.description`, for the copy groups at least.
 */
const steps = [1, 2, 3, 4];

export const GhostCardHelpScreen = ({
  navigation,
  merchant,
  continueToScreen,
}: ScreenProps<'ghostCardHelpScreen'>) => (
  <WhiteScreen>
    <GhostCardHeader onClosePress={() => navigation.goBack()} />
    <View style={atoms.flx_i}>
      <ScrollView bounces={false} contentContainerStyle={[atoms.ph4, atoms.pb6]}>
        <TLText
          accessibilityRole="header"
          I18nId="ghostCard.help.title"
          interpolationValues={{ storeName: merchant.name }}
          style={[atoms.f2, atoms.b, atoms.mb2]}
        />
        {steps.map((step) => (
          <Fragment key={step}>
            {step > 1 && <TLDottedLine dotColor={palette.black} dotDimensions={dot} spacing={2} />}
            <Step step={step} merchant={merchant} />
          </Fragment>
        ))}
      </ScrollView>
      {continueToScreen && (
        <View style={[atoms.absolute, atoms.left_0, atoms.right_0, atoms.bottom_0]}>
          <GradientBox colors={fade} style={[atoms.absolute_fill, { opacity: 0.8 }]} />
          <TLButton
            I18nId="ghostCard.help.continueButton"
            suffix={<TLLogo style={[atoms.ml2, { height: 18 }]} />}
            style={[rounded(12), atoms.mh4, atoms.mv3]}
            onPress={() => navigation.replace(continueToScreen, { merchant })}
          />
        </View>
      )}
    </View>
  </WhiteScreen>
);

function Step({ step, merchant }: { step: number; merchant: GhostCardMerchant }) {
  const group = useSelector(getGhostCardCopyGroup);

  // Asks for the merchant's own text with an empty default, so that a missing one is falsy and the
  // group's text takes over. For step 2 of a merchant called "Acme" in group 3, the title is
  // looked up as `ghostCard.help.steps.step2.title.acme`, then as
  // `ghostCard.help.steps.step2.title.group3`. Only the group's text gets `storeName`. The title
  // goes through `t`, the description through `tMarkup`, because it is drawn as HTML.
  function copy(part: string, translate: typeof t) {
    const key = `ghostCard.help.steps.step${step}.${part}`;
    const own = getCopyForMerchant(key, merchant, { defaultValue: '' }, translate);
    return own || getCopyForGroup(key, group, { storeName: merchant.name }, translate);
  }

  return (
    <View style={[atoms.flx_row, atoms.pv3]}>
      <TLText style={[atoms.f5, atoms.b, { minWidth: 24 }]}>{`${step}. `}</TLText>
      <View style={atoms.flx_i}>
        <TLText style={[atoms.f5, atoms.b, atoms.mb1]}>{copy('title', t)}</TLText>
        <TLHtmlText
          html={copy('description', tMarkup)}
          tagsStyles={listItems}
          testID={`step${step}Description`}
        />
      </View>
    </View>
  );
}

/**
 * These stand outside the components, so that each drawing passes the same objects on.
 */
const dot = { width: 1, height: 1 };
const fade = ['rgba(255,255,255,0)', palette.white];
const listItems = { li: { color: palette.black, lineHeight: getLineHeightForFont('f6') } };
