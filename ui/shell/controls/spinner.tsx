import { LoaderCircle } from 'lucide-react';
import './spinner.css';

/** Only a picture: what is being waited for must also stand in words. */
export function Spinner({ size = 16 }: { size?: number }) {
  return <LoaderCircle className="spinner" size={size} aria-hidden />;
}
