import type { KeyboardEvent, MouseEvent } from 'react';

/** What a context menu of the sidebar is about: a profile, with the folder it lies in, or a folder itself. */
export interface MenuSubject {
  type: 'profile' | 'group';
  groupName: string;
  profileId?: string | undefined;
}

/** What the rows of the tree can ask for. The object stays the same, so that unchanged rows don't render. */
export interface SidebarActions {
  focusItem(key: string): void;
  toggleGroup(path: string): void;
  handleContextMenu(event: MouseEvent, subject: MenuSubject): void;
  ouvrirMenuClavier(row: HTMLElement, subject: MenuSubject): void;
  connectProfile(profileId: string): void;
  editProfile(profileId: string): void;
  askDeleteProfile(profileId: string): void;
  profileKeyDown(event: KeyboardEvent, profileId: string): void;
}
