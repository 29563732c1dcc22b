using Client.Activities.Common;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Makes a collector run faster, until the end of the next round at the latest.</summary>
public sealed class BoostByMushroom(MushroomActivity activity) : Ability
{
    private readonly int _roundToFinish = activity.RoundNumber + 1;

    public override float Duration => Settings.BoostMushroomDuration;

    protected override void Start(Student student)
    {
        student.ActorController.SpeedMultiplier = Settings.BoostMushroomSpeedMultiplier;
        SetDependant(HeadEffect.Spawn(activity, student.Transform, activity.ActivityVariant.BoostPowerupEffect));
        activity.RoundEnded += RoundEnded;
    }

    protected override void Finish(Student student)
    {
        activity.RoundEnded -= RoundEnded;
        if (!student.IsDeleted)
            student.ActorController.SpeedMultiplier = Settings.RunSpeed;
    }

    private void RoundEnded(int roundEnded)
    {
        if (roundEnded == _roundToFinish)
            Delete();
    }
}
