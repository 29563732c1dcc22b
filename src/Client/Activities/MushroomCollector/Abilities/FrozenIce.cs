using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities.Physicals;
using Client.Physicals;
using Client.Screens;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Freezes all other collectors. The child can break its ice by tapping.</summary>
public sealed class FrozenIce(MushroomActivity activity) : Ability
{
    /// <summary>The time for which a student who was frozen while lying stunned or getting up stays still after the ice has gone.</summary>
    private const int StunnedThawMs = 800;

    /// <summary>The change of the ice's scale from the first tap until it breaks.</summary>
    private static readonly Vector3 Squash = new(0.75f, -0.75f, 0.75f);

    private int _hitRequired;
    private int _hitCount;
    private List<Student> _targetStudents = [];

    public override float Duration => Settings.IceMushroomDuration;

    /// <summary>Creates the master of the ice blocks. It loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => Ice.Prepare(activity);

    /// <param name="student">Not used: the ice freezes the targets that were chosen before.</param>
    public void Activate(Student student)
    {
        activity.Play(Sounds.IceMushroom_Freeze_Player);
        foreach (var target in _targetStudents)
        {
            var ice = SetDependant(Ice.SpawnAndAttach(activity, target));
            if (target is Player)
                ice.OnHit += OnHit;
            target.ActorController.StopMoving();
            target.ActorController.Freeze();
        }
    }

    /// <summary>Handles a tap while the child is frozen.</summary>
    public void OnHit(Ice theIce)
    {
        activity.Play(Sounds.IceMushroom_BreakbyTouch);
        _hitCount++;
        theIce.LocalScale += Squash / _hitRequired;
        if (_hitCount < _hitRequired)
            return;
        GameWorldRuntime.Player.ActorController.Unfreeze();
        theIce.Delete();
    }

    protected override void Start(Student student)
    {
        _hitRequired = Rand.NextInt(Settings.IceMushroomHitMin, Settings.IceMushroomHitMax);
        _hitCount = 0;
        // The child stands in for the classmate that picked the mushroom.
        _targetStudents = [.. activity.Collectors.Collectors.Select(bot => bot == student ? (Student)GameWorldRuntime.Player : bot)];
        Activate(student);
    }

    protected override void Finish(Student student)
    {
        foreach (var target in _targetStudents)
        {
            // The child may have broken its ice already, and unfreezing it again would stop its walk.
            if (target.IsDeleted || !target.ActorController.IsFrozen)
                continue;
            if (target.IsPlayingAnimation(Moves.MushroomStunRecover) || target.IsPlayingAnimation(Moves.MushroomStun))
                target.NewScheduleOnce(StunnedThawMs, target.ActorController.Unfreeze);
            else
                target.ActorController.Unfreeze();
        }
    }
}
