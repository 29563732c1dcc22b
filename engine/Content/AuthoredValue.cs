namespace GameEngine;

/// <summary>Makes an authored value for an object that is being built. Each object gets a copy of its own, but the assets in it are shared.</summary>
/// <param name="references">Finds the objects that the value refers to.</param>
internal delegate object? AuthoredValue(TemplateReferences references);
