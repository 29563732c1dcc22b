using GameEngine;
using Tech.Engine.Attributes;
using Tech.General;

namespace Client.Learning;

/// <summary>Lists the paths of one document's images and sounds.</summary>
public abstract class CurriculumAssetMapping : AuthoredAsset
{
    [ReadOnly]
    public string CurriculumDocumentId = "";

    /// <summary>Fills in the paths from the assets. Not used at present.</summary>
    public abstract void SerializePaths();

    /// <summary>Loads an asset synchronously, or a placeholder if it is missing.</summary>
    internal static T LoadNow<T>(string path) where T : EngineObject =>
        ContentPack.LoadOrPlaceholder<T>(PathHelper.GetFileNameAndPathWithoutExtension(path));
}
