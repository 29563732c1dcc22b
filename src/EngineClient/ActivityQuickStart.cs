using System;
using System.Collections;
using System.Linq;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.EntrySequence;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Objects;

namespace EngineClient;

/// <summary>Loads what activities need and no more, and offers them as plain buttons, in a development scene of its own.</summary>
public sealed class ActivityQuickStart : ScriptComponent
{
    private readonly EngineActivityType[] _activitiesWeCanRun =
    [
        EngineActivityType.Storybook2, EngineActivityType.CountingSheep, EngineActivityType.SortIt, EngineActivityType.ByeByeSong,
        EngineActivityType.MindfulBreathing, EngineActivityType.GrowthMindset, EngineActivityType.LetterMatch, EngineActivityType.NumberMatchUps,
        EngineActivityType.ShapeMatch, EngineActivityType.PhonicsRevision, EngineActivityType.MemoryMatch, EngineActivityType.Storybook,
        EngineActivityType.Songs, EngineActivityType.BalloonPop, EngineActivityType.Patterns, EngineActivityType.Flashcards,
        EngineActivityType.ShadowMatch, EngineActivityType.SameAndDifferent, EngineActivityType.SoundSort, EngineActivityType.FlashPhonics,
        EngineActivityType.LanguageRevision, EngineActivityType.MatchMaster,
    ];

    private int _lastScreenWidth;
    private int _lastScreenHeight;
    private string _statusText = "";
    private bool _readyToStart;
    private WrenfoldPhonicsLevel _phonicsLevel = WrenfoldPhonicsLevel.A;

    /// <summary>Words for trying activities.</summary>
    public string[] TestWords = [];

    /// <summary>A word of the curriculum, whatever the case of its letters; null if there is none.</summary>
    public static CurriculumWord? GetWord(string text)
    {
        var word = CollectionManager.CurriculumWordCollection.FirstOrDefault(word => text.Equals(word.Text, StringComparison.CurrentCultureIgnoreCase));
        if (word == null)
            Log.Error("couldn't get curriculum word: " + text);
        return word;
    }

    protected override void Begin()
    {
        Scope.SetMainEngineSceneName(nameof(ActivityQuickStart));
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
        (_lastScreenWidth, _lastScreenHeight) = (Window.Width, Window.Height);
    }

    protected override void EachPhysicsStep() => SetupApplicationSequence.FixedStepGlidex();

    protected override void PaintGui()
    {
        if (!_readyToStart)
        {
            Gui.Label(_statusText);
            return;
        }

        if (Gui.Button("PHONICS LEVEL: " + _phonicsLevel))
            _phonicsLevel = _phonicsLevel == WrenfoldPhonicsLevel.Z ? WrenfoldPhonicsLevel.A : _phonicsLevel + 1;
        foreach (var activity in _activitiesWeCanRun)
        {
            // Until activities can be played, looking one up is all that there is to do.
            if (Gui.Button("Start Activity: " + activity))
                ActivityConfigurations.GetInstance().TryGet(activity, out _);
        }
    }

    private IEnumerator LoadSequence()
    {
        _statusText = "load sequence";
        LocalisationManager.DetermineLanguage(-1);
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
        _readyToStart = true;
    }
}
