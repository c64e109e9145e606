/*
 * Shows the document camera while the capture part wants a picture, and reports the person's
 * choice to it: taken, cancelled or token refused.
 */
import { state } from '../parts/appState';
import { cancel, refuseToken, shown, takePicture } from '../parts/documentCapture';
import { useCell } from '../useCell';
import './DocumentCapture.css';

/**
 * The keys are the document types that a request can name.
 */
const names = { PASSPORT: 'Passport', DRIVING_LICENCE: 'Driving licence' };

/** The camera of the vendor that checks documents. */
export function DocumentCapture() {
  const wanted = useCell(shown);
  // In the background the camera is only hidden; the request stays and shows again on return. The
  // hook stands first so that it runs on every render.
  if (useCell(state) === 'background' || !wanted) return null;
  return (
    <div role="dialog" aria-modal="true" aria-label="Document camera" className="document-capture">
      <h2>
        {names[wanted.docType]} ({wanted.countryCode})
      </h2>
      <div className="viewfinder">Hold the document inside the frame</div>
      <button type="button" onClick={takePicture}>
        Take the picture
      </button>
      <button type="button" onClick={cancel}>
        Cancel
      </button>
      <button type="button" onClick={refuseToken}>
        Refuse the token
      </button>
    </div>
  );
}
