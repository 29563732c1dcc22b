using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Localisation.FontMaterialLanguageMapping;

/// <summary>Knows which materials are the same look in the fonts of different languages.</summary>
public sealed class FontLanguageMaterialMapping : AuthoredAsset
{
    public const string RuntimeAssetLocation = "Localisation/FontLanguageMaterialMapping";

    private const string CopySuffix = " (Instance)";

    private static FontLanguageMaterialMapping? _mapping;

    public List<MappableMaterial> AllMaterialMappings = [];

    /// <summary>The authored mapping, or null if the content has none.</summary>
    public static FontLanguageMaterialMapping? StaticMappings =>
        _mapping.Exists() ? _mapping : _mapping = ContentPack.Load<FontLanguageMaterialMapping>(RuntimeAssetLocation);

    /// <summary>Loads a font material's equivalent for another language, or returns null if it needs none.</summary>
    public static Future<Material>? GetMaterial(Language language, Material? fromMaterial)
    {
        if (!fromMaterial.Exists())
            return null;
        var look = StaticMappings?.AllMaterialMappings.Find(group =>
            group.MaterialMappings.Exists(entry => ObjectEqualsByName(entry.ToMaterialName, fromMaterial.Name)));
        var found = look?.MaterialMappings.Find(entry => entry.Language == language);
        return found == null ? null : Asset.LoadAsync<Material>(found.ToMaterialPath);
    }

    /// <summary>Whether a name is that of a material or of the copy that a text has made of it.</summary>
    public static bool ObjectEqualsByName(string nonInstance, string other) =>
        nonInstance.Length > 0 && (other == nonInstance || other == nonInstance + CopySuffix);
}
