namespace WrenfoldTools.Translations;

/// <summary>A text in a file that translators edit, with the English text that it translates.</summary>
/// <param name="File">The file, relative to the content folder.</param>
/// <param name="Line">The text's line in the file.</param>
/// <param name="Key">The text's key; the English text in files without keys.</param>
/// <param name="English">The English text; empty if there is none.</param>
/// <param name="Text">The translated text.</param>
internal sealed record Translation(string File, int Line, string Key, string English, string Text);
