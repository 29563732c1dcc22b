using System;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.Storybook;
using Client.Assets.Activities.VoiceOver;
using Client.Assets.Screens.StickerBook_;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data;

namespace Client.Learning;

/// <summary>Leads from one asset key to another of the same name.</summary>
public static class LearningDataAssetRetriever
{
    /// <summary>What is said about a picture: by the narrator, or for pictures of storybooks by their voice.</summary>
    public static object PictureToSound(object picture) => picture is Pictures ? Convert<Narrator>(picture) : Convert<Voice>(picture);

    /// <summary>The first member when there is none of that name, with a line in the log.</summary>
    public static T Convert<T>(object value)
        where T : struct, Enum
    {
        if (!EnumUtil.TryParse<T>(value.ToString()!, out var key))
            Log.Error($"Tried to find a non-existant asset: {typeof(T).Name}.{value}");
        return key;
    }

    public static Future<Sprite> GetUnitTagImage(WrenfoldTopic topic, Scope scope) =>
        Asset.LoadAsync<Sprite>(Enum.Parse<UnitTagIcons>(topic.ToString(), ignoreCase: true), scope);
}
