using System;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Monster.Physicals;

/// <summary>Base of the blanks and letters of a spelled word, which can pulse to draw the eye.</summary>
public abstract class PhonicsSlot(MonsterActivity activity) : Physical(activity)
{
    private const float PunchSeconds = 0.5f;

    private Timer? _punch;

    protected MonsterActivity Activity { get; } = activity;

    /// <summary>Grows to twice the size and shrinks back. A new pulse replaces the one that is running.</summary>
    public Timer Punch()
    {
        _punch?.Delete();
        _punch = AnimateFor(PunchSeconds, share => SetSize(share < 1 ? 1 + MathF.Sin(share * MathF.PI) : 1));
        return _punch;
    }

    /// <param name="factor">A multiple of the size that the template has.</param>
    protected abstract void SetSize(float factor);
}
