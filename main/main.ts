/*
 * Creates the desktop shell and starts the application with it.
 */
import { createShell } from '../desktop/create-shell.ts';
import { launch } from './core/start-up/launch.ts';

launch(createShell());
