using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>A part of an activity's logic. It receives the input and the focus events of the activity's screen.</summary>
public class ActivityBeat : Transient
{
    /// <summary>Creates a beat without an activity, which receives no events.</summary>
    public ActivityBeat()
    {
    }

    public ActivityBeat(ActivityMainLoop activity)
    {
        Activity = activity;
        var sequence = activity.ActivitySequence;
        sequence.LosingFocus += LostFocus;
        sequence.GainingFocus += GainedFocus;
        sequence.HandlingInput += HandleInput;

        // A restart deletes the beats of the old run, but keeps the screen.
        Deleted += _ =>
        {
            sequence.LosingFocus -= LostFocus;
            sequence.GainingFocus -= GainedFocus;
            sequence.HandlingInput -= HandleInput;
        };
        DependsOn(activity);
    }

    public ActivityMainLoop? Activity { get; }

    public virtual void LostFocus(Screen screen)
    {
    }

    public virtual void GainedFocus(Screen screen)
    {
    }

    public virtual void HandleInput()
    {
    }

    /// <summary>Stops the input to this beat. An override must also run this base routine.</summary>
    public virtual IEnumerator Cleanup()
    {
        Activity?.ActivitySequence.HandlingInput -= HandleInput;
        yield break;
    }
}
