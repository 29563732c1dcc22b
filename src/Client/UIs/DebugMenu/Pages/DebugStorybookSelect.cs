/*
 * Draws one button per topic and, when it is pressed, builds an activity sequence from the general
 * storybook configuration and data for that topic. The topic alone decides which book is shown, as
 * the configuration is the same for them all.
 */
using System;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Velmont.Curriculum.Data;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that starts the storybook of any topic. Topics without a book are greyed.</summary>
public sealed class DebugStorybookSelect : DebugMenuBase
{
    public static void DrawStorybookSelector()
    {
        foreach (var topic in Enum.GetValues<WrenfoldTopic>())
            DrawButton($"[{topic}]", () => Start(topic), StoryBookPage.IsWritten(TopicStorybookActivityData.GetTopicStorybookID(topic)));
    }

    private static void Start(WrenfoldTopic topic)
    {
        // Without a storybook configuration, a press does nothing.
        if (ActivityConfigurations.GetInstance().TryGet(EngineActivityType.Storybook, out var configuration))
            new ActivitySequence(configuration, new TopicStorybookActivityData(topic), configuration.CreateActivityVariationExecutor()).StartWhenReady();
    }
}
