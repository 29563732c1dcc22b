namespace GameEngine;

/// <summary>A value as its author wrote it, with all assets loaded; makes it anew for each object that is built.</summary>
/// <param name="places">Where to look up the objects that it refers to.</param>
internal delegate object? AuthoredValue(TemplatePlaces places);
