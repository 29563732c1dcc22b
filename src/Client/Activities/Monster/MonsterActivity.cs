/*
 * Runs a monster game as a chain of nested routines. LoadAllContent fetches the assets and the
 * word list, on which RunActivityInternal then relies as it places the player, brings in the
 * creatures and plays rounds until the creatures or the words run out. PlayRound sets up an
 * encounter and a sign, Fight asks the question at up to three stop points, and WinRound or
 * LoseRound clears the round away. Other classes follow the game through ActiveEncounter,
 * SignHeader, CurrentMonsterStopPoint and MonsterActivityState, which change only here and in a
 * fixed order.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities.Monster.Inputs;
using Client.Activities.Monster.Physicals;
using Client.Activities.Monster.Variants;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Bank = Client.FMOD.Generated.BankEvents.FMODBanks.Monster_Bank;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentSpellfightingAnimController.StudentSpellfightingAnimControllerAnimations;
using Sfx = Client.FMOD.Banks.Monster.sfx.Activities.Monster;

namespace Client.Activities.Monster;

/// <summary>The monster game. In each of five rounds the child throws the right answer at a monster, before it carries off a little creature.</summary>
public sealed class MonsterActivity : ActivityMainLoopCustomArea<GenericActivityAssetLoader<MonsterActivityData>, MonsterActivityData>
{
    /// <summary>The stop at which the monster jumps in. Only an answer given there counts for the result.</summary>
    public const int FirstStopPoint = 1;

    /// <summary>The stop in front of the creatures.</summary>
    public const int LastStopPoint = 3;

    private const float StanceCrossfadeSeconds = 0.35f;

    /// <summary>The pause after a change of state in which the tutor can suspend the game.</summary>
    private const int TutorReactionMs = 10;

    /// <summary>
    /// The pauses that are yielded as an int are in milliseconds, whereas a float such as the
    /// interval in VocalisedPhonics is in seconds, so changing the type of a constant changes its
    /// length.
    /// </summary>
    private const int AfterDefeatMs = 1000;
    private const int AfterKidnapMs = 2000;
    private const int BeforeResultMs = 2000;

    /// <summary>
    /// Patterns that are only cloned, so that each round begins with a fresh monster. The list
    /// holds one entry, or one for each kind if RandomiseMonsterDuringSession is set.
    /// </summary>
    private readonly List<MonsterEnemy> _monsterMasters;
    private readonly SignHeader _signHeaderMaster;
    private readonly Player _player;

    public MonsterActivity(
        MonsterActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor activityVariationExecutor,
        ILearningElementTracker? learningElementTracker)
        : base(activityData, activitySequence, activityVariationExecutor, learningElementTracker)
    {
        // The helpers receive this activity while it is still being built, so their constructors
        // cannot count on members that are assigned further down, such as _player.
        LearningItems = new MonsterActivityLearningData(this);
        Sounds = new MonsterActivitySounds(this);
        CreaturesContainer = new LittleCreaturesContainer(this);
        StarAccumulation = new StarAccumulation(this);
        _monsterMasters = CreateMonsterMasters();
        _signHeaderMaster = new SignHeader(this);
        _player = GameWorldRuntime.Player;
    }

    /// <summary>The steps of a monster game, which the tutor follows. CorrectAnswered and IncorrectAnswered are never set.</summary>
    public enum ActivityState
    {
        /// <summary>
        /// The numbers do not give the order of play, so states must not be compared by size:
        /// SignEntered (9) comes before QuestionAsked (4), and CreatureKidnapped (10) before
        /// RoundEnded (8).
        /// </summary>
        NotStarted = 0,
        Started = 1,
        VictimsEntered = 2,
        MonsterEntered = 3,
        QuestionAsked = 4,
        CorrectAnswered = 5,
        IncorrectAnswered = 6,
        AnswerAnswered = 7,
        RoundEnded = 8,
        SignEntered = 9,
        CreatureKidnapped = 10,
    }

    /// <summary>
    /// Raised once the encounter and the sign have been deleted, but before the closing pause and
    /// before MonsterActivityState becomes RoundEnded.
    /// </summary>
    public event Action? RoundEnded;

    /// <summary>The sign of the current round.</summary>
    public SignHeader? SignHeader { get; private set; }

    public MonsterActivityLearningData LearningItems { get; }

    public MonsterActivitySounds Sounds { get; }

    public ActivityState MonsterActivityState { get; private set; }

    public LittleCreaturesContainer CreaturesContainer { get; }

    /// <summary>The number of the monster's stop point: 1 to 3 while a question is asked, and 4 after the last miss.</summary>
    public int CurrentMonsterStopPoint { get; private set; }

    /// <summary>The current round; null between rounds.</summary>
    public MonsterEncounter? ActiveEncounter { get; private set; }

    /// <summary>Whether a grown-up has overruled the speech recogniser.</summary>
    public bool DidSomeCheat { get; set; }

    public StarAccumulation StarAccumulation { get; }

    public MonsterActivityCollection.AreaDetail AreaDetail => (MonsterActivityCollection.AreaDetail)SelectedAreaDetail;

    public MonsterActivityVariant ActivityVariant => (MonsterActivityVariant)AreaDetail.Variant!;

    /// <summary>The avatar's spell-fighting controller, which the wow moment needs again.</summary>
    internal AnimatorAsset PlayerAnimatorController { get; private set; } = null!;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() =>
        [.. base.GetTransientsToExcludeFromPhysicalsReset(), CreaturesContainer, .. CreaturesContainer.Creatures];

    /// <summary>
    /// The player comes from the game world and is not created by this activity, so it is suspended
    /// and resumed explicitly along with it.
    /// </summary>
    public override void Suspend()
    {
        base.Suspend();
        _player.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        _player.Resume();
    }

    public override IEnumerator Cleanup()
    {
        // A spell that is still flying would make the avatar react after it has lost its spell-fighting animations.
        ActiveEncounter?.Delete();
        // The game may be left while it is suspended, and the avatar outlives it, so it must not
        // stay frozen.
        _player.Resume();
        yield return base.Cleanup();
    }

    /// <summary>Plays a sound in the variation that belongs to this area.</summary>
    internal void PlaySound(Sfx sound) => PlayOneShot(sound, Bank.SpellHit.Parameters.MonsterGameVariation);

    internal WordAssets GetWordAssets(CurriculumWord word) => AssetLoader.Get<WordAssets>(word.ID)!;

    /// <summary>
    /// Needs the assets of LoadPhonemes, which LoadAllContent calls only if the question or the
    /// answer category is Phonic. With the defaults of MonsterActivityData, neither is.
    /// </summary>
    internal AudioClip GetPhonemeClip(CurriculumPhonic phonic) => AssetLoader.Get<PhonemeAssets>(phonic.Phoneme!.ID)!.AudioClip!;

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        if (ActivityData.AnswerCategory == LearningCategory.Phonic || ActivityData.QuestionCategory == LearningCategory.Phonic)
            yield return AssetLoader.LoadPhonemes();

        yield return AssetLoader.LoadWords();
        LearningItems.SetLearningDataCollection(ActivityData.CurriculumWords!);

        // The value is read only after the yield, when loading has ended. RunActivityInternal
        // needs it before the first round.
        var controller = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentSpellfightingAnimController, this);
        yield return controller;
        PlayerAnimatorController = controller.Value;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        // The controller must be in place before PlacePlayer, which starts an animation that
        // belongs to it.
        yield return PushPlayerController(PlayerAnimatorController);
        PlacePlayer();
        while (State == EServiceState.Suspended)
            yield return null;

        MonsterActivityState = ActivityState.Started;
        CreaturesContainer.Instantiate();
        StarAccumulation.Instantiate();
        yield return CreaturesContainer.Enter();
        MonsterActivityState = ActivityState.VictimsEntered;

        // The creatures are checked first, so no word is used up when none is left to defend. With
        // five words and no lost round, the sixth call of GetNextWord returns false and ends the
        // loop.
        while (CreaturesContainer.Creatures.Count > 0 && LearningItems.GetNextWord(out var word))
            yield return PlayRound(word);

        yield return BeforeResultMs;
        // The maximum stays at five even if the game ended early, so three stars are passed on as
        // 3 and 5 however many rounds were played.
        SetResult(StarAccumulation.StarCount, MonsterActivitySettings.MaximumRound, DidSomeCheat);
        Completed = true;
    }

    private List<MonsterEnemy> CreateMonsterMasters()
    {
        var kinds = ActivityVariant.Monsters.Count;
        // Without the setting, one kind is drawn here and kept for the whole game; with it,
        // PlayRound draws among all kinds in each round.
        return MonsterActivitySettings.RandomiseMonsterDuringSession
            ? [.. Enumerable.Range(0, kinds).Select(index => new MonsterEnemy(this, index))]
            : [new MonsterEnemy(this, Rand.NextInt(kinds))];
    }

    private void PlacePlayer()
    {
        _player.Resume();
        _player.Controller.Warp(AreaDetail.Player);
        _player.PlayAnimation(Moves.SpellFightingIdle, crossfadeDuration: StanceCrossfadeSeconds);
    }

    private IEnumerator PlayRound(CurriculumWord word)
    {
        var monster = Rand.RandomItem(_monsterMasters).Clone();
        var encounter = new MonsterEncounter(this, word, monster);
        ActiveEncounter = encounter;
        // Covers each way in which a round can end: WinRound, LoseRound and Cleanup all delete the
        // encounter, and none has to clear the property itself.
        encounter.Deleted += _ => ActiveEncounter = null;
        yield return encounter.Prepare();

        var sign = _signHeaderMaster.Clone();
        SignHeader = sign;
        // The sign takes its question from the encounter, which therefore has to be prepared
        // first.
        yield return sign.Prepare(encounter.Question);

        CurrentMonsterStopPoint = FirstStopPoint;
        yield return monster.Enters();
        MonsterActivityState = ActivityState.MonsterEntered;
        yield return sign.Enters();
        MonsterActivityState = ActivityState.SignEntered;

        yield return Fight(encounter, sign);
        yield return encounter.IsMonsterDefeated ? WinRound(encounter) : LoseRound(encounter, sign);
        MonsterActivityState = ActivityState.RoundEnded;
    }

    /// <summary>Asks the question at each stop point, until the monster is defeated or has passed the last one.</summary>
    private IEnumerator Fight(MonsterEncounter encounter, SignHeader sign)
    {
        while (true)
        {
            yield return encounter.Spawn();
            yield return sign.Activate(fullPhonemeSequence: true);
            MonsterActivityState = ActivityState.QuestionAsked;
            yield return TutorReactionMs;

            yield return encounter.Combat(CurrentMonsterStopPoint);
            MonsterActivityState = ActivityState.AnswerAnswered;
            yield return TutorReactionMs;

            // A miss at stop 1 followed by a hit at stop 2 is recorded once, as false, although
            // the round is won.
            if (CurrentMonsterStopPoint == FirstStopPoint)
                LearningElementTracker?.RegisterResult(encounter.CurriculumWord.ID, ActivityData.LearningCategory, encounter.IsMonsterDefeated);

            if (encounter.IsMonsterDefeated)
                yield break;

            // Three misses take the number from 1 to 2 (midway), to 3 (the creatures) and to 4,
            // which ends the fight without another run.
            CurrentMonsterStopPoint++;
            if (CurrentMonsterStopPoint > LastStopPoint)
                yield break;

            yield return CurrentMonsterStopPoint == LastStopPoint ? encounter.Monster.RunsToCreatures() : encounter.Monster.RunsToMidway();
        }
    }

    private IEnumerator WinRound(MonsterEncounter encounter)
    {
        // No exit is played here, because the sign has already left by the time of a victory;
        // VoiceInput, for one, waits for Exits before it registers a correct result.
        DeleteSign();
        encounter.Monster.Delete();
        encounter.Delete();
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{ActivitySequence.Type}/BeatenMonster");
        RoundEnded?.Invoke();
        yield return AfterDefeatMs;
    }

    private IEnumerator LoseRound(MonsterEncounter encounter, SignHeader sign)
    {
        yield return sign.Exits(review: false);
        DeleteSign();

        // There is a creature to take, because the main loop starts a round only while the
        // container has one.
        var creature = CreaturesContainer.TakeOne()!;
        yield return encounter.Monster.GrabCreature(creature);
        MonsterActivityState = ActivityState.CreatureKidnapped;
        // Runs beside the monster's exit and is not waited for. After the last creature there is
        // nothing to rearrange.
        if (CreaturesContainer.Creatures.Count > 0)
            NewCoroutine(CreaturesContainer.Shuffle);

        IInput.PlayerReactsNay();
        yield return encounter.Monster.Exits();

        // The creature is deleted only after the exit, since the monster carries it off in view of
        // the child.
        creature.Delete();
        encounter.Monster.Delete();
        encounter.Delete();
        RoundEnded?.Invoke();
        yield return AfterKidnapMs;
    }

    private void DeleteSign()
    {
        SignHeader?.Delete();
        // Clearing the property keeps a deleted sign from being used between rounds; PlayRound
        // sets the next one.
        SignHeader = null;
    }
}
