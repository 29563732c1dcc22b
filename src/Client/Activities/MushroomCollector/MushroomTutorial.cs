using System;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Tutorials;

namespace Client.Activities.MushroomCollector;

/// <summary>Explains the listening game, helps a child that keeps choosing wrong beds, and shows each special mushroom once.</summary>
public sealed class MushroomTutorial : UIActivityTutorialSpots
{
    private const float UsualCameraMetres = 13;

    private readonly MushroomActivity _activity;

    public MushroomTutorial(MushroomActivity activity)
    {
        _activity = activity;
        SpotSizeScaleDistance = UsualCameraMetres;
        activity.CorrectBedIdentified += bed => SpotSizeScalePosition = bed;
        MonkeyIntroducesMushroomListenUnderstandWord.TryAdd(this, activity);
        MonkeyOffersMushroomTutorial.TryAdd(this, activity);
        MonkeySaysListenCarefully.TryAdd(this, activity);

        BoostMushroom.Spawned += SpecialMushroomSpawned;
        MagnetMushroom.Spawned += SpecialMushroomSpawned;
        IceMushroom.Spawned += SpecialMushroomSpawned;
        BombMushroom.Spawned += SpecialMushroomSpawned;
        activity.RoundEnded += RoundEnded;
        // Cleanup is not called when the activity is quit before it has started.
        Deleted += _ => Cleanup();
    }

    public override void Cleanup()
    {
        _activity.RoundEnded -= RoundEnded;
        BoostMushroom.Spawned -= SpecialMushroomSpawned;
        MagnetMushroom.Spawned -= SpecialMushroomSpawned;
        IceMushroom.Spawned -= SpecialMushroomSpawned;
        BombMushroom.Spawned -= SpecialMushroomSpawned;
        base.Cleanup();
    }

    public void SpecialMushroomSpawned(Type specialMushroomType)
    {
        MonkeyIntroducesSpecialMushroom.TryAdd(this, _activity, specialMushroomType);
        // A hint that has not begun is still counting mistakes, and would keep the introduction waiting. The end of the round queues another hint.
        // No mistake is forgotten, because special mushrooms grow only after right answers.
        if (SequenceCurrent is MonkeySaysListenCarefully { HasBegun: false })
            KillSequence();
        NextSequence();
    }

    public void RoundEnded(int round)
    {
        MonkeySaysListenCarefully.TryAdd(this, _activity);
        NextSequence();
    }
}
