import { createRoot } from 'react-dom/client';
import { device } from './parts/device';
import { phone } from './phone';

Object.assign(window, { phone });

function Page() {
  const { width, height } = device();
  return <iframe title="Phone" name="app" src="/app.html" width={width} height={height} />;
}

createRoot(document.getElementById('phone') as HTMLElement).render(<Page />);
