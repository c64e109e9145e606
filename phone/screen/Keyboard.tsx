/*
 * Draws the keyboard from the cells for its height and kind of keys. Height 0 means that it is
 * away, yet it stays in the document so that the change of height can be animated over
 * `slideTime`.
 */
import { height, keys, slideTime } from '../parts/keyboard';
import { useCell } from '../useCell';
import { useDevice } from '../useDevice';

/**
 * One text per row, one character per key. No character may occur twice in a row, since it is also
 * the React key.
 */
const letters = ['qwertyuiop', 'asdfghjkl', '⇧zxcvbnm⌫'];
/**
 * The leading blank is an empty key that keeps the 0 in the middle.
 */
const digits = ['123', '456', '789', ' 0⌫'];
/**
 * Decimals share the first three rows; in the last, the point takes the place of the blank.
 */
const rows = { letters, digits, decimals: [...digits.slice(0, 3), '.0⌫'] };

/** Takes its room and looks like one; the computer's own keys type. */
export function Keyboard() {
  const shownHeight = useCell(height);
  const shownKeys = useCell(keys);
  const hasDigits = shownKeys !== 'letters';
  const { insets } = useDevice();
  return (
    <div
      className={`keyboard ${hasDigits ? 'digits' : 'letters'}`}
      aria-hidden="true"
      style={{
        height: shownHeight,
        transitionDuration: `${slideTime}ms`,
        paddingBottom: shownHeight && insets.bottom,
        pointerEvents: shownHeight ? 'auto' : 'none', // while it slides away the app can be pressed
      }}
    >
      {rows[shownKeys].map((row) => (
        <div key={row}>
          {[...row].map((key) => (
            <span key={key} className={/[⇧⌫ ]/.test(key) ? 'key plain' : 'key'}>
              {key}
            </span>
          ))}
        </div>
      ))}
      {!hasDigits && (
        <div>
          <span className="key plain wide">123</span>
          <span className="key space">space</span>
          <span className="key plain wide">return</span>
        </div>
      )}
    </div>
  );
}
