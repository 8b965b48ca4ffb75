import type { PickerWords } from './drawn-messages.ts';

/** The few words that the shell says itself. */
interface Words {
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
  notAllowed: string;
  gone: string;
  noFolder: string;
  alreadyThere: string;
  badName: string;
  /** "%" stands for the system's own message. */
  failed: string;
}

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
    hiddenFiles: 'Hidden files',
    newFolder: 'New folder',
    newFolderName: 'Name of the new folder',
    create: 'Create',
    emptyFolder: 'This folder is empty.',
    nothingFits: 'Nothing here can be chosen.',
    loading: 'Reading the folder…',
    replace: 'Replace',
    replaceTitle: 'Replace the file?',
    replaceQuestion: '“%” exists already. Replacing it overwrites its content.',
    notFound: 'Nothing is found at this path.',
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
  notAllowed: 'You are not allowed to open this folder.',
  gone: 'This folder does not exist.',
  noFolder: 'This is not a folder.',
  alreadyThere: 'This name is already taken.',
  badName: 'A folder can’t have this name.',
  failed: 'This did not work: %',
};

const french: Words = {
  picker: {
    cancel: 'Annuler',
    places: 'Emplacements',
    path: 'Chemin',
    parentFolder: 'Dossier parent',
    files: 'Fichiers et dossiers',
    name: 'Nom',
    size: 'Taille',
    modified: 'Modifié',
    fileType: 'Type de fichier',
    hiddenFiles: 'Fichiers cachés',
    newFolder: 'Nouveau dossier',
    newFolderName: 'Nom du nouveau dossier',
    create: 'Créer',
    emptyFolder: 'Ce dossier est vide.',
    nothingFits: 'Rien à choisir ici.',
    loading: 'Lecture du dossier…',
    replace: 'Remplacer',
    replaceTitle: 'Remplacer le fichier ?',
    replaceQuestion: '« % » existe déjà. Le remplacer effacera son contenu.',
    notFound: 'Rien ne se trouve à ce chemin.',
    notAFolder: 'C’est un fichier, pas un dossier.',
    missingFolder: 'Le dossier prévu pour ce fichier n’existe pas.',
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
  notAllowed: 'Vous n’avez pas le droit d’ouvrir ce dossier.',
  gone: 'Ce dossier n’existe pas.',
  noFolder: 'Ce n’est pas un dossier.',
  alreadyThere: 'Ce nom est déjà pris.',
  badName: 'Un dossier ne peut pas porter ce nom.',
  failed: 'L’opération a échoué : %',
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
    hiddenFiles: 'Archivos ocultos',
    newFolder: 'Nueva carpeta',
    newFolderName: 'Nombre de la nueva carpeta',
    create: 'Crear',
    emptyFolder: 'Esta carpeta está vacía.',
    nothingFits: 'Aquí no hay nada que elegir.',
    loading: 'Leyendo la carpeta…',
    replace: 'Reemplazar',
    replaceTitle: '¿Reemplazar el archivo?',
    replaceQuestion: '«%» ya existe. Al reemplazarlo se perderá su contenido.',
    notFound: 'No hay nada en esta ruta.',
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
  computer: 'Equipo',
  notAllowed: 'No tiene permiso para abrir esta carpeta.',
  gone: 'Esta carpeta no existe.',
  noFolder: 'Esto no es una carpeta.',
  alreadyThere: 'Este nombre ya está en uso.',
  badName: 'Una carpeta no puede llamarse así.',
  failed: 'La operación ha fallado: %',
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
    hiddenFiles: 'Versteckte Dateien',
    newFolder: 'Neuer Ordner',
    newFolderName: 'Name des neuen Ordners',
    create: 'Anlegen',
    emptyFolder: 'Dieser Ordner ist leer.',
    nothingFits: 'Hier lässt sich nichts auswählen.',
    loading: 'Ordner wird gelesen …',
    replace: 'Ersetzen',
    replaceTitle: 'Datei ersetzen?',
    replaceQuestion: '„%“ gibt es schon. Beim Ersetzen geht der bisherige Inhalt verloren.',
    notFound: 'Unter diesem Pfad ist nichts zu finden.',
    notAFolder: 'Das ist eine Datei, kein Ordner.',
    missingFolder: 'Der Ordner für diese Datei existiert nicht.',
  },
  open: 'Öffnen',
  save: 'Speichern',
  choose: 'Auswählen',
  openTitle: 'Datei öffnen',
  saveTitle: 'Speichern unter',
  folderTitle: 'Ordner auswählen',
  home: 'Persönlicher Ordner',
  desktop: 'Schreibtisch',
  documents: 'Dokumente',
  downloads: 'Downloads',
  computer: 'Computer',
  notAllowed: 'Sie dürfen diesen Ordner nicht öffnen.',
  gone: 'Diesen Ordner gibt es nicht.',
  noFolder: 'Das ist kein Ordner.',
  alreadyThere: 'Dieser Name ist schon vergeben.',
  badName: 'So kann ein Ordner nicht heißen.',
  failed: 'Das hat nicht geklappt: %',
};

const languages: Partial<Record<string, Words>> = { fr: french, en: english, es: spanish, de: german };

export function wordsIn(language: string): Words {
  return languages[language] ?? english;
}

export type { Words };
