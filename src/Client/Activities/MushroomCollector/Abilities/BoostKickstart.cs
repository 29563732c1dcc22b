using Client.Activities.MushroomCollector.Particles;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>A short burst of great speed. Not used at present: no mushroom gives it.</summary>
public sealed class BoostKickstart : Boost
{
    public override float Duration => Settings.BoostKickstartDuration;

    public override float SpeedMultiplier => Settings.BoostKickstartSpeedMultiplier;

    protected override void Start(Student student)
    {
        base.Start(student);
        SetDependant(PowerupParticle.SpawnAndAttach(student, GetType()));
    }
}
