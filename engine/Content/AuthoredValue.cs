namespace GameEngine;

/// <summary>A parsed template value with its assets loaded, which creates a fresh instance for each object that is built.</summary>
/// <param name="references">Where to look up the objects that it refers to.</param>
internal delegate object? AuthoredValue(TemplateReferences references);
