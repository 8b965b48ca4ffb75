import { createShell } from '../desktop/create-shell.ts';
import { launch } from './core/launch.ts';

launch(createShell());
