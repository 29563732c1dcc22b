using System.Collections;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities.Physicals;
using Client.Physicals;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>A bomb that ticks, and then lifts all other collectors into the air for a moment.</summary>
public sealed class TimeBomb(MushroomActivity activity, Vector3 position) : Ability
{
    private const float Beat = Settings.BombMushroomTimeBeforeExplode / 3;
    private const float LandingSeconds = 0.8f;
    private const float Crossfade = 0.2f;

    /// <summary>It lasts until everybody has landed.</summary>
    public override float Duration => Settings.BombMushroomTimeBeforeExplode + 1 + Settings.BombMushroomStunDuration + LandingSeconds;

    protected override void Start(Student student) => NewCoroutine(() => DropBomb(student));

    private IEnumerator DropBomb(Student studentOwner)
    {
        var bomb = SetDependant(activity.FindMaster<Bomb>()!.CloneInstantiate(position));
        foreach (var tick in new[] { Sounds.BombMushroom_Tick1, Sounds.BombMushroom_Tick1, Sounds.BombMushroom_Tick2 })
        {
            activity.Play(tick);
            yield return Beat;
        }

        yield return Beat;
        bomb.Delete();
        Explode(studentOwner);
    }

    private void Explode(Student studentOwner)
    {
        activity.Play(Sounds.BombMushroom_Explode);
        Effect.Spawn(activity, activity.ActivityVariant.BombEffect, position, deleteWhenFinished: true);
        foreach (var student in activity.Students)
        {
            if (student != studentOwner && Vector3.Distance(student.Position, position) <= Settings.BombMushroomRange)
                NewCoroutine(() => BuncingOff(student));
        }
    }

    private IEnumerator BuncingOff(Student student)
    {
        student.ActorController.StopMoving();
        student.ActorController.DenialOfMoving = true;
        student.PlayAnimation(Moves.Updraft, crossfadeDuration: Crossfade);
        Effect.Spawn(activity, activity.ActivityVariant.UpdraftEffect, student, deleteWhenFinished: true);
        yield return Settings.BombMushroomStunDuration;
        student.PlayAnimation(Moves.UpdraftExit, crossfadeDuration: Crossfade);
        yield return LandingSeconds;
        student.PlayAnimation(ActorAnimations.Default);
        student.ActorController.DenialOfMoving = false;
    }
}
