import { select } from 'typed-redux-saga';
import { leave } from '../../base/navigation/leave';
import { IsLoading } from '../../services/loading/isLoading';
import { CREATE_PRE_APPROVAL_FLOW_REQUEST } from '../store/actions';

/** Closes what shows a barcode that no till takes any more, unless the next one is on its way. */
export function* closeCode() {
  if (yield* select(IsLoading, CREATE_PRE_APPROVAL_FLOW_REQUEST)) return;
  leave('tolvenarCardBottomSheet');
  leave('barcodeZoom');
}
