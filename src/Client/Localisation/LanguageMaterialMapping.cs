using System;
using Client.TeacherPlatform;
using GameEngine;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>The material of one language in a <see cref="MappableMaterial"/>.</summary>
[Serializable]
public sealed class LanguageMaterialMapping
{
    public Language Language;
    public string ToMaterialName = "";

    /// <summary>The path from which the program loads the material.</summary>
    public string ToMaterialPath = "";

    /// <summary>The material itself. Used only by authoring tools; the program uses the path.</summary>
    public Material? ToMaterial;

    /// <summary>Stores the name and path of the material. Authoring tools call it before they write the asset.</summary>
    public void OnBeforeSerialize()
    {
        if (!ToMaterial.Exists())
            return;
        ToMaterialPath = CurriculumAssetMapExtensions.ConvertToAssetPath(ToMaterial);
        ToMaterialName = ToMaterial.Name;
    }
}
