namespace GameEngine;

/// <summary>A parsed template value with its assets loaded, which creates a fresh instance for each object that is built.</summary>
/// <param name="references">Finds the objects that the value refers to.</param>
internal delegate object? AuthoredValue(TemplateReferences references);
