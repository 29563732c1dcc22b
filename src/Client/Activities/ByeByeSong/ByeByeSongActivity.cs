using System.Collections;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.ByeByeSong;

/// <summary>The goodbye song at the end of a lesson, with a button that stops and starts it. It lasts until the teacher goes on.</summary>
public sealed class ByeByeSongActivity : ActivityMainLoop<ByeByeSongActivityData>
{
    private readonly ByeByeSongUI _ui;

    public ByeByeSongActivity(ByeByeSongActivityData data, ActivitySequence sequence) : base(data, sequence)
    {
        Runner = new ByeByeSongRunner(data.SongType, this);
        _ui = new ByeByeSongUI(this);
    }

    public ByeByeSongRunner Runner { get; }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return Runner.Song.Loading;
        _ui.Instantiate();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _ui.PauseClicked += Runner.StopSong;
        _ui.PlayClicked += Runner.PlaySong;
        Runner.SongStateChanged += _ui.EnableButton;
        Runner.PlaySong();
        yield return NewTransient();
    }
}
