using System;
using GameEngine;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>The material of one language in a <see cref="MappableMaterial"/>. The content has none at present.</summary>
[Serializable]
public sealed class LanguageMaterialMapping
{
    public Language Language;
    public string ToMaterialName = "";

    /// <summary>The path from which the program loads the material.</summary>
    public string ToMaterialPath = "";

    /// <summary>The material itself. Not used at present: the program loads it by its path.</summary>
    public Material? ToMaterial;
}
