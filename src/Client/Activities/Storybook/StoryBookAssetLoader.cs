using System;
using Client.Assets.Activities.Storybook;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;
using Velmont.Curriculum.Data;

namespace Client.Activities.Storybook;

/// <summary>Finds the covers of the topics' books. The pages load what they need by themselves.</summary>
public sealed class StoryBookAssetLoader : ActivityAssetLoader<TopicStorybookActivityData>
{
    /// <summary>Whether the cover differs with the kind of English.</summary>
    public static bool TopicThumbnailIsOverridden(WrenfoldTopic topic) => topic is WrenfoldTopic.ColouredThings or WrenfoldTopic.IntroToColours;

    /// <returns>Null if the topic has no book.</returns>
    public static Future<Sprite>? LoadThumbnail(WrenfoldTopic topic, Scope scope)
    {
        var culture = !TopicThumbnailIsOverridden(topic) ? "" : LocalisationManager.TeachingCulture == TeachingCulture.EnglishUs ? "US" : "UK";
        return StoryBookPage.IsWritten(TopicStorybookActivityData.GetTopicStorybookID(topic))
            && Enum.TryParse<Images>($"TitlePage{topic}{culture}Thumbnail", ignoreCase: true, out var cover)
            ? Asset.LoadAsync<Sprite>(cover, scope)
            : null;
    }
}
