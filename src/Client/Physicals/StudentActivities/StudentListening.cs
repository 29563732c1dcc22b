using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Listens to the one who speaks in its group.</summary>
public sealed class StudentListening : StudentInvitingPlayer
{
    private static readonly Animation[] Listening = [Moves.IdleListening1, Moves.IdleListening2, Moves.IdleListening3];

    private readonly Student _speaker;

    public StudentListening(Area area, Student student, Student speaker, RuntimeObjectCrowdSpot spot) : base(area, student, spot)
    {
        _speaker = speaker;
        speaker.Deleted += _ => Stop();
    }

    protected override InteractiveWorldObserver.Action Joining => InteractiveWorldObserver.Action.JoinTalking;

    protected override IEnumerator RunFunStuffInternal()
    {
        while (!_speaker.IsDeleted)
        {
            yield return Listen(Student);
            yield return SomeDelayBeforeNext;
        }
    }

    protected override void Join(Player player, Transient visit) => visit.NewCoroutine(() => Listen(player));

    private IEnumerator Listen(Student who)
    {
        if (!_speaker.IsDeleted)
            yield return who.LookAt(_speaker, tween: true);
        PlayAny(Listening, who);
    }
}
