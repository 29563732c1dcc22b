using System;
using System.Collections.Generic;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>One look in the fonts of all languages.</summary>
[Serializable]
public sealed class MappableMaterial
{
    public List<LanguageMaterialMapping> MaterialMappings = [];
}
