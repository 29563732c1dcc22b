using System.Collections.Generic;
using Client.Activities;
using Client.Activities.Activities2D.CountingSheep;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.SortIt;
using Client.Activities.AlphabetPhonics;
using Client.Activities.ByeByeSong;
using Client.Activities.DigitalActivities.BalloonPop;
using Client.Activities.DigitalActivities.FlashPhonics;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Activities.DigitalActivities.LanguageRevision;
using Client.Activities.DigitalActivities.LetsCount;
using Client.Activities.DigitalActivities.MatchMaster;
using Client.Activities.DigitalActivities.MatchUp;
using Client.Activities.DigitalActivities.MiniMemory;
using Client.Activities.DigitalActivities.Patterns;
using Client.Activities.DigitalActivities.PhonicsCheck;
using Client.Activities.DigitalActivities.PhonicsRevision;
using Client.Activities.DigitalActivities.SameOrDifferent;
using Client.Activities.DigitalActivities.SoundSort;
using Client.Activities.Drawing;
using Client.Activities.Firework;
using Client.Activities.Fishing;
using Client.Activities.GrowthMindsetAnimation;
using Client.Activities.LiveStorybook;
using Client.Activities.LiveVideo;
using Client.Activities.Mindfulness;
using Client.Activities.Monster;
using Client.Activities.MushroomCollector;
using Client.Activities.RobotTalk;
using Client.Activities.RollCall;
using Client.Activities.Songs;
using Client.Activities.Storybook;
using Client.Activities.Storybook2;
using Client.Learning;

namespace Client.Entities.ActivityLauncher;

/// <summary>Lists the configurations of the activity types that can be played. Launchers and lessons leave out all others.</summary>
public static class ActivityConfigurationsFactory
{
    /// <returns>A new dictionary, in the order in which an area creates the launchers whose content depends on the child's level.</returns>
    public static Dictionary<EngineActivityType, ActivityConfiguration> Create() => new()
    {
        [EngineActivityType.Mushroom] = new MushroomActivityConfiguration(),
        [EngineActivityType.Fishing] = new FishingActivityConfiguration(),
        [EngineActivityType.Storybook] = new StorybookActivityConfiguration(),
        [EngineActivityType.Storybook2] = new Storybook2ActivityConfiguration(),
        [EngineActivityType.Battle] = new MonsterActivityConfiguration(),
        [EngineActivityType.Songs] = new SongsActivityConfiguration(),
        [EngineActivityType.BalloonPop] = new BalloonPopActivityConfiguration(),
        [EngineActivityType.CountingSheep] = new CountingSheepActivityConfiguration(),
        [EngineActivityType.ByeByeSong] = new ByeByeSongActivityConfiguration(),
        [EngineActivityType.MiniMemory] = new MiniMemoryActivityConfiguration(),
        [EngineActivityType.MatchMaster] = new MatchMasterActivityConfiguration(),
        [EngineActivityType.MemoryMatch] = new MemoryMatchActivityConfiguration(),
        [EngineActivityType.MindfulBreathing] = new MindfulnessActivityConfiguration(),
        [EngineActivityType.NumberMatchUps] = new NumberMatchActivityConfiguration(),
        [EngineActivityType.GrowthMindset] = new GrowthMindsetActivityConfiguration(),
        [EngineActivityType.RobotTalk] = new RobotTalkActivityConfiguration(),
        [EngineActivityType.NurseryRhyme] = new NurseryRhymeActivityConfiguration(),
        [EngineActivityType.SameAndDifferent] = new SameOrDifferentActivityConfiguration(),
        [EngineActivityType.ShapeMatch] = new ShapeMatchUpActivityConfiguration(),
        [EngineActivityType.SortIt] = new SortItActivityConfiguration(),
        [EngineActivityType.LanguageRevision] = new LanguageRevisionActivityConfiguration(),
        [EngineActivityType.Patterns] = new PatternsActivityConfiguration(),
        [EngineActivityType.Firework] = new FireworkActivityConfiguration(),
        [EngineActivityType.Drawing] = new DrawingActivityConfiguration(),
        [EngineActivityType.MatchUp] = new SliceMatchUpActivityConfiguration(),
        [EngineActivityType.ShadowMatch] = new ShadowMatchUpActivityConfiguration(),
        [EngineActivityType.LetterMatch] = new LetterMatchActivityConfiguration(),
        [EngineActivityType.LanguageCheck] = new LanguageCheckActivityConfiguration(),
        [EngineActivityType.LetsCount] = new LetsCountActivityConfiguration(),
        [EngineActivityType.RollCall] = new RollCallActivityConfiguration(),
        [EngineActivityType.PhonicsRevision] = new PhonicsRevisionActivityConfiguration(),
        [EngineActivityType.SoundSort] = new SoundSortActivityConfiguration(),
        [EngineActivityType.FlashPhonics] = new FlashPhonicsActivityConfiguration(),
        [EngineActivityType.AlphabetPhonics] = new AlphabetPhonicsActivityConfiguration(),
        [EngineActivityType.LiveStorybook] = new LiveStorybookActivityConfiguration(),
        [EngineActivityType.LiveVideo] = new LiveVideoActivityConfiguration(),
        [EngineActivityType.CountThemAll] = new LetsCountActivityConfiguration(),
        [EngineActivityType.PhonicsCheck] = new PhonicsCheckActivityConfiguration(),
        [EngineActivityType.WordbuildingCheck] = new WordbuildingCheckActivityConfiguration(),
    };
}
