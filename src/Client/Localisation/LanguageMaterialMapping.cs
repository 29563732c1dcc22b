using System;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>The material that gives texts of one language a certain look.</summary>
[Serializable]
public sealed class LanguageMaterialMapping
{
    public Language Language;
    public string ToMaterialName = "";
    public string ToMaterialPath = "";
}
