using System.Collections;
using Client.Activities.Storybook2;
using Client.Entities.ActivityLauncher;
using Client.Localisation;
using Client.Screens.Common;

namespace Client.Activities.LiveStorybook;

/// <summary>Reads a book from the web in the reader of the level books.</summary>
public sealed class LiveStorybookActivity(URLActivityData data, ActivitySequence sequence)
    : Storybook2Activity(Storybook2ActivityData.DefaultStorybook2, sequence)
{
    /// <summary>The folder of the book, with a slash at its end.</summary>
    private readonly string _bookPath = (data.ContentUrl ?? "").TrimEnd('/') + "/";

    protected override IEnumerator LoadAllContentInternal()
    {
        var loading = LiveStorybookData.Load(this, _bookPath);
        // Quitting waits for the end of loading, and a slow server must not hold the user back.
        while (!loading.IsDeleted && !ActivitySequence.IsQuiting)
            yield return null;
        if (ActivitySequence.IsQuiting || loading.Value is not { } book)
            yield break;
        SetSpreads(book.Spreads);
        TitleImage = book.TitleImage;
    }

    protected override IEnumerator ReadBook()
    {
        if (Spreads.Count > 0)
            yield return base.ReadBook();
        else
            yield return SetDependant(GenericPopup.Show("", Strings.Activity.LiveStorybook.NotAvailable));
    }
}
