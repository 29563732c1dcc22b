using System.Collections.Generic;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The object tree that a template or scene must have according to the tables.</summary>
/// <param name="Path">The path of the asset.</param>
/// <param name="IsScene">Whether the asset is a scene and not a template.</param>
/// <param name="Roots">The root objects. A template has only one.</param>
internal sealed record Sketch(string Path, bool IsScene, IReadOnlyList<SketchObject> Roots);
