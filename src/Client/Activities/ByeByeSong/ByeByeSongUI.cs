using System;
using System.Linq;
using Client.Layouts.Activities.ByeByeSong.Physicals.ByeByeSongUI;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.ByeByeSong;

/// <summary>The picture of friends who wave goodbye, and the button that stops and starts the song.</summary>
/// <remarks>The child in the middle is part of both buttons: with the stop button it sings, and with the play button it is silent.</remarks>
public sealed class ByeByeSongUI(Scope scope) : Physical(scope)
{
    private ByeByeSongUILayout _layout = null!;

    public event Action? PlayClicked;

    public event Action? PauseClicked;

    public override object PrefabKey => Assets.Activities.ByeByeSong.Physicals.ByeByeSongUI;

    public override bool CanvasObject => true;

    public override void Suspend()
    {
        base.Suspend();
        RunSinger(false);
    }

    public override void Resume()
    {
        base.Resume();
        RunSinger(true);
    }

    public void EnableButton(SongState state)
    {
        _layout.PauseButton.SceneObject.Active = state == SongState.Playing;
        _layout.PlayButton.SceneObject.Active = state == SongState.NotPlaying;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ByeByeSongUILayout(SceneObject);
        _layout.PlayButton.Clicked += () => PlayClicked?.Invoke();
        _layout.PauseButton.Clicked += () => PauseClicked?.Invoke();
        MoveToInterface(_layout.PlayButton);
        MoveToInterface(_layout.PauseButton);
    }

    /// <summary>Stops the mouth of the singing child together with the song, or lets both go on.</summary>
    private void RunSinger(bool runs)
    {
        if (IsInstatiated)
            _layout.PauseButton.SceneObject.GetBelow<Animator>(inactiveToo: true).Single().Enabled = runs;
    }

    /// <summary>Moves a button to the canvas layer above the activity. The backdrop and the other friends stay below it.</summary>
    private void MoveToInterface(UiButton button)
    {
        GameCanvas.ParentToCanvas(button.Transform, parentToMainContainer: false, worldPositionStays: true);
        Deleted += _ => button.SceneObject.Destroy();
    }
}
