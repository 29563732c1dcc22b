using System.Collections;
using System.Linq;
using Client.Areas;
using Client.Cinecameras;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Enums;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.CelebrateProgression;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals.StudentActivities;

/// <summary>The base class for activities that the player joins by standing beside the student for a moment, and leaves by walking away.</summary>
public abstract class StudentInvitingPlayer(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentNonTraversal(area, student, spot)
{
    /// <summary>The player can join from less than this distance, in metres.</summary>
    public const float InvitingRange = 2;

    /// <summary>The milliseconds that the player has to stand still before joining, and the pause after a refused join.</summary>
    public const int InvitingDelay = 2500;

    /// <summary>The time between the repeated animations of a player who has joined, in milliseconds.</summary>
    public const int Interval = 5000;

    private const float CloseUpMetres = 5;

    private Cinegroup? _closeUp;

    protected virtual bool CameraCloseUpEnabled => true;

    /// <summary>Changes the animation of a player who has joined. It ends when the player leaves.</summary>
    protected Timer? RepeatSchedule { get; set; }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        Run.NewCoroutine(RunFunStuffInternal);
        yield return Run.NewCoroutine(MakePlayerJoin);
    }

    /// <summary>A routine in which the student performs the activity.</summary>
    protected abstract IEnumerator RunFunStuffInternal();

    /// <summary>Lets the player take part.</summary>
    protected virtual void Join(Player player)
    {
        if (CameraCloseUpEnabled)
            _closeUp = CreateCloseUp(player);
    }

    /// <summary>Undoes <see cref="Join"/>.</summary>
    protected virtual void Leave(Player player)
    {
        if (_closeUp is { IsDeleted: false })
            _closeUp.Delete(LerpMode.Smooth);
        _closeUp = null;
        RepeatSchedule?.Delete();
        RepeatSchedule = null;
        // Leave the current animation now instead of at its end, because a walk begins only in the default state.
        if (player is { IsDeleted: false, IsActive: true })
            player.PlayAnimationOnce(ActorAnimations.Default, crossfadeDuration: CrossfadeDuration);
    }

    private static bool PlayerIsBusy() => GameWorldRuntime.PlayerOrNull is not { IsDeleted: false } player
        || player.IsMoving
        || player.Controller.IsInteractingWithNewInteractiveObject
        || DialogueManager.Instance?.Current != null
        || YesNoPrompt.Current != null
        || GameManager.PlayerIsInActivity()
        || CelebrateProgressionSequence.IsRunning
        || AreaManager.Instance?.Current?.InteractiveWorld is { IsInteracting: true };

    private static bool PlayerAlreadyJoinedThisOrOtherFunStuff() => GameWorldRuntime.Player.WorldActivity != null;

    private IEnumerator MakePlayerJoin()
    {
        while (true)
        {
            if (PlayerIsBusy() || GameWorldRuntime.Player.Position.Distance2D(Student.Position) >= InvitingRange)
            {
                yield return null;
                continue;
            }

            var watcher = WaitForPlayerToMove();
            yield return watcher.NewTimer(InvitingDelay);
            if (watcher.IsDeleted)
                continue;
            if (PlayerAlreadyJoinedThisOrOtherFunStuff())
            {
                yield return InvitingDelay;
                watcher.Delete();
                continue;
            }

            JoinUntil(watcher);
            yield return watcher;
        }
    }

    /// <summary>Returns a service that ends as soon as the player moves or is busy.</summary>
    private Service WaitForPlayerToMove()
    {
        var watcher = Run.NewService();
        var place = GameWorldRuntime.Player.Position;
        watcher.Tick += () =>
        {
            if (PlayerIsBusy() || GameWorldRuntime.Player.Position != place)
                watcher.Delete();
        };
        return watcher;
    }

    private void JoinUntil(Transient watcher)
    {
        var player = GameWorldRuntime.Player;
        Join(player);
        player.WorldActivity = watcher;
        watcher.Deleted += _ =>
        {
            Leave(player);
            player.WorldActivity = null;
        };
    }

    /// <summary>Frames everybody at the spot together with the player.</summary>
    private Cinegroup CreateCloseUp(Player player) => GameCamera.CreateCloseUpOfPositions(
        Group.Append(player).Select(static member => member.Position), CloseUpMetres, LerpMode.Smooth);
}
