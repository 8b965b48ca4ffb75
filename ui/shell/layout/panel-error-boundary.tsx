/*
 * Draws its children until one throws while rendering, then a notice whose button clears the
 * failure and draws them anew.
 */
import { Component, type ReactNode } from 'react';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { Button } from '../controls/button.tsx';
import { Notice } from './notice.tsx';

interface PanelErrorBoundaryProps {
  /** "FileManager", "RDP" …: names the panel in the notice. */
  panel?: string;
  children: ReactNode;
}

/** Keeps a failure while drawing to the panel it happens in. */
export class PanelErrorBoundary extends Component<PanelErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * React calls this for errors from rendering and effects below, not for those from event
   * handlers or promises.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    // After a failure the children mount from scratch; if they throw again, the notice comes back.
    if (!this.state.hasFailed) return this.props.children;
    const t = getTranslations();
    return (
      <Notice
        title={t.errorBoundaryTitle(this.props.panel ?? t.errorBoundaryDefaultLabel)}
        text={t.errorBoundaryDesc}
        role="alert"
      >
        <Button onClick={() => this.setState({ hasFailed: false })}>{t.errorBoundaryReload}</Button>
      </Notice>
    );
  }
}
