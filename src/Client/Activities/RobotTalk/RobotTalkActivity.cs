using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities.Common.Tutorials;
using Client.Activities.RobotTalk.Tutorials;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Learning;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.RobotTalk;

/// <summary>Two classmates say a sentence and pass the microphone on; then the child says it, and the robot shows how well it understood.</summary>
public sealed partial class RobotTalkActivity : ActivityMainLoop<GenericActivityAssetLoader<RobotTalkActivityData>, RobotTalkActivityData>
{
    internal const float Crossfade = 0.2f;

    internal static readonly Type RobotVoice = typeof(Client.Assets.Activities.VoiceOver.Robot);
    internal static readonly Type StudentVoice = typeof(Client.Assets.Activities.VoiceOver.Student);

    private const int FlowPauseMs = 100;

    private readonly List<RobotLearningItem> _learningItems = [];
    private readonly Microphone _microphone;
    private readonly RobotButtons _robotButtons;
    private int _currentSentenceIndex;

    public RobotTalkActivity(RobotTalkActivityData? data, ActivitySequence sequence, ILearningElementTracker? tracker) : base(data, sequence, tracker)
    {
        Robot = (Robot)AreaManager.Instance!.Current!.NPCManager.NPCs[ActorNames.Robot].Actor;
        HUD = new RobotTalkHud(this);
        _microphone = new Microphone(this);
        _robotButtons = new RobotButtons(this);
        Effect.Initialize<Client.Assets.Activities.RobotTalk.Effects>(this);
    }

    public event Action? RoundEnded;

    public Robot Robot { get; }

    public RobotTalkHud HUD { get; }

    public RobotTalkFlowState FlowState { get; private set; }

    public RobotDisplay.Reaction CurrentRobotReaction { get; private set; }

    /// <summary>Whether a grown-up has ever overruled the recogniser.</summary>
    public bool DidOverrideMicrophone { get; private set; }

    public RobotLearningItem CurrentLearningData => _learningItems[_currentSentenceIndex];

    public string CurrentSentence => CurrentLearningData.Sentence;

    public override object? BackgroundMusicFMODKey => RobotStationAreaData.Global.SceneAudio_RobotTalkBgm.FMODEventKey;

    internal static object PlayerAnimatorController => Client.Assets.World.Physicals.Actors_.Player.StudentRobotAnimController;

    internal static Player Child => GameWorldRuntime.Player;

    public static bool DidPlayerSpeakItRight(RobotDisplay.Reaction reaction) => reaction is RobotDisplay.Reaction.Good or RobotDisplay.Reaction.Great;

    public override RuntimeObjectCamera GetStartCameraData() => RobotStationAreaData.RobotTalk.Camera3;

    public override LerpMode GetEndLerpMode() => LerpMode.Snap;

    public override bool UsingMicrophoneInputOnly() => true;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [HUD, .. Bots];

    public override void HandleInput()
    {
        base.HandleInput();
        Robot.Body.HandleInput();
    }

    public override IEnumerator Cleanup()
    {
        CommonUI.Instance?.SetInGameMenuButtonInteractable(true);
        HUD.Microphone.Delete();
        _microphone.Delete();
        TakeOffGameMoves();
        Play(Robot, ActorAnimations.Default);
        Robot.Body.EndActivity();
        Robot.Display.SetSprite(null);
        Robot.SetActivityDisplayEnabled(false);
        Robot.FinishInteraction();

        // After a whole game the classmates stay for the celebration.
        if (!Completed || ActivitySequence.IsRestarting)
            yield return MakeBotsRunOff();
        yield return base.Cleanup();
    }

    internal static void Play(Actor actor, Animation animation) => actor.PlayAnimation(animation, crossfadeDuration: Crossfade);

    internal static int LengthOf(Actor actor, Animation animation) => AnimationUtility.GetAnimationLength(actor.ActorController.Animator, animation.Name);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return NewBarrier(AssetLoader.LoadNoneQuestionStructures([StudentVoice, RobotVoice]), AssetLoader.LoadWords());
        _learningItems.AddRange(ActivityData.CurriculumWords!.OfType<CurriculumWord>().Select(MakeItem));
        yield return Asset.LoadAsync<AnimatorAsset>(PlayerAnimatorController, this);

        HUD.Instantiate();
        ConnectMicrophone();
        _microphone.Instantiate();
        _microphone.SetActive(false);
        _robotButtons.Instantiate();
        Robot.Body.StartActivity(_robotButtons);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return UpdateFlowState(RobotTalkFlowState.EveryoneGatherUp);
        yield return EveryoneGatherUp();
        yield return base.RunActivityInternal();
        for (var round = 0; round < RobotTalkActivitySettings.MaxQuestion && _learningItems.Count > 0; round++)
        {
            _currentSentenceIndex = round % _learningItems.Count;
            yield return PlayRound();
        }

        foreach (var kid in Kids)
            Play(kid, ActorAnimations.Default);
        yield return UpdateFlowState(RobotTalkFlowState.CompleteActivity);
        SetResult(HUD.HeartCount, RobotTalkActivitySettings.MaxQuestion, DidOverrideMicrophone);
        Completed = true;
    }

    private RobotLearningItem MakeItem(CurriculumWord word)
    {
        var structure = AssetLoader.Structures[word];
        return new RobotLearningItem(
            word,
            structure.CreateSentence(word),
            AssetLoader.Get<StructureAssets>(structure.ID)!,
            AssetLoader.Get<WordAssets>(word.ID)!.Texture!.CreateSprite());
    }

    private void ConnectMicrophone()
    {
        var prompt = HUD.Microphone;
        MonkeyAsks? asking = null;
        prompt.ListenForWords(_learningItems.Select(static item => item.CurriculumWord.Text!));
        prompt.PlaybackEnabled = prompt.OverridePromptEnabled = true;
        prompt.RecognitionThreshold = RobotTalkActivitySettings.GoodAccuracyThreshold;
        prompt.OnRecordingStarted += () => Robot.Display.Listen();
        prompt.OnRecordingFinished += heard => _results = heard;
        prompt.OnDidWell += () => _didWell = DidOverrideMicrophone = true;
        prompt.OnTryAgain += () => _tryAgain = true;
        prompt.OnOverridePromptBegan += () => asking = MonkeyOverridePrompt.TryStart(this, prompt, typeof(MonkeyTeachesHowToPlay));
        prompt.OnOverridePromptEnded += () => asking?.AbortMonkeyCurrentSpeech();
    }

    private Timer UpdateFlowState(RobotTalkFlowState state)
    {
        FlowState = state;
        return NewTimer(FlowPauseMs);
    }

    private void RegisterResult(bool correct)
    {
        LearningElementTracker?.RegisterResult(CurrentLearningData.CurriculumWord.ID, ActivityData.LearningCategory, correct);
        if (correct)
            InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.RobotTalk}/SpokeItRight");
    }

    /// <summary>What one round is about.</summary>
    public sealed record RobotLearningItem(CurriculumWord CurriculumWord, string Sentence, StructureAssets StructureAssets, Sprite Picture);
}
