using System;
using Client.TeacherPlatform;
using GameEngine;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>The material that gives texts of one language a certain look.</summary>
[Serializable]
public sealed class LanguageMaterialMapping
{
    public Language Language;
    public string ToMaterialName = "";

    /// <summary>The key by which the program loads the material.</summary>
    public string ToMaterialPath = "";

    /// <summary>The author's choice. The program goes by its path.</summary>
    public Material? ToMaterial;

    /// <summary>Records the name and the path of the chosen material; to be called before the asset is written.</summary>
    public void OnBeforeSerialize()
    {
        if (!ToMaterial.Exists())
            return;
        ToMaterialPath = CurriculumAssetMapExtensions.ConvertToAssetPath(ToMaterial);
        ToMaterialName = ToMaterial.Name;
    }
}
