namespace WrenfoldTools.Models;

/// <summary>The paths of the materials of children.</summary>
internal static class KidMaterials
{
    public const string Skin = "Models/Kid/Skin";
    public const string Hair = "Models/Kid/Hair";
    public const string Eye = "Models/Kid/Eye";

    /// <summary>The folder with the materials of all clothes, hair, glasses, bracelets and watches.</summary>
    public const string Wardrobe = "World/Physicals/Actors/Player/OutfitTextures/";

    /// <summary>The folder with the materials of all mouths.</summary>
    public const string Mouths = "World/Physicals/Actors/Player/Customization/MouthShapes/";
}
