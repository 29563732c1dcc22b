using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>Lists which text materials correspond to each other in the fonts of different languages.</summary>
public sealed class FontLanguageMaterialMapping : AuthoredAsset
{
    public const string RuntimeAssetLocation = "Localisation/FontLanguageMaterialMapping";

    private const string CopySuffix = " (Instance)";

    private static FontLanguageMaterialMapping? _mapping;

    public List<MappableMaterial> AllMaterialMappings = [];

    /// <summary>The authored mapping, or null if the content has none.</summary>
    public static FontLanguageMaterialMapping? StaticMappings
    {
        get
        {
            if (!_mapping.Exists())
                _mapping = ContentPack.Load<FontLanguageMaterialMapping>(RuntimeAssetLocation);
            return _mapping;
        }
    }

    /// <summary>Loads the equivalent of a font material for a language, or returns null if the mapping lists none.</summary>
    public static Future<Material>? GetMaterial(Language language, Material? fromMaterial)
    {
        if (!fromMaterial.Exists())
            return null;
        var materials = StaticMappings?.AllMaterialMappings.Find(group =>
            group.MaterialMappings.Exists(entry => ObjectEqualsByName(entry.ToMaterialName, fromMaterial.Name)));
        var equivalent = materials?.MaterialMappings.Find(entry => entry.Language == language);
        return equivalent == null ? null : Asset.LoadAsync<Material>(equivalent.ToMaterialPath);
    }

    /// <summary>Whether a name is that of a material, or of an instance that a text created from it.</summary>
    public static bool ObjectEqualsByName(string nonInstance, string other) =>
        nonInstance.Length > 0 && (other == nonInstance || other == nonInstance + CopySuffix);
}
