using System.Collections.Generic;
using System.Linq;
using Client.Assets.Activities.Storybook;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data;

namespace Client.Activities.Storybook;

/// <summary>Loads the covers of the topics' books. The pages load their own assets.</summary>
public sealed class StoryBookAssetLoader : ActivityAssetLoader<TopicStorybookActivityData>
{
    /// <summary>The topics whose cover differs with the variety of English.</summary>
    private static readonly WrenfoldTopic[] CultureDependentTopics = [WrenfoldTopic.ColouredThings, WrenfoldTopic.IntroToColours];

    private static readonly Dictionary<TeachingCulture, string> CultureSuffixes = new()
    {
        [TeachingCulture.EnglishUk] = "UK",
        [TeachingCulture.EnglishUs] = "US",
    };

    /// <summary>Whether the cover differs with the variety of English.</summary>
    public static bool TopicThumbnailIsOverridden(WrenfoldTopic topic) => CultureDependentTopics.Contains(topic);

    /// <returns>Null if the topic has no cover.</returns>
    public static Future<Sprite>? LoadThumbnail(WrenfoldTopic topic, Scope scope)
    {
        var topicName = topic.ToString();
        if (TopicThumbnailIsOverridden(topic))
            topicName += CultureSuffixes[LocalisationManager.TeachingCulture];
        var member = AssetHelper.SanitizeMemberName($"TitlePage-{topicName}_thumbnail");
        return EnumUtil.TryParse<Images>(member, out var cover) ? Asset.LoadAsync<Sprite>(cover, scope) : null;
    }
}
