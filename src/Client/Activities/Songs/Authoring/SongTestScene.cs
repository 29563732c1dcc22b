/*
 * Starts the engine services and then a TestSongsActivity on the scene's timeline, and draws its
 * progress once it has loaded.
 */
using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Songs.Authoring;

/// <summary>Runs the <see cref="TestSongsActivity"/> in the development scene "SongTest", and shows its state.</summary>
public sealed class SongTestScene : ScriptComponent
{
    public TimelineDirector Director = null!;

    private TestSongsActivity? _harness;

    protected override void Begin()
    {
        Scope.SetMainEngineSceneName(SceneObject.Scene.Name);
        _ = new Coroutine(Load);
    }

    protected override void PaintGui()
    {
        // Also returns while the harness is null. Its Song is only set during loading, so the
        // boxes must wait.
        if (_harness is not { IsLoading: false })
            return;
        Gui.Box($"Timeline {Director.Time:0.00} s, verse {_harness.VersesBegun}");
        Gui.Box(_harness.Song.IsPlaying ? "Playing" : "Ended");
    }

    private IEnumerator Load()
    {
        // The sound must be running before the harness loads its music event.
        yield return SongsEditorController.StartServices();
        GameCanvas.Initialize(isFullScreen: false);
        _harness = new TestSongsActivity(Director);
    }
}
