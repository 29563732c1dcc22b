/*
 * Turns a press on the background into BackgroundClicked, which the game counts as a miss. It is
 * sent to the back on creation, so that balloons lie in front of it.
 */
using System;
using Tech.Engine;
using Templates = Client.Assets.Activities.BalloonPop.Physicals;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>The background behind all balloons, which receives the taps that miss them.</summary>
public sealed class ClickableBackgroundPhysical(Scope scope) : Physical2D(scope)
{
    public event Action? BackgroundClicked;

    public override object PrefabKey => Templates.ClickableBackground;

    /// <summary>
    /// Without a subscriber, as before and after the timed play, a press raises nothing.
    /// </summary>
    public void OnBackgroundClicked() => BackgroundClicked?.Invoke();

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        OnBackgroundClicked();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        this.SendToBack();
    }
}
