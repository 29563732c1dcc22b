using System.Collections;
using Client.Activities.Storybook2;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.LiveStorybook;

/// <summary>A level book that comes from the web. One that can't be had closes at once.</summary>
public sealed class LiveStorybookActivity(URLActivityData data, ActivitySequence sequence)
    : Storybook2Activity(Storybook2ActivityData.DefaultStorybook2, sequence)
{
    protected override IEnumerator LoadAllContentInternal()
    {
        var book = LiveStorybookData.Load(this, data.ContentUrl ?? "");
        yield return book;
        if (book.Value != null)
        {
            Spreads = book.Value.Spreads;
            TitleImage = book.Value.TitleImage;
        }
    }

    protected override IEnumerator RunActivityInternal()
    {
        if (Spreads.Count > 0)
            yield return base.RunActivityInternal();
    }
}
