using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>A part of an activity's logic that hears of the input and the focus of its screen.</summary>
public class ActivityBeat : Transient
{
    /// <summary>A beat that belongs to nothing and hears of nothing.</summary>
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

        // The screen outlives the beats of a run that was restarted.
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

    /// <summary>A routine that ends the input. Who overrides it runs this too.</summary>
    public virtual IEnumerator Cleanup()
    {
        Activity?.ActivitySequence.HandlingInput -= HandleInput;
        yield break;
    }
}
