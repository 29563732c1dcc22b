using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Activities.Activities2D.MemoryMatch.Sequences;
using Client.Activities.Common;
using Client.Animations.Activities.MemoryMatch.Animation.ImageRevealingEffects;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.MemoryMatch.MemoryMatchScene;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Effects = Client.Assets.Activities.MemoryMatch_.Effects;
using Looks = Client.Assets.Activities.MemoryMatch_.UI;
using RewardImages = Client.Assets.Activities.MemoryMatch_.RewardImages;
using Sounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>Each word is on two hidden cards. The pairs that are found leave the table, and uncover a picture.</summary>
public sealed partial class MemoryMatchActivity : WordGame<MemoryMatchScene>
{
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    private static readonly Looks[] CharacterIcons =
    [
        Looks.IconAlien, Looks.IconFlitch, Looks.IconBrom, Looks.IconKim, Looks.IconMei, Looks.IconTunnick,
        Looks.IconMing, Looks.IconPebbin, Looks.IconBolto, Looks.IconPipa, Looks.IconCorra, Looks.IconTom,
    ];

    private readonly MemoryMatchLevel _level;
    private readonly MemoryMatchClassroom _sequence;
    private readonly Dictionary<Looks, Future<Sprite>> _sprites = [];
    private Card _cardMaster = null!;
    private MemoryMatchGameMode _gameMode;
    private int _wrongPairs;

    public MemoryMatchActivity(WordListActivityData activityData, ActivitySequence activity) : base(activityData, activity)
    {
        _level = new MemoryMatchLevel(2 * Words.Count);
        _sequence = IsClassroomEdition ? new MemoryMatchClassroom(this) : new MemoryMatchGameWorld(this);
        _sequence.TurnEnded += match => _wrongPairs += match ? 0 : 1;
        if (IsClassroomEdition)
        {
            MemoryMatchLevel.MaximizeDificulty();
        }
        else if (RuntimeInstance.Runtime is { } runtime)
        {
            runtime.Deleted -= MemoryMatchLevel.ResetDifficulty;
            runtime.Deleted += MemoryMatchLevel.ResetDifficulty;
        }
    }

    public enum MemoryMatchGameMode
    {
        PictureToPicture,
        PictureToWord,
        WordToWord,
    }

    /// <summary>Cards answer only while it is set.</summary>
    public bool InFocus { get; private set; } = true;

    /// <summary>Whether a card says its word when it is turned.</summary>
    public bool AudioEnabled { get; private set; } = true;

    public MemoryMatchGrid Grid { get; private set; } = new(0, 0, [], 0);

    /// <summary>Whether a tap would turn a card now.</summary>
    public bool WaitsForCard => _allowInput && !_sequence.IsBusy && IsNullOrDeleted(_preview) && Grid.HasCards;

    private static bool IsClassroomEdition => !WrenfoldApp.IsWorld;

    private MemoryMatchSceneLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _cardMaster = new Card(this);
        Effect.Initialize<Effects>(this);
        CreateControls();
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        foreach (var key in CharacterIcons.Concat([Looks.ButtonEyeClosed, Looks.ButtonEyeOpen]))
            _sprites[key] = Asset.LoadAsync<Sprite>(key, this);
        yield return NewBarrier([.. _sprites.Values]);
        yield return DigitalActivitiesUtil.LoadBackground(this, Layout.BGImageHolder, Rand.RandomEnumVal<RewardImages>());
        yield return LoadWords();
        _ = new FocusWatch(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _menu.ForEach(static button => button.Instantiate());
        yield return GetUserSettings();
        Layout.EndScreenRoot.Active = true;
        Layout.BGImageHolder.Color = Grey;
        do
        {
            yield return Deal();
            DisplayInGameMenu(true);
            while (Grid.HasCards && !_wantsShuffle)
                yield return IsAutomated ? RunAutomation() : null;
            DisplayInGameMenu(false);
        }
        while (_wantsShuffle);

        yield return 1f;
        yield return RevealBG();
        yield return _sequence.WaitForTapToResume();
        var result = _level.GetResult(_wrongPairs);
        if (IsClassroomEdition)
            yield break;
        Completed = true;
        SetResult(result);
    }

    private IEnumerator Deal()
    {
        _allowInput = _wantsShuffle = false;
        StopPreview();
        yield return _sequence.ClearCurrentSelection();
        foreach (var card in Grid.AllCards)
            card.Burst();
        Grid = new MemoryMatchGrid(0, 0, [], 0);
        yield return 0.5f;

        var level = _level.Data;
        Grid = new MemoryMatchGrid(level.Columns, level.Rows, GenerateCards(level.TotalCards), ScreenSize);
        UseOneTextSize();
        yield return 0.5f;
        foreach (var card in Grid.AllCards)
        {
            FMODEvent.PlayOneShot(this, Sounds.sfx_CardDeal);
            card.LerpPosition(Grid.GetTargetPosition(card), 0.5f);
            yield return 0.1f;
        }

        yield return 0.5f;
        yield return Preview(NewTimerf(PreviewDuration + 0.5f));
        _allowInput = true;
    }

    /// <summary>Each card has a face of its own on its back, by which the class can name it.</summary>
    private List<Card> GenerateCards(int count)
    {
        var cards = new List<Card>();
        var icons = CharacterIcons.ToList();
        foreach (var (pairID, word) in Rand.RandomItem(Words, count / 2).Index())
        {
            foreach (var isWritten in new[] { _gameMode == MemoryMatchGameMode.WordToWord, _gameMode != MemoryMatchGameMode.PictureToPicture })
            {
                var card = _cardMaster.Copy();
                var assets = AssetsOf(word);
                card.InitializeCard(_sprites[Rand.PopRandom(icons)].Value, word.Text!, pairID, assets.AudioClip, isWritten ? null : assets.Picture());
                card.OnFlipCardInteraction += TurnCard;
                cards.Add(card);
            }
        }

        return cards;
    }

    /// <summary>Gives all cards the text size of the longest word, so that no size tells which cards belong together.</summary>
    private void UseOneTextSize()
    {
        var size = Grid.AllCards.Select(static card => card.GetAutoTextSize()).DefaultIfEmpty().Min();
        foreach (var card in Grid.AllCards)
            card.SetMaxTextSize(size);
    }

    private void TurnCard(Card card)
    {
        if (WaitsForCard)
            _sequence.FlipInteraction(card);
    }

    private IEnumerator RevealBG()
    {
        AnimationUtility.Play(Layout.ImageRevealingEffectsAnimator, ImageRevealingEffectsAnimations.ImageReveal);
        yield return 0.5f;
        var brightening = NewTimerf(1.5f);
        brightening.Tick += () => Layout.BGImageHolder.Color = Color.Lerp(Layout.BGImageHolder.Color, Color.White, brightening.PercentageComplete / 4);
        var fanfare = FMODEvent.PlayOneShot(this, Sounds.sfx_FinalReveal);
        ActivityScene.Cheer.ThrowConfetti();
        yield return NewBarrier(brightening, fanfare);
        Layout.BGImageHolder.Color = Color.White;
        yield return 0.5f;
    }

    /// <summary>A beat, so that it ends with this run: the screen lives on through a restart.</summary>
    private sealed class FocusWatch(MemoryMatchActivity game) : ActivityBeat(game)
    {
        public override void LostFocus(Screen screen) => game.InFocus = false;

        // A little later, or the tap that closed the other screen would turn a card.
        public override void GainedFocus(Screen screen) => NewScheduleOnce(30, () => game.InFocus = true);
    }
}
