using System.Collections;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Areas;
using Client.Cinecameras;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Enums;
using Client.Screens;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals.StudentActivities;

/// <summary>A pastime that the child joins by standing still beside it for a moment, and leaves by walking away.</summary>
public abstract class StudentInvitingPlayer(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentNonTraversal(area, student, spot)
{
    public const float InvitingRange = 2;

    /// <summary>How long the child has to stand still, in milliseconds.</summary>
    public const int InvitingDelay = 2500;

    /// <summary>After so many milliseconds the child may change its move.</summary>
    public const int Interval = 5000;

    private const float CloseUpDistance = 5;

    protected virtual bool CameraCloseUpEnabled => true;

    /// <summary>What is noted when the child joins.</summary>
    protected abstract InteractiveWorldObserver.Action Joining { get; }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        Run.NewCoroutine(RunFunStuffInternal);
        while (true)
        {
            if (GameWorldRuntime.Player is { } player && player.Position.Distance2D(Student.Position) < InvitingRange && !PlayerIsBusy(player))
                yield return Invite(player, WaitForPlayerToMove(player));
            yield return null;
        }
    }

    protected abstract IEnumerator RunFunStuffInternal();

    /// <param name="visit">Ends when the child leaves, and takes along all that depends on it.</param>
    protected abstract void Join(Player player, Transient visit);

    private static bool PlayerIsBusy(Player player) => player.IsDeleted || !player.IsActive
        || player.IsMoving || player.Controller.IsInteractingWithNewInteractiveObject
        // Whatever else has the screen, a celebration or the wardrobe, has the child too.
        || ScreenManager.Current is not GameWorldRuntime || player.Controller.DenialOfMoving || player.Controller.InteractBlockers.Count > 0
        || DialogueManager.Instance?.Current != null || YesNoPrompt.Current != null || ActivityManager.Instance?.Current != null
        || AreaManager.Instance?.Current?.InteractiveWorld is { IsInteracting: true };

    private Service WaitForPlayerToMove(Player player)
    {
        var watcher = Run.NewService();
        var place = player.Position;
        watcher.Tick += () =>
        {
            if (PlayerIsBusy(player) || player.Position != place)
                watcher.Delete();
        };
        return watcher;
    }

    private IEnumerator Invite(Player player, Transient watcher)
    {
        yield return watcher.NewTimer(InvitingDelay);
        if (watcher.IsDeleted)
            yield break;
        if (player.WorldActivity != null)
        {
            yield return InvitingDelay;
            watcher.Delete();
            yield break;
        }

        player.WorldActivity = watcher;
        var closeUp = CameraCloseUpEnabled
            ? GameCamera.CreateCloseUpOfPositions(Group.Append(player).Select(static member => member.Position), CloseUpDistance, LerpMode.Smooth)
            : null;
        watcher.Deleted += _ => Leave(player, closeUp);
        InteractiveWorldObserver.Report(Joining, null);
        Join(player, watcher);
        yield return watcher;
    }

    private void Leave(Player player, Cinegroup? closeUp)
    {
        player.WorldActivity = null;
        if (closeUp is { IsDeleted: false })
            closeUp.Delete(LerpMode.Smooth);
        // At once: the child wants to walk, and would have to wait for the end of a move.
        if (player is { IsDeleted: false, IsActive: true })
            player.PlayAnimationOnce(ActorAnimations.Default, crossfadeDuration: CrossfadeDuration);
    }
}
