/*
 * Stages the Hello song by keeping music markers, camera shots, animator events and classmates in
 * step. The constructor turns the chunk into parallel lists of items, and an index chosen on the
 * board picks the classmate and the answers from the same place in each list. WaitForChoosing
 * fills the list of chosen indexes, NextRound moves through it until it is empty, and RunVerse
 * plays one round for each. Within a verse, RunQuestionAndAnswer registers listeners for the
 * animator's events, waits for the closing event and clears them again. The side on which the main
 * kid stands, kept in MainKid, decides the shots and the windows from which the others ask.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Legacy.Data;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Shows.Documents;
using Client.Physicals;
using Client.Stories;
using Tech.Engine;
using Tech.General;
using static Client.Activities.Songs.Shows.Hello.HelloShowConst;
using EventStates = Client.Animations.Activities.Songs.Hello.EventAnimation.HelloEventController.HelloEventControllerAnimations;
using HelloMusic = Client.FMOD.Generated.BankEvents.FMODBanks.HelloSong_Bank.bgm_HelloSong;
using Shots = Client.Animations.Activities.Songs.Hello.Camera.HelloCameraController.HelloCameraControllerAnimations;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>The Hello show: for each chosen picture a classmate comes out of a house and answers what the others ask from their windows.</summary>
public sealed class HelloShow : SongsShow
{
    private const string NameParameter = nameof(ParameterType.Name);
    private const float StatePauseSeconds = 0.1f;
    private const float BoardEntranceSeconds = 1;

    /// <summary>The speed at which a musician's loop lasts four beats of the song.</summary>
    private const float BandSpeed = 0.625f;

    /// <summary>The speed at which the bass player's loop lasts two beats of the song.</summary>
    private const float BassSpeed = 1.25f;

    /// <summary>The six items of each parameter; an item index means the same place in all of them.</summary>
    private readonly List<List<string>> _contentList;

    private readonly Buildings _buildings;
    private readonly PhysicalGeneric _background;
    /// <summary>
    /// The names still to be drawn in a song about feelings. The first round refills the list and
    /// each round takes one out.
    /// </summary>
    private List<string> _unusedActorNames = [];

    public HelloShow(ActivityMainLoop activity, LegacySongSerializableChunk chunk) : base(activity, chunk)
    {
        // The lists come first because the houses and the board are both built from them.
        _contentList = HelloShowContent.CreateContentList(chunk);
        _buildings = new Buildings(activity, AdjustActorNamesList(chunk, _contentList));
        _background = new PhysicalGeneric(activity, Assets.Activities.Songs_.Hello.Background.Background);
        SelectionUI = CreateBoard(activity, chunk.Param1, _contentList[0]);
        MainKid.PrepareProps(activity);
    }

    /// <summary>The progress of the child's choice. PictureDisplayed and PictureSelected are never set.</summary>
    public enum ShowState
    {
        NotStarted = 0,
        BeforePictureShown = 1,
        PictureDisplayed = 2,
        PictureSelected = 3,
        AfterPictureShown = 4,
        AfterPictureSelected = 5,
    }

    /// <summary>
    /// WaitForChoosing alone moves this forward, and it stays at AfterPictureSelected for the rest
    /// of the show.
    /// </summary>
    public ShowState State { get; private set; }

    public override object MusicAsset => FMOD.Banks.HelloSong.bgm.Songs.bgm_HelloSong;

    public override object CameraController => Assets.Activities.Songs_.Hello.Camera.HelloCameraController;

    public override object EventController => Assets.Activities.Songs_.Hello.EventAnimation.HelloEventController;

    private static bool IsOnSideB => MainKid.CurrentSide == BuildingSide.B;

    /// <summary>The names of the classmates who live in the houses: those of the chunk first, then the rest of the song's.</summary>
    public static List<string> AdjustActorNamesList(LegacySongSerializableChunk chunk, List<List<string>> contentList)
    {
        // Union keeps the order and drops duplicates. As Buildings takes only the first six names,
        // putting the chunk's names in front makes sure that they get a place.
        var allNames = SongsData.Parameters![chunk.Song][NameParameter];
        if (chunk.Param1 == NameParameter)
            return [.. contentList[0].Union(allNames)];
        return chunk.Param2 == NameParameter ? [.. contentList[1].Union(allNames)] : [.. allNames];
    }

    public override void Instantiate()
    {
        // The board is left out here, since WaitForChoosing instantiates it when the music reaches
        // the interaction marker.
        base.Instantiate();
        Band.SetSpeed(stork: BandSpeed, squirrel: BandSpeed, bulldog: BassSpeed, otter: BandSpeed);
        _buildings.Instantiate();
        _background.Instantiate();
    }

    public override IEnumerator Cleanup()
    {
        // A verse or ending that is cut short does not reach its own clearing, so its listeners
        // are removed here.
        AnimationEvent!.ClearEventTriggerListener();
        return base.Cleanup();
    }

    /// <summary>
    /// The order matches that of _contentList, so a position in one is valid in the other. An
    /// unused parameter is an empty string.
    /// </summary>
    public List<string> MakeParamList() => [LegacySongSerializableChunk.Param1, LegacySongSerializableChunk.Param2, LegacySongSerializableChunk.Param3];

    /// <summary>The classmate who belongs to an item.</summary>
    public ActorNames GetKidName(int index) => DocumentJson.ParseName<ActorNames>(GetNameList()[index]) ?? throw NoName();

    /// <summary>The main kid of the current round. In a song about feelings it is drawn anew, so that each round has another one.</summary>
    public ActorNames GetKidNameAndManipulateIfNeeded(int roundIndex)
    {
        // In other songs the classmate is fixed by the chosen item, and nothing is changed.
        if (LegacySongSerializableChunk.Param1 != nameof(ParameterType.Emotion))
            return GetKidName(CurrentChosenIndex);
        if (roundIndex == 0)
            _unusedActorNames = WindowKid.Names;
        var name = Rand.PopRandom(_unusedActorNames);
        // The drawn name is written into the content list itself, because PrepareAnswers later
        // reads the name item from there. Called after it, this would leave the music and the main
        // kid with the old name.
        GetNameList()[CurrentChosenIndex] = name;
        return GetKidName(CurrentChosenIndex);
    }

    /// <summary>The first part of a verse, in which the main kid is asked for its name.</summary>
    public IEnumerator RunSingingName()
    {
        MainKid.RemoveProp();
        return RunQuestionAndAnswer(EventStates.Vocals, EventKeyVocalsEnd);
    }

    /// <summary>A further part of a verse, in which the main kid changes sides and gives its next answer.</summary>
    public IEnumerator RunSingingThing()
    {
        // The flip is worked out from the side before the turn, while ShowQuestion reads the side
        // again and therefore follows Turn.
        MainKid.SetFlip(!IsOnSideB);
        MainKid.Turn();
        MainKid.RemoveProp();
        ShowQuestion();
        // This listener joins the one that RunQuestionAndAnswer adds for the same key, and is
        // cleared with it at the end of the part. Each further part has to add it again.
        AnimationEvent!.AddEventTriggerListener(EventKeyWindowKidsAsk, MainKid.LookAtMe);
        return RunQuestionAndAnswer(EventStates.Verse, EventKeyVerseEnd);
    }

    protected override IEnumerator RunIntro()
    {
        yield return Camera!.Run(Shots.HelloPreIntro);
        yield return base.RunIntro();
        Music.Play();
        Band.ResetAnimations();
        // The shot is not waited for, so the show goes on while the camera moves.
        Camera.Run(Shots.HelloIntro);
    }

    protected override IEnumerator WaitForChoosing()
    {
        var board = SelectionUI!;
        yield return WaitForFMODEventKey(HelloMusic.Markers.Marker_2__Interaction);
        State = ShowState.BeforePictureShown;
        yield return StatePauseSeconds;
        board.Instantiate();
        yield return BoardEntranceSeconds;
        State = ShowState.AfterPictureShown;
        yield return StatePauseSeconds;
        yield return board.WaitForSelection(doDelayAfterSelection: true);
        State = ShowState.AfterPictureSelected;
        yield return StatePauseSeconds;

        // The items are indexes into the content lists. They are copied into the show's own list
        // before the board is deleted.
        ChosenIndexList.AddRange(board.ChosenItems);
        // The selected kids must be set before the next two calls, which both read them. With six
        // classmates and four different ones selected, the two others leave.
        _buildings.SelectedKids = board.ChosenItems.ConvertAll(GetKidName);
        _buildings.KeepNextMainKidHidden(0);
        yield return _buildings.RemoveUnselectedKids();
        board.Delete();
        Music.SetBool(HelloMusic.Parameters.ChosenBool, true);
        Music.SetBool(HelloMusic.Parameters.IsOver, false);
    }

    protected override bool NextRound()
    {
        // No chosen index is left, so the show has no further round.
        if (ChosenIndexList.Count == 0)
        {
            Music.SetBool(HelloMusic.Parameters.ChosenBool, false);
            return false;
        }

        GotoNextRound();
        // This is checked after the move to the new round, so the music learns that it is the last
        // one before its verse begins.
        if (IsLastRound)
            Music.SetBool(HelloMusic.Parameters.IsOver, true);
        return true;
    }

    protected override IEnumerator RunVerse()
    {
        // RoundCount is 1 in the first verse, which gives index 0 and so the leftmost door. The
        // fourth round uses door 3, the last.
        var roundIndex = RoundCount - 1;
        yield return WaitForFMODEventAnyKeys(HelloMusic.Markers.Marker_1stHalfIntro, HelloMusic.Markers.Marker_2ndHalfIntro);
        // The name is settled here, before PrepareAnswers reads the content lists. The main kid
        // also enters before ShowQuestion, which picks the shot by its side.
        _buildings.StopShowingWindowKidsAndEnterMainKid(GetKidNameAndManipulateIfNeeded(roundIndex), roundIndex);
        ShowQuestion();
        PrepareAnswers();
        yield return RunSingingName();
        yield return WaitForFMODEventKey(FMODEventKeyAny);
        // The name part stands for the first pass, so the loop starts at 1. With three lists the
        // verse has one name part and two further parts, with a wait for the music before each of
        // these.
        for (var parameterIndex = 1; parameterIndex < _contentList.Count; parameterIndex++)
        {
            if (parameterIndex > 1)
                yield return WaitForFMODEventKey(FMODEventKeyAny);
            yield return RunSingingThing();
        }

        // Ends the forced side that RunQuestionAndAnswer sets for each part, before the main kid
        // goes back to the windows.
        WindowKid.StopForceGoto();
        _buildings.StartShowingWindowKidsAndExitMainKid(roundIndex + 1);
    }

    protected override IEnumerator RunBreak()
    {
        // The last round has no interlude to wait for, so the show goes straight on.
        if (IsLastRound)
            yield break;
        yield return WaitForFMODEventKey(HelloMusic.Markers.Marker_5__Interlude);
        Camera!.Run(Rand.RandomItem(BandCams));
    }

    protected override IEnumerator RunEnding()
    {
        Camera!.Run(Shots.HelloOutro);
        // The listeners are added before the outro state plays, so that none of its events is
        // missed.
        AnimationEvent!.AddEventTriggerListener(EventKeyBandEnd, Band.Ends);
        AnimationEvent.AddEventTriggerListener(EventKeyCurtainClose, Curtains.Close);
        AnimationUtility.Play(Animator!, EventStates.Outro);
        yield return WaitForAnimationEventKey(EventKeyOutroEnd);
        AnimationEvent.ClearEventTriggerListener();
    }

    private static InvalidOperationException NoName() => new("No name parameter!");

    private static SelectionUI CreateBoard(Scope scope, string parameter, List<string> items)
    {
        var (assetType, keys) = BoardAssets[parameter];
        var board = new SelectionUI(scope) { ItemType = assetType };
        // Items keep their index on the board, which is why a chosen index can be used directly in
        // the content lists. A name that the parameter's key type lacks stops the show from being
        // created.
        for (var i = 0; i < items.Count; i++)
        {
            if (!EnumUtil.TryParse(keys, items[i], out var key))
                throw new InvalidCastException($"{items[i]} is not a value of {keys}.");
            board.Items[i] = key!;
        }

        return board;
    }

    /// <summary>
    /// If the second parameter is the name, the index is 1 and the second list is returned. Without
    /// a name parameter IndexOf gives -1, for which ElementAtOrDefault returns null, and the
    /// exception is thrown.
    /// </summary>
    private List<string> GetNameList() => _contentList.ElementAtOrDefault(MakeParamList().IndexOf(NameParameter)) ?? throw NoName();

    /// <summary>Tells the music and the main kid the items of this round.</summary>
    private void PrepareAnswers()
    {
        // Answers of the previous round would otherwise stay in front of the new ones.
        MainKid.ClearAnswers();
        var song = LegacySongSerializableChunk.Song;
        foreach (var (parameter, items) in MakeParamList().Zip(_contentList))
        {
            if (parameter == "")
                continue;
            // The same chosen index is used for every parameter. The resulting number goes to both
            // the music and the main kid, so that what is sung and what is shown agree.
            var itemNumber = SongsData.GetParameterItemID(song, parameter, items[CurrentChosenIndex]);
            Music.SetFloat(MusicParametersByName[parameter], itemNumber);
            MainKid.AddAnswer(song, parameter, itemNumber);
        }
    }

    /// <summary>Plays a state of the show's animator, whose events bring the kids to the windows, let them ask and let the main kid answer.</summary>
    private IEnumerator RunQuestionAndAnswer(Animation state, string endKey)
    {
        // The others ask from the side across from the main kid: if it stands on side B, they go
        // to the windows of side A.
        WindowKid.ForceGoto(IsOnSideB ? BuildingSide.A : BuildingSide.B);
        var events = AnimationEvent!;
        events.AddEventTriggerListener(EventKeyWindowKid1, WindowKid.ShowUp);
        events.AddEventTriggerListener(EventKeyWindowKid2, WindowKid.ShowUp);
        events.AddEventTriggerListener(EventKeyWindowKid3, WindowKid.ShowUp);
        events.AddEventTriggerListener(EventKeyWindowKidsAsk, WindowKid.AllAsk);
        events.AddEventTriggerListener(EventKeyMainKidAnswers, Answer);
        AnimationUtility.Play(Animator!, state);
        yield return WaitForAnimationEventKey(endKey);
        AnimationUtility.Play(Animator!, EventStates.Blank);
        // Clearing removes all listeners, including one added by the caller, so that the next part
        // does not trigger them twice.
        events.ClearEventTriggerListener();
        WindowKid.StopShowingUpAll(delayed: true);
    }

    private void ShowQuestion() => Camera!.Run(IsOnSideB ? Shots.HelloQuestionR : Shots.HelloQuestionL);

    private void Answer(string key)
    {
        // The side is read when the event arrives, so the shot fits where the main kid stands at
        // that moment.
        Camera!.Run(IsOnSideB ? Shots.HelloAnswerR : Shots.HelloAnswerL);
        MainKid.CreatePropAndPerform();
    }
}
