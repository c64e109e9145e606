/*
 * Lets the consumer pick and remove photos for a report, then leads on to the description. The
 * photos live in the store and not here, so the list redraws when picking or removing changes it.
 * At least one is needed to go on, and at MOST_PHOTOS picking is closed.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { OrderRecord } from '../../orders/store/records';
import { recordError } from '../../services/reporting/errors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import { clearPhotoSelection, removePhoto } from '../store/reportProblemActions';
import { MOST_PHOTOS } from '../store/reportProblemReducer';
import { getImageFileList } from '../store/selectors';
import { choosePhotos } from './choosePhotos';
import { PhotoRow } from './PhotoRow';
import { PrivacyLine } from './PrivacyLine';

declare global {
  interface RouteParameters {
    uploadContainer: { order: OrderRecord };
  }
}

/** The photos of a report. They last as long as this screen is open, also beneath others. */
export function UploadContainer({ order, navigation }: ScreenProps<'uploadContainer'>) {
  const dispatch = useDispatch();
  // The selector may give nothing, which counts as no photos: the button to go on is then disabled
  // and no rows are drawn.
  const photos = useSelector(getImageFileList) ?? [];
  // Disables the picking button and changes its text to say why. Removing a photo opens it again.
  const isFull = photos.length >= MOST_PHOTOS;
  // The effect does nothing when the screen opens; the inner function runs when it is unmounted.
  // Going on to the description leaves this screen mounted beneath, so the photos are still there
  // when the report is sent. Photos are told apart by place alone: the third has place 2 and
  // number 3, and becomes number 2 once an earlier one is removed.
  useEffect(() => () => void dispatch(clearPhotoSelection()), [dispatch]);

  return (
    <Page
      title={t('orders.reportProblem.uploadReceipts')}
      footer={
        <>
          <DesignButton
            isRedesign
            I18nId="orders.reportProblem.next"
            disabled={photos.length === 0}
            onPress={() => navigation.navigate('describeProblem', { order })}
          />
          <PrivacyLine />
        </>
      }
    >
      <Paragraph I18nId="orders.reportProblem.uploadHint">
        <TLText I18nId="orders.reportProblem.uploadHint2" style={atoms.b} />
        {t('orders.reportProblem.uploadHint3')}
        <TLText I18nId="orders.reportProblem.uploadHint4" style={atoms.b} />
        {t('orders.reportProblem.uploadHint5')}
      </Paragraph>
      <TLDottedLine style={atoms.mv3} />
      <TLButton
        semiRounded
        type="transparent-dark"
        I18nId={isFull ? 'orders.reportProblem.limitReached' : 'orders.reportProblem.choosePhoto'}
        disabled={isFull}
        onPress={() => choosePhotos(photos.length, dispatch).catch(recordError)}
      />
      <TLText
        I18nId="orders.reportProblem.upTo"
        style={[atoms.f7, atoms.gray40, atoms.tc, atoms.mt2]}
      />
      {photos.map((photo, place) => (
        <PhotoRow
          // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be picked twice
          key={place}
          photo={photo}
          number={place + 1}
          onRemove={() => dispatch(removePhoto(place))}
        />
      ))}
    </Page>
  );
}
