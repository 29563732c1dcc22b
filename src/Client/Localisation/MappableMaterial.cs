using System;
using System.Collections.Generic;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>A group of materials that give texts the same appearance in the fonts of different languages. The content has none at present.</summary>
[Serializable]
public sealed class MappableMaterial
{
    public List<LanguageMaterialMapping> MaterialMappings = [];
}
