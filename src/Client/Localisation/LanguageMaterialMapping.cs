using System;
using Client.TeacherPlatform;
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

    /// <summary>The material from which <see cref="SerializePaths"/> gets the path and the name. The program loads it by its path.</summary>
    public Material? ToMaterial;

    /// <summary>Records the path and the name of the material, if there is one. Not used at present.</summary>
    public void SerializePaths()
    {
        if (!ToMaterial.Exists())
            return;
        ToMaterialPath = CurriculumAssetMapExtensions.ConvertToAssetPath(ToMaterial);
        ToMaterialName = ToMaterial.Name;
    }
}
