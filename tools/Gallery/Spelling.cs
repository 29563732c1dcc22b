/*
 * Shows the words of a curriculum level as picture cards with the letters of the chosen word
 * below, and plays its sounds while the matching letters grow. Load prepares the curriculum and
 * then calls Show, which the level buttons and a change of culture use too. Show replaces the page
 * with its cards, and Spell rebuilds the letters. A tap goes through the first Play, which stops
 * the old playback and starts the second Play as a coroutine. That coroutine reads _word,
 * _emphasis and _letters as it runs, so it must be deleted before any of them changes.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using Client.Assets.FMODBanks_;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.Localisation;
using Velmont.Curriculum.Data.Objects;
using Utility = Client.FMOD.Banks.Master_Bank.sfx.Utility;

namespace Gallery;

/// <summary>
/// The words of a level. A tap on one sounds it out, each time with the weight on the next of its sounds; a tap on letters begins with theirs.
/// The name of a level on the command line begins there.
/// </summary>
public sealed class Spelling : ProgramScene
{
    private const int Columns = 7;

    /// <summary>
    /// One label for each entry of _word.Phonics, in the same order, so that an index into one fits
    /// the other.
    /// </summary>
    private readonly List<UiText> _letters = [];
    private Page? _page;
    private Coroutine? _playing;
    private UiText _culture = null!;
    private string? _level;
    private CurriculumWord? _word;
    /// <summary>
    /// The index in _word.Phonics that gets the weight, or -1 for none.
    /// </summary>
    private int _emphasis = -1;

    public override float ShotAfter => 4;

    protected override void Fill()
    {
        Stage.AddImage("Back", 0, 0, 1600, 800, null).Color = Color.FromHex("#DDF1FB");
        Button(0, -345, 260, "One moment...", "#FFC94D", SwitchCulture, out _culture);
        _ = new Coroutine(Load);
    }

    private void Button(float x, float y, float width, string text, string color, Action clicked, out UiText label)
    {
        var plate = Stage.AddImage(text, x, y, width, 66, InterfaceStage.Plate(color, 20));
        plate.Kind = UiImageKind.Sliced;
        label = Stage.AddText(text, 0, 4, width, 60, 26, plate.Transform);
        plate.SceneObject.Add<UiButton>().Clicked += clicked;
    }

    private IEnumerator Load()
    {
        AssetMappings.Initialize();
        // Set before the collections load, and without a refresh, because there is no content to
        // replace yet.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        yield return CurriculumAssetMap.Initialize();
        yield return CollectionManager.Initialize(
            Collection.Words | Collection.Phonics | Collection.Graphemes | Collection.Phonemes | Collection.ProgressionLevels, null);
        // Reads _level when it runs, so a change of culture reopens the level that is on screen at
        // that time.
        CollectionManager.OnTeachingCultureContentLoaded += () => Show(_level!);
        var levels = CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>().ToArray();
        foreach (var (place, level) in levels.Index())
            Button(-500 + place * 111, 345, 100, level.Name!.Length > 5 ? level.Name[..5] : level.Name, "#8FD15F", () => Show(level.Name!), out _);
        Show(Application.CommandLine.FirstOrDefault(word => levels.Any(level => level.Name == word)) ?? levels[0].Name!);
    }

    private void Show(string level)
    {
        _level = level;
        // The playback uses the page as its scope, so it is deleted first.
        _playing?.Delete();
        _page?.Delete();
        _page = new Page();
        _culture.Text = LocalisationManager.TeachingCulture == TeachingCulture.EnglishUk ? "British" : "American";
        var words = CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>().First(known => known.Name == level).AllCurriculumWords;
        // Seven columns: place 8 is in column 1 and row 1, at x = -480 + 160 = -320 and y = 225 -
        // 165 = 60.
        foreach (var (place, word) in words.Index())
            AddWord(word!, -480 + place % Columns * 160, 225 - place / Columns * 165);
        Spell(words[0]!);
    }

    private void AddWord(CurriculumWord word, float x, float y)
    {
        var card = Stage.AddImage(word.Name!, x, y, 148, 155, InterfaceStage.Plate("#FFFFFF", 20));
        card.Kind = UiImageKind.Sliced;
        _page!.AddSceneObject(card.SceneObject);
        Stage.AddText(word.Text!, 0, -52, 146, 34, 22, card.Transform);
        card.SceneObject.Add<UiButton>().Clicked += () => Play(word, word == _word ? _emphasis + 1 : -1);
        CurriculumAssetMap.LoadAssets<CurriculumWordAssetMapping, WordAssets>(word, _page).Arrived += assets =>
            Stage.Add<UiPicture>("Picture", 0, 16, 92, 92, card.Transform).Texture = assets.Value.Texture;
    }

    private void Spell(CurriculumWord word)
    {
        _word = word;
        foreach (var letters in _letters)
            letters.SceneObject.Destroy();
        _letters.Clear();
        var sounds = word.Phonics!;
        // Centres the row around 0: three sounds lie at x = -90, 0 and 90.
        foreach (var (place, sound) in sounds.Index())
        {
            var label = Stage.AddText(sound!.Grapheme!.Symbol!, (place - (sounds.Count - 1) / 2f) * 90, -270, 140, 90, 60);
            label.TakesPointer = true;
            label.SceneObject.Add<UiButton>().Clicked += () => Play(word, place);
            _letters.Add(label);
        }
    }

    private void Play(CurriculumWord word, int emphasis)
    {
        _playing?.Delete();
        // After the last sound the weight returns to none. With three sounds, taps on the current
        // word lead from -1 to 0, 1 and 2, and then 3 becomes -1 again.
        _emphasis = emphasis < word.Phonics!.Count ? emphasis : -1;
        Spell(word);
        _playing = _page!.NewCoroutine(() => Play(word.LoadPhonicAudioQueue(_emphasis)));
    }

    private IEnumerator Play(Future<Queue<AudioQueueItem>> loading)
    {
        // The first playback starts FMOD; later ones find the instance and go straight on to the
        // queue.
        if (FMODController.Instance == null)
        {
            yield return FMODController.InitialiseAndLoad(
                Desktop.MasterBankStrings, Utility.sfxMute, Utility.bgmMute, Utility.MuteAll, Client.FMOD.Banks.Master_Bank.vo.voProgrammerSound);
        }

        yield return loading;
        // The first or the last sound comes alone when it matters; else all are there.
        var isAlone = PhonoSpellingExtensions.FindEmphasisType(_word!, _emphasis)
            is PhonoSpellingExtensions.EmphasisType.InitialSound or PhonoSpellingExtensions.EmphasisType.FinalSound;
        foreach (var item in loading.Value)
        {
            // A whole word enlarges all letters, a sound one group, and any other item none. A
            // sound that comes alone takes its letters from the emphasis instead of its TextIndex.
            Grow(item.Type switch
            {
                AudioQueueItem.QueuedAudioType.Word => _letters,
                AudioQueueItem.QueuedAudioType.Phoneme => [_letters[isAlone ? _emphasis : item.TextIndex]],
                _ => [],
            });
            yield return item.Play(_page!);
        }
    }

    private void Grow(IReadOnlyCollection<UiText> sounding)
    {
        foreach (var letters in _letters)
            letters.Transform.LocalScale = new Vector3(sounding.Contains(letters) ? 1.4f : 1);
    }

    /// <summary>
    /// The button's label is not written here: Show sets it when the handler added in Load reopens
    /// the level with the content of the other culture.
    /// </summary>
    private void SwitchCulture() => LocalisationManager.SetTeachingCulture(
        LocalisationManager.TeachingCulture == TeachingCulture.EnglishUk ? TeachingCulture.EnglishUs : TeachingCulture.EnglishUk,
        refresh: true, setByUser: false, setDevicePrefs: false);

    /// <summary>Owns the pictures of one level.</summary>
    private sealed class Page() : Scope(keepScreenActive: false)
    {
        /// <summary>
        /// Nothing to create, because AddWord hands the cards to the page from outside.
        /// </summary>
        protected override void CreatePhysicals()
        {
        }
    }
}
