/*
 * Runs one game from loading to cleanup. LoadAllContent turns the curriculum words into learning
 * items and prepares the HUD, microphone and robot buttons; RunActivityInternal then gathers the
 * characters, plays rounds until IsGameOver and hands over the result. FlowState ties the game to
 * the tutor: his steps poll it to find the moment to interrupt, so changes go through
 * UpdateFlowState, whose pause gives them time to notice. The robot belongs to the area and not to
 * the game, which is why Cleanup has to put its animation, face and display back.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities.Common.Tutorials;
using Client.Activities.RobotTalk.Tutorials;
using Client.Animations.Activities.RobotTalk.UI.RobotFace;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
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
using Tech.FMOD;
using Velmont.Curriculum.Data.Objects;
using Sounds = Client.FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk;

namespace Client.Activities.RobotTalk;

/// <summary>The activity in which two classmates and then the child say a sentence to the robot, which shows how well it understood the child.</summary>
public sealed partial class RobotTalkActivity : ActivityMainLoop<GenericActivityAssetLoader<RobotTalkActivityData>, RobotTalkActivityData>
{
    internal static readonly Type RobotVoice = typeof(Client.Assets.Activities.VoiceOver.Robot);
    internal static readonly Type StudentVoice = typeof(Client.Assets.Activities.VoiceOver.Student);

    /// <summary>
    /// The tutor's steps look at FlowState once per frame. At 30 frames per second, 100 ms gives
    /// them about three chances to see a state before the game moves on.
    /// </summary>
    private const int FlowPauseMs = 100;

    /// <summary>The time for which the stage stays after the activity's camera has ended.</summary>
    /// <remarks>
    /// The tutor's visit after the game begins by deleting that camera. After this time his backdrop hides the stage, which can then be deleted unseen.
    /// </remarks>
    private const int StageCoveredMs = 3000;

    /// <summary>
    /// Filled once by LoadAllContent and indexed by CurrentSentenceIndex, so the current item and
    /// sentence can't be read before loading has finished.
    /// </summary>
    private readonly List<RobotLearningItem> _learningItems = [];
    private readonly Microphone _microphone;
    private readonly RobotButtons _robotButtons;
    private readonly RobotTalkStage _stage;
    private readonly FMODEvent _passingMicSound;
    private readonly FMODEvent _kidsDisappointedSound;
    private readonly FMODEvent _kidsCelebrateSound;

    public RobotTalkActivity(RobotTalkActivityData? data, ActivitySequence sequence, ILearningElementTracker? tracker) : base(data, sequence, tracker)
    {
        // The robot is looked up among the characters of the current area, so that area must be
        // loaded and contain it. This comes first because the speech bar is laid out on the
        // robot's own canvas.
        Robot = (Robot)AreaManager.Instance!.Current!.NPCManager.NPCs[ActorNames.Robot].Actor;
        RobotSpeachBar = new RobotSpeechBar(this, Robot.WorldCanvas.Layout);
        HUD = new RobotTalkHud(this);
        _passingMicSound = new FMODEvent(Sounds.Passing_Mic, sequence, fadeOutOnStop: true);
        _kidsDisappointedSound = new FMODEvent(Sounds.Kids_Disappointed, sequence, fadeOutOnStop: true);
        _kidsCelebrateSound = new FMODEvent(Sounds.Kids_Celebrate, sequence, fadeOutOnStop: true);
        _stage = new RobotTalkStage(this);
        _microphone = new Microphone(this);
        _robotButtons = new RobotButtons(this);
        Effect.Initialize<Client.Assets.Activities.RobotTalk.Effects>(this);
    }

    /// <summary>Raised after each round. Not used at present.</summary>
    public event Action? RoundEnded;

    public Robot Robot { get; }

    /// <summary>Not used at present.</summary>
    public RobotSpeechBar RobotSpeachBar { get; }

    public RobotTalkHud HUD { get; }

    /// <summary>
    /// Polled by the tutor's steps, which suspend the game when the state they wait for arrives.
    /// </summary>
    public RobotTalkFlowState FlowState { get; private set; }

    /// <summary>
    /// The tutor chooses between praise and comfort from this value when he sees RoundEnds, so it
    /// must be set before that state begins.
    /// </summary>
    public RobotDisplay.Reaction CurrentRobotReaction { get; private set; }

    /// <summary>Whether a grown-up has overruled the speech recogniser during this game.</summary>
    public bool DidOverrideMicrophone { get; private set; }

    /// <summary>
    /// Throws when the index lies outside the loaded items.
    /// </summary>
    public RobotLearningItem CurrentLearningData => _learningItems[CurrentSentenceIndex];

    public string CurrentSentence => CurrentLearningData.Sentence;

    public override object? BackgroundMusicFMODKey => RobotStationAreaData.Global.SceneAudio_RobotTalkBgm.FMODEventKey;

    /// <summary>The controller that the child and the classmates use during the game.</summary>
    public AnimatorAsset PlayerAnimatorController { get; private set; } = null!;

    /// <summary>The index of the round's learning item.</summary>
    internal int CurrentSentenceIndex { get; private set; }

    internal static Player Child => GameWorldRuntime.Player;

    /// <summary>
    /// Good and Great both count as right; every other reaction counts as wrong. The tutor's
    /// closing line uses the same test.
    /// </summary>
    public static bool DidPlayerSpeakItRight(RobotDisplay.Reaction reaction) => reaction is RobotDisplay.Reaction.Good or RobotDisplay.Reaction.Great;

    public override RuntimeObjectCamera GetStartCameraData() => RobotStationAreaData.RobotTalk.Camera3;

    public override bool UsingMicrophoneInputOnly() => true;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [HUD, .. Bots, _stage];

    public override void CreateActivityCamera()
    {
        // The base call creates ActivityCamera, so the handler can be attached only after it.
        base.CreateActivityCamera();
        // The stage would block the view of the area's own camera while the child walks back.
        ActivityCamera!.Deleted += _ => NewScheduleOnce(StageCoveredMs, _stage.Delete);
    }

    public override void HandleInput()
    {
        base.HandleInput();
        Robot.Body.HandleInput();
    }

    /// <summary>
    /// Also serves a game that was broken off, so it can't assume that RunActivityInternal reached
    /// its end. Completed tells the two cases apart and decides whether the classmates leave here
    /// or stay for the celebration, which sends them off itself.
    /// </summary>
    public override IEnumerator Cleanup()
    {
        CommonUI.Instance?.SetInGameMenuButtonInteractable(true);
        HUD.Microphone.Delete();
        // A finished game has already deleted the microphone at the end of RunActivityInternal;
        // this call covers a game that stopped earlier.
        _microphone.Delete();
        Play(Robot, ActorAnimations.Default);
        Robot.Body.EndActivity();
        Robot.Display.SetSprite(null);
        Robot.Display.PlayFaceAnimation(RobotFaceAnimations.NormalFace);
        Robot.SetActivityDisplayEnabled(false);
        Robot.FinishInteraction();

        // After a whole game the classmates stay for the celebration.
        if (!Completed || ActivitySequence.IsRestarting)
            yield return MakeBotsRunOff();
        // Comes last, so that the classmates have left before the base class cleans up.
        yield return base.Cleanup();
    }

    internal static void Play(Actor actor, Animation animation) => actor.PlayAnimation(animation, crossfadeDuration: Actor.UsualCrossfadeSeconds);

    /// <summary>
    /// The length of the clip in the actor's current animator, so the controller that holds the
    /// animation must be pushed first. The celebration yields the result to wait until a dance is
    /// over.
    /// </summary>
    internal static int LengthOf(Actor actor, Animation animation) => AnimationUtility.GetAnimationLength(actor.ActorController.Animator, animation.Name);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // Recordings and words load side by side, and both must be complete before MakeItem looks
        // them up on the next line.
        yield return NewBarrier(AssetLoader.LoadNoneQuestionStructures([StudentVoice, RobotVoice]), AssetLoader.LoadWords());
        // OfType skips elements that are not curriculum words, so there can be fewer items than
        // elements in the activity data.
        _learningItems.AddRange(ActivityData.CurriculumWords!.OfType<CurriculumWord>().Select(MakeItem));
        var controller = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentRobotAnimController, this);
        yield return controller;
        // Null until this point. The celebration pushes the same controller on the child again, so
        // it has to stay available after the last round.
        PlayerAnimatorController = controller.Value;

        HUD.Instantiate();
        HUD.SetActive(false);
        // Needs the filled item list, because the prompt is given the words and sentences to
        // listen for.
        ConnectMicrophone();
        _microphone.Instantiate();
        _microphone.SetActive(false);
        _robotButtons.Instantiate();
        // Hands the buttons to the robot's body, which then receives the input from HandleInput
        // until Cleanup calls EndActivity.
        Robot.Body.StartActivity(_robotButtons);
    }

    protected override IEnumerator RunActivityInternal()
    {
        Robot.LookAt(GetStartCameraData().Position, tween: true);
        _stage.Instantiate();
        // The state changes before the characters start to move. The tutor's explanation waits for
        // this state to end, so it can't begin while they are still walking.
        yield return UpdateFlowState(RobotTalkFlowState.EveryoneGatherUp);
        yield return EveryoneGatherUp();
        HUD.SetActive(true);
        // Pushed after the gathering, since this controller has no animation for turning on the
        // spot.
        yield return PushPlayerController(PlayerAnimatorController);
        yield return base.RunActivityInternal();
        while (!IsGameOver)
            yield return PlayRound();

        EveryoneStandStill();
        yield return UpdateFlowState(RobotTalkFlowState.CompleteActivity);
        _microphone.Delete();
        // The hearts are the score: three hearts give a result of 3 out of 5. The last argument
        // tells whether a grown-up's verdict played a part.
        SetResult(HUD.HeartCount, RobotTalkActivitySettings.MaxQuestion, DidOverrideMicrophone);
        // Set last, so a game that is broken off at any earlier yield still counts as incomplete
        // in Cleanup.
        Completed = true;
    }

    /// <summary>
    /// Builds the sentence once and stores it, so the microphone prompt and the round work with the
    /// same text.
    /// </summary>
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
        // Shared by the two override handlers below: one stores the tutor's prompt, the other cuts
        // his speech short. It stays null if TryStart starts nothing, and then there is nothing to
        // abort.
        MonkeyAsks? asking = null;
        prompt.ListenForWords(_learningItems.Select(static item => item.CurriculumWord.Text!));
        prompt.OtherSentences = _learningItems.ConvertAll(static item => item.Sentence);
        prompt.PlaybackEnabled = true;
        prompt.OverridePromptEnabled = true;
        // The handlers only record the grown-up's verdict in flags. DidOverrideMicrophone is set
        // here as well and leads to the smaller celebration, even if just one round was overruled.
        prompt.OnDidWell += () =>
        {
            _didWell = true;
            DidOverrideMicrophone = true;
        };
        prompt.OnTryAgain += () => _tryAgain = true;
        prompt.OnOverridePromptBegan += () => asking = MonkeyOverridePrompt.TryStart(this, prompt, typeof(MonkeyTeachesHowToPlay));
        prompt.OnOverridePromptEnded += () => asking?.AbortMonkeyCurrentSpeech();
    }

    /// <summary>Sets the state, and returns the short pause that follows each change.</summary>
    private Timer UpdateFlowState(RobotTalkFlowState state)
    {
        // Takes effect at the call, not when the returned timer is awaited. Callers should still
        // yield the timer, or the next state could replace this one before the tutor has seen it.
        FlowState = state;
        return NewTimer(FlowPauseMs);
    }

    private void RegisterResult(bool correct)
    {
        // Right and wrong answers both go to the tracker, if there is one; only right ones are
        // reported to the world observer.
        LearningElementTracker?.RegisterResult(CurrentLearningData.CurriculumWord.ID, ActivityData.LearningCategory, correct);
        if (correct)
            InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.RobotTalk}/SpokeItRight");
    }

    /// <summary>The word, sentence, recordings and picture of one round.</summary>
    public sealed record RobotLearningItem(CurriculumWord CurriculumWord, string Sentence, StructureAssets StructureAssets, Sprite Picture);
}
