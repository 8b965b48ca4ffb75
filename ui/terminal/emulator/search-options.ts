/*
 * Turns the user's search choices into options for xterm's search addon, with fixed highlight
 * colours.
 */
import type { ISearchOptions } from '@xterm/addon-search';

export interface TerminalSearchOptions {
  caseSensitive: boolean;
  wholeWord: boolean;
  regex: boolean;
}

export const searchHighlightLimit = 1_000;

const searchDecorationColours = {
  matchBackground: '#5a4d00',
  matchBorder: '#c8a800',
  matchOverviewRuler: '#c8a800',
  activeMatchBackground: '#8c3d00',
  activeMatchBorder: '#ff8c00',
  activeMatchColorOverviewRuler: '#ff8c00',
};

/**
 * The addon reports its result count only for searches that carry decorations, so each search
 * needs them.
 */
export function withDecorations(options: TerminalSearchOptions): ISearchOptions {
  return { ...options, decorations: searchDecorationColours };
}
