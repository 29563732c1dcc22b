/*
 * Creates the video screen with the scene, starts it once loaded, and runs until the screen is
 * deleted.
 */
using System.Collections;
using Client.Activities.Activities2D;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.LiveVideo;

/// <summary>Plays a lesson's video from the web, and ends with it.</summary>
public sealed class LiveVideoActivity(VideoActivityData data, ActivitySequence sequence) : ActivityMainLoop2D<LiveVideoScene, VideoActivityData>(data, sequence)
{
    private LiveVideoUI _screen = null!;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _screen = new LiveVideoUI(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        // The address must be set before Instantiate, because the screen opens the video as soon
        // as it is instantiated.
        _screen.SetUrl(ActivityData.URL);
        while (!_screen.IsLoaded)
            yield return null;
        _screen.Instantiate();
        // Waits until the screen deletes itself at the video's end.
        yield return _screen;
    }
}
