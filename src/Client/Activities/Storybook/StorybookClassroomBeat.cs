using System.Collections;
using System.Numerics;
using Client.Enums;
using Tech.Flow;

namespace Client.Activities.Storybook;

/// <summary>Reads a storybook outside the world, in a lesson or from the library, on a table and with a book of its own.</summary>
public sealed class StorybookClassroomBeat : StorybookPlatformBeat
{
    /// <summary>The book's position, high above any area, so that nothing hides the book or casts a shadow on it.</summary>
    private static readonly Vector3 BookPosition = new(0, 500, 0);

    private readonly Future<Physicals.Storybook> _storybook;

    public StorybookClassroomBeat(StorybookActivity activity) : base(activity)
    {
        _storybook = NewFuture<Physicals.Storybook>();
        NewCoroutine(CreateBook);
    }

    public override bool ShouldShowBackground => true;

    public override bool ShouldDoOpenBookAnimation => false;

    public override Future<Physicals.Storybook> CreateStorybookPhysical() => _storybook;

    public override IEnumerator TransitionToZoomedStorybookCamera()
    {
        var book = _storybook.Value.Transform;
        Activity.ActivityCamera!.SetCamera(GetZoomedCamera(book.Forward, book.Position), LerpMode.Snap);

        // Only the book and the table behind it are to be seen.
        SetCullingMask();
        yield break;
    }

    public override Transient CameraCleanup() => DeletedTransient();

    /// <summary>Does nothing, because the book still has to close on its table. The mask is put back when this beat is deleted.</summary>
    public override void RestoreCullingMask()
    {
    }

    private IEnumerator CreateBook()
    {
        var book = new Physicals.Storybook(Activity);
        yield return book.Load();
        book.Instantiate(BookPosition);
        _storybook.Value = book;
    }
}
