/*
 * Lets the automatic player go through activities one at a time and judges how each of them ends.
 * PlayEveryGame picks the activities, PlayToTheEnd checks the outcome, and StartActivity and
 * ChooseData prepare the area, the words and the sequence. Game time passes only while the base
 * class plays frames, so whatever finishes later is waited for with PlayUntil before the next step
 * uses it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Areas.Generated;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Screens.LearningJourney;
using Client.Sequences.RewardCoinsOrItem;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Flow;
using Velmont.Curriculum.Data;
using Velmont.Wrenfold.API.Models.Shared;
using LearningCategory = Velmont.Wrenfold.Shared.Learning.LearningCategory;

namespace Tests.Support;

/// <summary>Base of the autoplay runs that start activities one after another in the World edition.</summary>
public abstract class ActivityAutoplayTestBase : WorldAutoplayTestBase
{
    /// <summary>The activities that the automation can play to their own end.</summary>
    internal static readonly EngineActivityType[] PlayableTypes =
    [
        EngineActivityType.Mushroom, EngineActivityType.Fishing, EngineActivityType.Drawing, EngineActivityType.Firework,
        EngineActivityType.RobotTalk, EngineActivityType.Battle, EngineActivityType.Storybook, EngineActivityType.MemoryMatch,
        EngineActivityType.Songs,
    ];

    /// <summary>The flags that the tutorials of the games set at their end.</summary>
    protected static readonly InGameFlags[] TutorialFlags =
    [
        InGameFlags.MushroomActivity_PlayerHasCompleted_MonkeyIntroducesMushroomListenUnderstandWord,
        InGameFlags.FishingActivity_PlayerHasCompleted_MonkeyIntroducesFishingListenUnderstandWord,
        InGameFlags.DrawingActivity_PlayerHasCompleted_MonkeyIntroducesDrawing,
        InGameFlags.FireworkActivity_PlayerHasCompleted_MonkeyIntroducesFireworks,
        InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay,
        InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterListenUnderstandWord,
        InGameFlags.SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity,
    ];

    /// <summary>Plays every playable activity once, and the monster game in each of its forms.</summary>
    protected List<ActivitySequence> PlayEveryGame()
    {
        var played = new List<ActivitySequence>();
        foreach (var configuration in PlayableTypes.Select(ActivityConfigurations.GetInstance().Get))
        {
            played.Add(PlayToTheEnd(configuration.Type, LearningCategory.ListenUnderstandWord));
            // Battle is played once for listening and once for reading, so the nine types give ten
            // sequences.
            if (configuration.Type == EngineActivityType.Battle)
                played.Add(PlayToTheEnd(configuration.Type, LearningCategory.ReadUnderstandWord));
        }

        return played;
    }

    /// <summary>Plays an activity to its own end, and checks that the rewards come and that the child can walk again.</summary>
    private ActivitySequence PlayToTheEnd(EngineActivityType type, LearningCategory category)
    {
        var sequence = StartActivity(type, category);
        // Has no time limit of its own. The run fails here only on an error or when nothing moves
        // on for too long.
        PlayUntil(() => sequence.IsDeleted, $"the end of {type}");
        // A sequence is also deleted when it is quit, so its flags have to tell whether it was
        // completed.
        Require(sequence is { Completed: true, IsQuiting: false }, $"{type} ended without being completed");
        Note($"{type} ended with {sequence.MainLoop.Result}");
        // Coins are awaited only after at least one correct answer. Without a result, or with none
        // correct, this check is skipped.
        if (sequence.MainLoop.Result is { CorrectAnswers: > 0 })
            PlayUntil(static () => RewardCoinsOrItemSequence.RewardObjects.Count > 0, seconds: 30, $"the coins for {type}");
        RequireChildWalks();
        return sequence;
    }

    /// <summary>Starts an activity, in its own area if it has one, with the words that a launcher would choose.</summary>
    private ActivitySequence StartActivity(EngineActivityType type, LearningCategory category)
    {
        // Each activity begins from the same doorway with the child standing still, wherever the
        // one before it ended.
        TravelToDoorway(WorldAreaData.Global.DoorwayToBedroom);
        StandStill();
        // The switch takes place over several frames. The sequence is made only after it is over,
        // so that the activity starts in the right area.
        var switching = new Coroutine(() => ActivityAreaSwitcher.SwitchArea(type));
        PlayUntil(() => switching.IsDeleted);

        var configuration = ActivityConfigurations.GetInstance().Get(type);
        var data = ChooseData(configuration, category);
        var sequence = new ActivitySequence(configuration, data, configuration.CreateActivityVariationExecutor(), AdaptiveLearning.GetInstance());
        sequence.StartWhenReady();
        return sequence;
    }

    private ActivityData ChooseData(ActivityConfiguration configuration, LearningCategory wantedCategory)
    {
        // A storybook is chosen by topic and not by words, so wantedCategory plays no part here.
        if (configuration.Type == EngineActivityType.Storybook)
            return new TopicStorybookActivityData(WrenfoldTopic.Animals1);

        var requirements = configuration.CreateActivityRequirements();
        var words = GameWorldProgression.GetInstance().Progression.CurrentLevel.GetAllCurriculumWordIDs();
        // Narrows the words of the current level to those not yet mastered in the wanted category.
        // The selection gets both lists.
        var unmastered = AdaptiveLearning.GetInstance().GetNonMasteredLearningElements(words, wantedCategory, null);
        var selection = ActivityLauncherManager.SelectLearningContent(requirements, unmastered, words, ActivityLauncherManager.Resolvers);
        // The selection may need further frames. Its value is read only once it is available, and
        // can then still be null if no words were found.
        PlayUntil(() => selection.Available);
        Require(selection.Value != null, $"No words were found for {configuration.Type}");
        var (category, elements) = selection.Value!;
        Note($"Words for {category}");
        // Uses the category that was selected together with the words, not wantedCategory, so that
        // the two belong together.
        return configuration.CreateActivityData(category, elements);
    }
}
