/*
 * Boots a reduced version of the program into one scene and lets a developer start and quit
 * activities with on-screen buttons. Begin sets up the scopes and starts the LoadSequence
 * coroutine, which fills in WrenfoldApp, loads the collections and puts an
 * ActivityQuickStartRuntime on screen. When its last step sets _isLoaded, PaintGui swaps the
 * status text for the activity buttons. A button goes through ChosenData to Play, and the sequence
 * kept in _activitySequence hides the buttons until it is deleted. The static methods read
 * CollectionManager or ActivityConfigurations, so they need that loading first.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.EntrySequence;
using Client.EntrySequence.Build;
using Client.EntrySequence.Product.Configuration;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Levels;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Build;

namespace EngineClient;

/// <summary>A development scene that loads only what activities need, and shows buttons that start some of them.</summary>
public sealed class ActivityQuickStart : ScriptComponent
{
    /// <summary>
    /// The buttons appear in this order. An entry needs no configuration, because
    /// ShowActivityButtons looks for one only when its button is pressed.
    /// </summary>
    private static readonly EngineActivityType[] Activities =
    [
        EngineActivityType.Storybook2, EngineActivityType.CountingSheep, EngineActivityType.SortIt, EngineActivityType.ByeByeSong,
        EngineActivityType.MindfulBreathing, EngineActivityType.GrowthMindset, EngineActivityType.LetterMatch, EngineActivityType.NumberMatchUps,
        EngineActivityType.ShapeMatch, EngineActivityType.PhonicsRevision, EngineActivityType.MemoryMatch, EngineActivityType.Storybook,
        EngineActivityType.Songs, EngineActivityType.BalloonPop, EngineActivityType.Patterns, EngineActivityType.Flashcards,
        EngineActivityType.ShadowMatch, EngineActivityType.SameAndDifferent, EngineActivityType.SoundSort, EngineActivityType.FlashPhonics,
        EngineActivityType.LanguageRevision, EngineActivityType.MatchMaster,
    ];

    private ActivitySequence? _activitySequence;
    /// <summary>
    /// The sizes start at 0, so the first frame with a real window size counts as a change and sets
    /// the aspect ratio.
    /// </summary>
    private int _lastScreenWidth;
    private int _lastScreenHeight;
    private string _statusText = "";
    private bool _isLoaded;

    private WrenfoldPhonicsLevel _phonicsLevel = WrenfoldPhonicsLevel.A;

    /// <summary>The words to use in word games; if empty, a lesson's words are used.</summary>
    public string[] TestWords = [];

    /// <summary>
    /// False hides the status text and the quit button too, but loading and any running activity go
    /// on.
    /// </summary>
    public bool ShowsButtons { get; set; } = true;

    /// <summary>
    /// The field keeps its reference after a sequence has ended, so the test for deletion, not just
    /// for null, is what brings the buttons back.
    /// </summary>
    public bool IsReadyToStart => _isLoaded && Transient.IsNullOrDeleted(_activitySequence);

    /// <summary>Returns the data that the lessons and the library have for an activity type, in their order.</summary>
    public static IEnumerable<ActivityData> DataInCourses(EngineActivityType kind) =>
        CollectionManager.CourseCollection.SelectMany(static course => course.Levels).SelectMany(ActivitiesOf)
            .Concat(CollectionManager.CurriculumObjects.OfType<CurriculumLibraryData>()
                .SelectMany(static library => library.Categories)
                .SelectMany(ActivitiesOf))
            .Where(activity => activity.IsDigitalActivity && activity.EngineActivityType == kind)
            .Select(static activity => activity.ActivityData)
            .OfType<ActivityData>();

    /// <summary>Starts an activity immediately.</summary>
    /// <param name="data">The activity's data; null uses that of its first lesson.</param>
    public static ActivitySequence Play(EngineActivityType kind, ActivityData? data = null)
    {
        var configuration = ActivityConfigurations.GetInstance().Get(kind);
        // Data from the caller wins, then the first match in the courses and the library, then the
        // default. The query is lazy, so the search stops at the first match.
        data ??= DataInCourses(kind).FirstOrDefault() ?? ActivityData.Default;
        var sequence = new ActivitySequence(configuration, data, configuration.CreateActivityVariationExecutor());
        sequence.StartWhenReady();
        sequence.SetReady();
        return sequence;
    }

    /// <summary>Finds a curriculum word, ignoring case; null if there is none.</summary>
    public static CurriculumWord? GetWord(string text)
    {
        // A known word without text simply doesn't match, but the argument itself must not be
        // null. If several words differ only in case, the first in the collection is returned.
        var word = CollectionManager.CurriculumWordCollection.FirstOrDefault(known => text.Equals(known.Text, StringComparison.CurrentCultureIgnoreCase));
        if (word == null)
            Log.Error("couldn't get curriculum word: " + text);
        return word;
    }

    protected override void Begin()
    {
        SetupApplicationSequence.ForwardErrors();
        Scope.SetMainEngineSceneName(nameof(ActivityQuickStart));
        // Otherwise the sound would pause while the window is in the background, although the game goes on.
        Application.RunInBackground = true;
        EngineMessagesProxy.Initialise();
        GlobalScope.Initialise();
        FMODIndependentScope.Initialise();
        _ = new Coroutine(LoadSequence);
    }

    protected override void EachFrame()
    {
        SetupApplicationSequence.StepTransients();
        VelmontInput.Step();
        SetupApplicationSequence.StepGlidex();
        if (Window.Width == _lastScreenWidth && Window.Height == _lastScreenHeight)
            return;
        GameCanvas.EnforceAspectRatio();
        _lastScreenWidth = Window.Width;
        _lastScreenHeight = Window.Height;
    }

    protected override void EachFrameLate() => SetupApplicationSequence.FixedStepGlidex();

    protected override void PaintGui()
    {
        if (!ShowsButtons)
            return;
        // While loading, the sequence is null and the status text shows. After that, either the
        // activity buttons or the quit button shows, depending on whether a sequence is alive.
        if (IsReadyToStart)
            ShowActivityButtons();
        else if (_activitySequence == null)
            Gui.Label(_statusText);
        else if (Gui.Button("Quit"))
            _activitySequence.Quit();
    }

    /// <summary>
    /// Recurses through the sub-levels, with a level's own lessons first. A level with 2 activities
    /// and sub-levels with 3 and 1 gives 6, in that order.
    /// </summary>
    private static IEnumerable<ClassroomActivity> ActivitiesOf(Level level) =>
        level.Lessons.SelectMany(static lesson => lesson.DigitalActivities).Concat(level.CurriculumSubLevels.SelectMany(ActivitiesOf));

    private static IEnumerable<ClassroomActivity> ActivitiesOf(CurriculumLibraryCategory category) =>
        category.Activities.Concat(category.SubCategories.SelectMany(ActivitiesOf));

    private void ShowActivityButtons()
    {
        // Steps to the next level and wraps round, so Z is followed by A. Adding 1 relies on the
        // levels having consecutive values.
        if (Gui.Button("PHONICS LEVEL: " + _phonicsLevel))
            _phonicsLevel = _phonicsLevel == WrenfoldPhonicsLevel.Z ? WrenfoldPhonicsLevel.A : _phonicsLevel + 1;
        foreach (var activity in Activities)
        {
            // The button for flashcards does nothing, because there is no such activity.
            if (Gui.Button("Start Activity: " + activity) && ActivityConfigurations.GetInstance().TryGet(activity, out _))
                _activitySequence = Play(activity, ChosenData(activity));
        }
    }

    /// <summary>
    /// Returns null when neither the phonics level nor the test words apply, which makes Play fall
    /// back to the data in the courses. With TestWords empty, a word list activity therefore gets
    /// the words of its first lesson.
    /// </summary>
    private ActivityData? ChosenData(EngineActivityType kind)
    {
        var dataType = ActivityConfigurations.GetInstance().Get(kind).ActivityDataType;
        if (dataType == typeof(PhonicsLevelActivityData))
            return new PhonicsLevelActivityData(_phonicsLevel);
        if (dataType == typeof(WordListActivityData) && TestWords.Length > 0)
            return new WordListActivityData([.. TestWords.Select(GetWord)], null);
        return null;
    }

    /// <summary>
    /// Each yield waits for its step to finish before the next begins, while PaintGui shows the
    /// latest status text.
    /// </summary>
    private IEnumerator LoadSequence()
    {
        _statusText = "load sequence";

        // Activities check which edition is running.
        WrenfoldApp.BuildManifest = new BuildManifest { Product = BuildProduct.WrenfoldTeacherPlatform };
        WrenfoldApp.Product = new ClassroomPCProductConfiguration();
        WrenfoldApp.Configuration = BuildConfigurationFactory.Create(BuildConfiguration.Release);
        LocalisationManager.DetermineLanguage(LocalisationManager.NoChoice);
        LocalisationManager.SetTeachingCulture(LocalisationManager.DetermineTeachingCulture(), refresh: false, setByUser: false, setDevicePrefs: false);
        AssetMappings.Initialize();
        yield return ShaderManager.Load();

        GameCanvas.Initialize(isFullScreen: false);
        yield return LocalisationManager.EngineLoad();

        StaticAreaData.Initialize();
        ScreenManager.Initialize();
        ActivityManager.Initialize();
        ActivityConfigurations.Initialise();
        yield return CollectionManager.Initialize(Collection.All, null);
        yield return CurriculumAssetMap.Initialize();
        if (!FMODController.IsInitialised)
        {
            _statusText = "initialize fmod";
            yield return new Coroutine(SetupApplicationSequence.StartSound);
        }

        var runtime = ActivityQuickStartRuntime.CreateInstance();
        _statusText = "yield return world screen loading transient";
        yield return runtime.LoadingTransient;
        runtime.InstantiatePhysicals();
        ScreenManager.ReplaceAll(runtime);
        // Must stay last: it makes the buttons appear, and they use the configurations and
        // collections loaded above.
        _isLoaded = true;
    }
}
