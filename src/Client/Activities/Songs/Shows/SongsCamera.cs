using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Songs.Shows;

/// <summary>Plays the camera shots of a song show, one at a time.</summary>
/// <param name="animationControllerAsset">The key of the animator controller whose states are the shots.</param>
public sealed class SongsCamera(ActivityMainLoop activity, object animationControllerAsset) : ActivityBeat(activity)
{
    private AnimatorAsset? _controller;
    private Transient? _currentShot;
    private bool _looping;

    public IEnumerator Load()
    {
        var loading = Asset.LoadAsync<AnimatorAsset>(animationControllerAsset, Activity);
        yield return loading;
        _controller = loading.Value;
    }

    /// <param name="revert">Has no effect at present.</param>
    /// <returns>A transient that ends when the shot has played or another one has replaced it.</returns>
    public Transient Run(Animation animation, bool revert = false)
    {
        // A loop has to end here: it would start its shot again and so replace the new one.
        BackToArea();
        var shot = _currentShot = Activity!.ActivityCamera!.PlayAnimation(_controller!, animation, revert, Activity);
        shot.Deleted += _ => _currentShot = null;
        return shot;
    }

    /// <summary>Plays a shot again and again. Not used at present.</summary>
    public void Loop(Animation animation)
    {
        var shot = Run(animation);
        _looping = true;
        shot.Deleted += _ =>
        {
            if (_looping && !IsDeleted && Activity!.ActivityCamera is { IsDeleted: false })
                Loop(animation);
        };
    }

    /// <summary>Lets the running shot play to its end, and starts no further one.</summary>
    public void AbortLooping() => _looping = false;

    /// <summary>Ends the running shot at once.</summary>
    public void BackToArea()
    {
        AbortLooping();
        _currentShot?.Delete();
    }
}
