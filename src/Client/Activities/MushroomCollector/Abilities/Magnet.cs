using System.Numerics;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Particles;
using Client.Physicals;
using Tech.Flow;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Draws the mushrooms near a collector into its hands, one after the other.</summary>
public sealed class Magnet(MushroomActivity activity) : Ability
{
    private const float FlightSeconds = 0.3f;

    private Student _student = null!;
    private Transient? _mushroomMove;

    public override float Duration => Settings.MagnetDuration;

    /// <summary>Pulls the next mushroom in range, unless one is still in flight. Called every frame.</summary>
    public void Update()
    {
        // If its mushroom is destroyed on the way, a move is cancelled and never deleted.
        if (_mushroomMove is { IsDeleted: false, IsCanceled: false })
            return;
        foreach (var mushroom in Mushroom.Mushrooms)
        {
            if (mushroom.IsSucked || Vector3.Distance(mushroom.Position, _student.Position) > Settings.MagnetRange)
                continue;
            Pull(mushroom);
            return;
        }
    }

    protected override void Start(Student student)
    {
        _student = student;
        SetDependant(PowerupParticle.SpawnAndAttach(student, GetType()));
        if (student is MushroomCollectorBot bot)
            bot.JustWalkToMushroom = true;
        Timer.Tick += Update;
    }

    protected override void Finish(Student student)
    {
        if (student is MushroomCollectorBot bot)
            bot.JustWalkToMushroom = false;
    }

    private void Pull(Mushroom mushroom)
    {
        activity.Play(Sounds.MagnetMushroom_MushroomFlytoPlayer);
        mushroom.IsSucked = true;
        _mushroomMove = mushroom.MoveTo(_student.Position, FlightSeconds);
        _mushroomMove.Deleted += _ =>
        {
            // The child may have quit the game during the flight.
            if (MushroomActivityGameState.Instance != null)
                mushroom.Interact(_student);
        };
    }
}
