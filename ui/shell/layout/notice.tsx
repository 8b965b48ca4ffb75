import type { ReactNode } from 'react';
import './notice.css';

interface NoticeProps {
  icon?: ReactNode;
  title?: string;
  text: string;
  role?: 'alert' | 'status';
  children?: ReactNode;
}

/** A few words in the middle of an area that has nothing else to show. */
export function Notice({ icon, title, text, role, children }: NoticeProps) {
  return (
    <div className="notice" role={role}>
      {icon}
      {title && <h2>{title}</h2>}
      <p>{text}</p>
      {children}
    </div>
  );
}
