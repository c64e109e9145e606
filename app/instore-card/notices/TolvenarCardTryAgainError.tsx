/*
 * Shows why the card isn't there and lets the consumer ask for it again. The link does so at any
 * time; a screen that opened offline also does it by itself once the connection is back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToTolvenarCard } from '../../base/navigation/navigationActions';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { getIsOffline } from '../../services/device/store/selectors';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { getTolvenarCard } from '../store/actions';
import { getError } from '../store/selectors';

const texts = 'POS.card.tolvenarCard.tryAgainError';

export function TolvenarCardTryAgainError() {
  const dispatch = useDispatch();
  const error = useSelector(getError);

  const isFocused = useIsFocused();
  const isOffline = useSelector(getIsOffline);
  // Keeps the value of the first render, so a connection lost later doesn't start the automatic
  // retry.
  const [lackedConnection] = useState(isOffline);

  function tryAgain() {
    dispatch(getTolvenarCard(false));
    moveNow(navigateToTolvenarCard());
  }
  // Lets the effect call the latest tryAgain without depending on it; as a dependency, a function
  // made anew on every render would run the effect each time.
  const goOn = useEffectEvent(tryAgain);
  // If the connection returns behind another screen, the retry waits for focus.
  useEffect(() => {
    if (isFocused && lackedConnection && !isOffline) goOn();
  }, [isFocused, lackedConnection, isOffline]);

  return (
    <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pa4, atoms.bg_white]}>
      <TLErrorText style={[atoms.tc, atoms.mb3]}>
        {isOffline ? t('errors.noConnection') : error?.message || t(`${texts}.error`)}
      </TLErrorText>
      <TLBlueLink I18nId={`${texts}.blueLink`} onPress={tryAgain} />
    </View>
  );
}
