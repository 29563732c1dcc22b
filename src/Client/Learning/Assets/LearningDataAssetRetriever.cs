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

/// <summary>Converts an asset key to the key of the same name in another enumeration.</summary>
public static class LearningDataAssetRetriever
{
    /// <summary>Returns the key of the clip that names a common picture. Others use the storybook voice, which has no clips at present.</summary>
    public static object PictureToSound(object picture) => picture is Pictures ? Convert<Narrator>(picture) : Convert<Voice>(picture);

    /// <summary>Returns the member of the same name. If there is none, this logs an error and returns the enumeration's zero value.</summary>
    public static T Convert<T>(object value)
        where T : struct, Enum
    {
        if (!EnumUtil.TryParse<T>(value.ToString()!, out var key))
            Log.Error($"Tried to find a non-existant asset: {typeof(T).Name}.{value}");
        return key;
    }

    /// <summary>Not used at present.</summary>
    public static Future<Sprite> GetUnitTagImage(WrenfoldTopic topic, Scope scope) =>
        Asset.LoadAsync<Sprite>(Enum.Parse<UnitTagIcons>(topic.ToString(), ignoreCase: true), scope);
}
