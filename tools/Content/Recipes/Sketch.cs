using System.Collections.Generic;

namespace WrenfoldTools.Content.Recipes;

/// <summary>A template or scene as the tables want it.</summary>
/// <param name="Path">Where the asset lies in the content.</param>
/// <param name="Roots">One for a template.</param>
internal sealed record Sketch(string Path, bool IsScene, IReadOnlyList<SketchObject> Roots);
