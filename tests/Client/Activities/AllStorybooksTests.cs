/*
 * Opens storybooks of two kinds one after another and quits each before its end. The topics come
 * from an enumeration and the levels from a loaded list; both become activity data, so that one
 * loop can play them.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Activities.Storybook2;
using Client.Learning;
using EngineClient;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;

namespace Tests.Activities;

public sealed class AllStorybooksTests : PlayedActivity
{
    [Fact]
    public void EveryStorybookOpensAndCanBeQuit()
    {
        // Topics without a thumbnail are left out.
        List<ActivityData> topics = [.. Enum.GetValues<WrenfoldTopic>()
            .Where(static topic => StoryBookAssetLoader.LoadThumbnail(topic, ActivityQuickStartRuntime.Instance!) != null)
            .Select(static topic => new TopicStorybookActivityData(topic))];
        var loading = Storybook2Book.LoadBooks(ActivityQuickStartRuntime.Instance!);
        Until(() => loading.Available);
        List<ActivityData> levels = [.. loading.Value.Select(static book => new Storybook2ActivityData(book.StorybookSubLevel, false))];
        foreach (var (kind, books) in new[] { (EngineActivityType.Storybook, topics), (EngineActivityType.Storybook2, levels) })
        {
            // Guards against a list so short that the loop would test little or nothing.
            Assert.True(books.Count >= 8);
            foreach (var data in books)
            {
                var book = Play<ActivityMainLoop>(kind, data);

                // Reading takes long, and the books of a kind are all made alike.
                if (data == books[0] || data == books[^1])
                {
                    // A main loop that is no StorybookActivity passes at once; the others are
                    // awaited until the page can be turned.
                    Until(() => book is not StorybookActivity story || story.TurnButton.Interactable);
                    Tap("RightButton");
                    Wait(2);
                }

                Quit();
                Assert.False(book.Completed);
            }
        }
    }
}
