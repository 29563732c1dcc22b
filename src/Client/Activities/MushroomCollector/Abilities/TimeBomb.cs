using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities.Physicals;
using Client.Physicals;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>A bomb that ticks, and then lifts the other collectors near it into the air and takes away their boosted speed.</summary>
public sealed class TimeBomb(MushroomActivity activity, Vector3 position) : Ability
{
    /// <summary>The distance in metres from the middle of the field above which a place is <see cref="OutOfFence"/>.</summary>
    public const float limitBoucingRange = 4.3f;

    private const int BeatsOfFuse = 3;
    private const int LandingMs = 800;

    /// <summary>The extra duration of the ability, because the bomb explodes one beat after its fuse has run out.</summary>
    private const float FuseMarginSeconds = 1;

    /// <summary>The distance in metres below which a student stands exactly on the bomb.</summary>
    private const float SamePlace = 0.00001f;

    private static readonly Vector3 Nudge = new(0, 0, -0.05f);

    private Bomb _bomb = null!;

    public override float Duration => Settings.BombMushroomDelay + Settings.BombMushroomTimeBeforeExplode + FuseMarginSeconds;

    /// <summary>Creates the masters of the bomb and its effects. They load with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        Effect.Initialize(activity, activity.ActivityVariant.BombEffect);
        Effect.Initialize(activity, activity.ActivityVariant.UpdraftEffect);
        Bomb.Prepare(activity);
    }

    public void DropBomb(Student studentOwner)
    {
        _bomb = SetDependant(Bomb.Spawn(activity, position));
        activity.Play(Sounds.BombMushroom_Tick1);
        var countdown = BeatsOfFuse;
        var fuse = NewTimerf(Settings.BombMushroomTimeBeforeExplode / BeatsOfFuse, ongoing: true);
        fuse.Elapsed += () =>
        {
            countdown--;
            if (countdown > 0)
                activity.Play(countdown > 1 ? Sounds.BombMushroom_Tick1 : Sounds.BombMushroom_Tick2);
            if (countdown >= 0)
                return;
            fuse.Delete();
            Explode(studentOwner);
        };
    }

    public void Explode(Student studentOwner)
    {
        activity.Play(Sounds.BombMushroom_Explode);
        Effect.Spawn(activity, activity.ActivityVariant.BombEffect, _bomb, deleteWhenFinished: true);
        _bomb.Delete();
        foreach (var student in MushroomActivityGameState.Students().ToList())
        {
            if (student == studentOwner)
                continue;
            // Moves a student off the exact place of the bomb, to give it a direction in which to fly away. At present, students are only lifted.
            if (Vector3.Distance(student.Position, position) < SamePlace)
                student.Position += Nudge;
            if (Vector3.Distance(student.Position, position) > Settings.BombMushroomRange)
                continue;
            // Belongs to the student, because it lasts longer than the ability.
            student.NewCoroutine(() => BuncingOff(student));
            MushroomActivityGameState.GetUserState(student).DropAllMushrooms();
        }
    }

    /// <summary>A routine in which a student is carried up and put down again.</summary>
    public IEnumerator BuncingOff(Student student)
    {
        student.ActorController.StopMoving();
        student.ActorController.DenialOfMoving = true;
        student.PlayAnimation(Moves.Updraft, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        Effect.Spawn(activity, activity.ActivityVariant.UpdraftEffect, student, deleteWhenFinished: true);
        yield return Settings.BombMushroomStunDuration;
        // A child who has left the game can already move again, with its usual animations.
        if (MushroomActivityGameState.Instance == null)
            yield break;
        student.PlayAnimation(Moves.UpdraftExit, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return LandingMs;
        student.PlayAnimation(ActorAnimations.Default);
        student.ActorController.DenialOfMoving = false;
    }

    /// <summary>Whether a place is too far from the middle of the field to land there. Not used at present: students land where they stood.</summary>
    public bool OutOfFence(Vector3 position) => Vector3.Distance(position, activity.AreaDetail.Centre.Position) > limitBoucingRange;

    protected override void Start(Student student) => NewScheduleOncef(Settings.BombMushroomDelay, () => DropBomb(student));
}
