/*
 * Holds the shell's labels, titles and error sentences in four languages and hands out one full
 * set by language code. Each language is a constant typed as the same interface, so a table that
 * lacks a text or misspells a key doesn't compile. A lookup object joins codes to these constants,
 * and the exported function reads it, with English for codes it doesn't list. Nothing is copied on
 * the way: callers share the one object, and a change to it would show everywhere. Texts leave
 * with their "%" still in place, for the caller to fill in.
 */
import type { PickerWords } from './drawn-messages.ts';

/** The few words that the shell says itself. */
interface Words {
  /**
   * Nested because its shape belongs to drawn-messages.ts: a key that becomes required there must
   * be filled in here in all four languages.
   */
  picker: PickerWords;
  open: string;
  save: string;
  choose: string;
  openTitle: string;
  saveTitle: string;
  folderTitle: string;
  home: string;
  desktop: string;
  documents: string;
  downloads: string;
  computer: string;
  /**
   * From here to `badName` the texts are whole sentences without a "%", so the name of a folder or
   * a system message has no place in them; outside `picker` only `failed` carries one.
   */
  notAllowed: string;
  gone: string;
  noFolder: string;
  alreadyThere: string;
  badName: string;
  /** "%" stands for the system's own message. */
  failed: string;
}

/**
 * Doubles as the fallback of `wordsIn`, so its texts also reach people whose language has no
 * table.
 */
const english: Words = {
  picker: {
    cancel: 'Cancel',
    places: 'Places',
    path: 'Path',
    parentFolder: 'Parent folder',
    files: 'Files and folders',
    name: 'Name',
    size: 'Size',
    modified: 'Modified',
    fileType: 'File type',
    hiddenFiles: 'Show hidden files',
    newFolder: 'New folder',
    newFolderName: 'Folder name',
    create: 'Create',
    emptyFolder: 'This folder is empty.',
    nothingFits: 'Nothing here can be chosen.',
    loading: 'Loading…',
    replace: 'Replace',
    replaceTitle: 'Replace the file?',
    replaceQuestion: '"%" already exists. Replacing it overwrites its content.',
    notFound: 'This path does not exist.',
    notAFolder: 'This is a file, not a folder.',
    missingFolder: 'The folder for this file does not exist.',
  },
  open: 'Open',
  save: 'Save',
  choose: 'Choose',
  openTitle: 'Open a file',
  saveTitle: 'Save as',
  folderTitle: 'Choose a folder',
  home: 'Home',
  desktop: 'Desktop',
  documents: 'Documents',
  downloads: 'Downloads',
  computer: 'Computer',
  notAllowed: 'You do not have permission to open this folder.',
  gone: 'This folder does not exist.',
  noFolder: 'This is not a folder.',
  alreadyThere: 'This name is already taken.',
  badName: 'A folder cannot have this name.',
  failed: 'Failed: %',
};

/**
 * Sentences with an apostrophe stand in double quotes, which spares escaping it. The question puts
 * "%" between the language's own marks: with notes.txt filled in it begins « notes.txt » existe
 * déjà, so the caller adds no quotation marks.
 */
const french: Words = {
  picker: {
    cancel: 'Annuler',
    places: 'Emplacements',
    path: 'Chemin',
    parentFolder: 'Dossier parent',
    files: 'Fichiers et dossiers',
    name: 'Nom',
    size: 'Taille',
    modified: 'Modifié le',
    fileType: 'Type de fichier',
    hiddenFiles: 'Afficher les fichiers cachés',
    newFolder: 'Nouveau dossier',
    newFolderName: 'Nom du dossier',
    create: 'Créer',
    emptyFolder: 'Ce dossier est vide.',
    nothingFits: 'Rien à choisir ici.',
    loading: 'Chargement…',
    replace: 'Remplacer',
    replaceTitle: 'Remplacer le fichier ?',
    replaceQuestion: '« % » existe déjà. Le remplacer effacera son contenu.',
    notFound: "Ce chemin n'existe pas.",
    notAFolder: "C'est un fichier, pas un dossier.",
    missingFolder: "Le dossier prévu pour ce fichier n'existe pas.",
  },
  open: 'Ouvrir',
  save: 'Enregistrer',
  choose: 'Choisir',
  openTitle: 'Ouvrir un fichier',
  saveTitle: 'Enregistrer sous',
  folderTitle: 'Choisir un dossier',
  home: 'Dossier personnel',
  desktop: 'Bureau',
  documents: 'Documents',
  downloads: 'Téléchargements',
  computer: 'Ordinateur',
  notAllowed: "Vous n'avez pas le droit d'ouvrir ce dossier.",
  gone: "Ce dossier n'existe pas.",
  noFolder: "Ce n'est pas un dossier.",
  alreadyThere: 'Ce nom est déjà pris.',
  badName: 'Un dossier ne peut pas porter ce nom.',
  failed: 'Échec : %',
};

const spanish: Words = {
  picker: {
    cancel: 'Cancelar',
    places: 'Lugares',
    path: 'Ruta',
    parentFolder: 'Carpeta superior',
    files: 'Archivos y carpetas',
    name: 'Nombre',
    size: 'Tamaño',
    modified: 'Modificado',
    fileType: 'Tipo de archivo',
    hiddenFiles: 'Mostrar los archivos ocultos',
    newFolder: 'Nueva carpeta',
    newFolderName: 'Nombre de la carpeta',
    create: 'Crear',
    emptyFolder: 'Esta carpeta está vacía.',
    nothingFits: 'Aquí no hay nada que elegir.',
    loading: 'Cargando…',
    replace: 'Reemplazar',
    replaceTitle: '¿Reemplazar el archivo?',
    replaceQuestion: '«%» ya existe. Al reemplazarlo se perderá su contenido.',
    notFound: 'Esta ruta no existe.',
    notAFolder: 'Es un archivo, no una carpeta.',
    missingFolder: 'La carpeta para este archivo no existe.',
  },
  open: 'Abrir',
  save: 'Guardar',
  choose: 'Elegir',
  openTitle: 'Abrir un archivo',
  saveTitle: 'Guardar como',
  folderTitle: 'Elegir una carpeta',
  home: 'Carpeta personal',
  desktop: 'Escritorio',
  documents: 'Documentos',
  downloads: 'Descargas',
  computer: 'Ordenador',
  notAllowed: 'No tienes permiso para abrir esta carpeta.',
  gone: 'Esta carpeta no existe.',
  noFolder: 'Esto no es una carpeta.',
  alreadyThere: 'Este nombre ya está en uso.',
  badName: 'Una carpeta no puede llamarse así.',
  failed: 'Fallo: %',
};

const german: Words = {
  picker: {
    cancel: 'Abbrechen',
    places: 'Orte',
    path: 'Pfad',
    parentFolder: 'Übergeordneter Ordner',
    files: 'Dateien und Ordner',
    name: 'Name',
    size: 'Größe',
    modified: 'Geändert',
    fileType: 'Dateityp',
    hiddenFiles: 'Versteckte Dateien anzeigen',
    newFolder: 'Neuer Ordner',
    newFolderName: 'Ordnername',
    create: 'Erstellen',
    emptyFolder: 'Dieser Ordner ist leer.',
    nothingFits: 'Hier lässt sich nichts auswählen.',
    loading: 'Wird geladen…',
    replace: 'Ersetzen',
    replaceTitle: 'Datei ersetzen?',
    replaceQuestion: '„%“ ist bereits vorhanden. Beim Ersetzen geht der bisherige Inhalt verloren.',
    notFound: 'Diesen Pfad gibt es nicht.',
    notAFolder: 'Das ist eine Datei, kein Ordner.',
    missingFolder: 'Der Ordner für diese Datei existiert nicht.',
  },
  open: 'Öffnen',
  save: 'Speichern',
  choose: 'Auswählen',
  openTitle: 'Datei öffnen',
  saveTitle: 'Speichern unter',
  folderTitle: 'Ordner auswählen',
  home: 'Benutzerordner',
  desktop: 'Schreibtisch',
  documents: 'Dokumente',
  downloads: 'Downloads',
  computer: 'Computer',
  notAllowed: 'Sie dürfen diesen Ordner nicht öffnen.',
  gone: 'Diesen Ordner gibt es nicht.',
  noFolder: 'Das ist kein Ordner.',
  alreadyThere: 'Dieser Name ist schon vergeben.',
  badName: 'So kann ein Ordner nicht heißen.',
  failed: 'Fehlgeschlagen: %',
};

/**
 * Keys are bare lower-case codes. `Partial` adds undefined to the type of a lookup, so the
 * compiler makes `wordsIn` deal with a code that has no entry. A table that isn't listed here is
 * never handed out.
 */
const languages: Partial<Record<string, Words>> = { fr: french, en: english, es: spanish, de: german };

/**
 * The match is exact: "de" gives German, but "de-AT" and "DE" have no entry and give English. A
 * caller with a full language tag has to cut it down to its first part beforehand.
 */
export function wordsIn(language: string): Words {
  return languages[language] ?? english;
}

/**
 * Only the type leaves by this line; the tables stay private and are reached through `wordsIn`.
 */
export type { Words };
