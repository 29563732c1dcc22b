using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data;

namespace Client.StickerBook;

/// <summary>Loads the pictures of the curriculum's units. Not used at present.</summary>
public static class UnitItem
{
    /// <summary>Loads the picture of a unit with a given topic.</summary>
    public static Future<Sprite> GetUnitTagImage(WrenfoldTopic topic, Scope scope) => LearningDataAssetRetriever.GetUnitTagImage(topic, scope);
}
