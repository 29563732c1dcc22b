using System.Linq;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities.Physicals;
using Client.Physicals;
using Tech.General;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Freezes all other collectors. The child can tap its way out.</summary>
public sealed class FrozenIce(MushroomActivity activity) : Ability
{
    /// <summary>How much flatter and wider the ice is when it breaks.</summary>
    private static readonly Vector3 Squash = new(0.75f, -0.75f, 0.75f);

    private readonly int _hitRequired = Rand.NextInt(Settings.IceMushroomHitMin, Settings.IceMushroomHitMax);
    private int _hitCount;

    public override float Duration => Settings.IceMushroomDuration;

    protected override void Start(Student student)
    {
        activity.Play(Sounds.IceMushroom_Freeze_Player);
        foreach (var target in activity.Students.Where(other => other != student))
        {
            var ice = SetDependant(Ice.SpawnAndAttach(activity, target));
            if (target is Player)
                ice.OnHit += OnHit;
        }
    }

    private void OnHit(Ice theIce)
    {
        activity.Play(Sounds.IceMushroom_BreakbyTouch);
        theIce.LocalScale += Squash / _hitRequired;
        if (++_hitCount >= _hitRequired)
            theIce.Delete();
    }
}
