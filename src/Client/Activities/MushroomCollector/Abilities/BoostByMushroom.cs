/*
 * Gives a student a speed boost that ends by timer or when the round after the one of its
 * construction ends, whichever is first.
 */
using Client.Activities.MushroomCollector.Particles;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Makes a collector run faster, until the end of the next round at the latest.</summary>
public sealed class BoostByMushroom(MushroomActivity activity) : Boost
{
    /// <summary>
    /// With RoundNumber 3 at construction, RoundEnded(3) leaves the boost running and RoundEnded(4)
    /// removes it.
    /// </summary>
    private readonly int _roundToFinish = activity.RoundNumber + 1;
    private Student _student = null!;

    public override float Duration => Settings.BoostMushroomDuration;

    public override float SpeedMultiplier => Settings.BoostMushroomSpeedMultiplier;

    public void RoundEnded(int roundEnded)
    {
        if (roundEnded == _roundToFinish)
            Remove(_student, GetType());
    }

    protected override void Start(Student student)
    {
        base.Start(student);
        _student = student;
        SetDependant(PowerupParticle.SpawnAndAttach(student, GetType()));
        activity.RoundEnded += RoundEnded;
        // A leftover handler would call Remove by student and kind, and so could end a newer boost
        // early.
        Deleted += _ => activity.RoundEnded -= RoundEnded;
    }
}
