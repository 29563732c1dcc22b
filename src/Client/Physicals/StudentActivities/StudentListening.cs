/*
 * Turns a student towards a speaker and plays a random listening animation, again and again while
 * the speaker exists. A player who joins goes through the same Listen routine, but only once per
 * join. The base class decides when to call Join and Leave, and the deletion of the speaker stops
 * the whole behaviour.
 */
using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student listen to the speaker of its group, which the player can join.</summary>
public sealed class StudentListening : StudentInvitingPlayer
{
    private static readonly Animation[] Listening = [Moves.IdleListening1, Moves.IdleListening2, Moves.IdleListening3];

    private readonly Student _speaker;
    private Coroutine? _playerListening;

    public StudentListening(Area area, Student student, Student speaker, RuntimeObjectCrowdSpot spot) : base(area, student, spot)
    {
        _speaker = speaker;
        speaker.Deleted += _ => Stop();
    }

    protected override IEnumerator RunFunStuffInternal()
    {
        while (!_speaker.IsDeleted)
        {
            yield return Listen(Student);
            yield return SomeDelayBeforeNext;
        }
    }

    protected override void Join(Player player)
    {
        base.Join(player);
        _playerListening = Run.NewCoroutine(() => Listen(player));
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.JoinTalking, null);
    }

    protected override void Leave(Player player)
    {
        // Cancelled first, or a turn still in progress could end in a listening animation after
        // the base class has restored the default one.
        _playerListening?.Delete();
        base.Leave(player);
    }

    private IEnumerator Listen(Student who)
    {
        if (!_speaker.IsDeleted)
            yield return who.LookAt(_speaker, tween: true);
        PlayAny(Listening, who);
    }
}
