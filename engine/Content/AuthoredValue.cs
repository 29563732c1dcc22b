namespace GameEngine;

/// <summary>Returns an authored value for an object that is being built. Objects share its assets, but nothing else that can change.</summary>
/// <param name="references">Finds the objects that the value refers to.</param>
internal delegate object? AuthoredValue(TemplateReferences references);
