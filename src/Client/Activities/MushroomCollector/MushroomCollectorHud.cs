using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud;
using Client.Learning;
using Client.Physicals;
using Tech.Engine;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector;

/// <summary>The names and points of the three collectors.</summary>
public sealed class MushroomCollectorHud(MushroomActivity activity) : Physical(activity)
{
    private const int MilestoneEvery = 10;
    private const int LastOfEveryTen = 250;
    private const int LastMilestone = 300;

    private static readonly Sounds[] Steps = [Sounds.Mushroom_Feedback1, Sounds.Mushroom_Feedback2, Sounds.Mushroom_Feedback3, Sounds.Mushroom_Feedback4];

    private readonly CollectedMushroom _flyer = new(activity);
    private MushroomCollectorHudLayout _layout = null!;

    /// <summary>The child's first.</summary>
    public List<StudentScoreHud> Scores { get; } = [];

    public override object PrefabKey => activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    /// <summary>What is heard when the child has exactly so many points.</summary>
    public static Sounds? FeedbackFor(int points) => points switch
    {
        <= 0 or (> LastOfEveryTen and not LastMilestone) => null,
        _ when points % MilestoneEvery != 0 => null,
        _ when points % 100 == 0 => Sounds.Mushroom_Feedback100,
        _ when points % 50 == 0 => Sounds.Mushroom_Feedback50,
        _ => Steps[points % 50 / MilestoneEvery - 1],
    };

    public StudentScoreHud ScoreOf(Student student) => Scores.Find(score => score.Student == student)!;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MushroomCollectorHudLayout(SceneObject);
        // Below the tutor's shade and hand.
        Transform.MoveToFirst();
        foreach (var student in activity.Students)
            Scores.Add(new StudentScoreHud(_layout.Positions[Scores.Count].Transform.Children[0].SceneObject, student));
        activity.MushroomCollected += Count;
        Deleted += _ => activity.MushroomCollected -= Count;
    }

    private void Count(Mushroom mushroom, Student student)
    {
        if (student is Player)
            NewCoroutine(() => CollectSequence(_flyer.Spawn(mushroom), ScoreOf(student), mushroom.Value));
        else
            ScoreOf(student).MushroomCount += mushroom.Value;
    }

    private IEnumerator CollectSequence(CollectedMushroom flyer, StudentScoreHud score, int value)
    {
        yield return flyer.Collect(score.IconPosition);
        _layout.Animator.SetTrigger("BounceMushroomUI");
        score.MushroomCount += value;
        if (FeedbackFor(score.MushroomCount) is { } sound)
            activity.Play(sound);
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.Mushroom}/CollectedMushrooms");
    }
}
