using System.Collections;
using System.Numerics;
using Client.Activities.Common;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Draws the mushrooms near a collector into its hands, one after the other.</summary>
public sealed class Magnet(MushroomActivity activity) : Ability
{
    private const float FlightSeconds = 0.3f;

    public override float Duration => Settings.MagnetDuration;

    protected override void Start(Student student)
    {
        SetDependant(HeadEffect.Spawn(activity, student.Transform, activity.ActivityVariant.MagnetPowerupEffect));
        NewCoroutine(() => Attract(student));
    }

    private static Mushroom? NextInRange(Student student)
    {
        foreach (var mushroom in Mushroom.Mushrooms)
        {
            if (!mushroom.IsSucked && Vector3.Distance(mushroom.Position, student.Position) <= Settings.MagnetRange)
                return mushroom;
        }

        return null;
    }

    private IEnumerator Attract(Student student)
    {
        while (true)
            yield return NextInRange(student) is { } mushroom ? Pull(mushroom, student) : null;
    }

    private IEnumerator Pull(Mushroom mushroom, Student student)
    {
        mushroom.IsSucked = true;
        activity.Play(Sounds.MagnetMushroom_MushroomFlytoPlayer);
        var from = mushroom.Position;
        var to = student.Position;
        yield return mushroom.NewGlide(FlightSeconds, share => mushroom.Position = Vector3.Lerp(from, to, share));
        mushroom.Interact(student);
    }
}
