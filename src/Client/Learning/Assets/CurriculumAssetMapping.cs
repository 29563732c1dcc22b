using GameEngine;
using Tech.General;

namespace Client.Learning;

/// <summary>Lists the pictures and sounds of one document by their paths.</summary>
public abstract class CurriculumAssetMapping : AuthoredAsset
{
    public string CurriculumDocumentId = "";

    /// <summary>For authors: fills the paths from the assets.</summary>
    public abstract void SerializePaths();

    /// <summary>Loads an asset at once, with a stand-in if it is missing.</summary>
    internal static T LoadNow<T>(string path) where T : EngineObject =>
        ContentPack.LoadOrPlaceholder<T>(PathHelper.GetFileNameAndPathWithoutExtension(path));
}
