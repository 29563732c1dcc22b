/*
 * Shows the words of one level as a grid of cards, with buttons for levels, captions, sound and
 * the British or American content. Fill builds the fixed buttons and starts Load, which loads the
 * data, adds the level buttons and calls Show. Show builds a new page and then deletes the
 * previous one. A page is a scope that holds the cards and the assets loaded for them, so they go
 * together.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.Localisation;
using Velmont.Curriculum.Data.Objects;
using WrenfoldTools;

namespace Gallery;

/// <summary>
/// The words of a level as pictures, to test whether the pictures are clear on their own. A tap speaks a word and shows its letters below.
/// </summary>
/// <remarks>On the command line, the name of a level selects it, and "-captions" shows the words below the pictures.</remarks>
public sealed class Words : ProgramScene
{
    /// <summary>
    /// With 7 columns a cell is 1120 / 7 = 160 wide, which equals CardSize, so cards are never
    /// enlarged. More columns make them smaller.
    /// </summary>
    private const int MinColumns = 7;
    private const float GridTop = 305;
    private const float GridWidth = 1120;
    private const float GridHeight = 530;

    /// <summary>The size of a card with its margin at scale 1.</summary>
    private const float CardSize = 160;

    /// <summary>
    /// The captions of the current page, which SwitchCaptions goes through.
    /// </summary>
    private readonly List<UiText> _captions = [];
    private bool _showsCaptions;
    private EmptyScope? _page;
    private SpellingRow _spelling = null!;
    private UiText _culture = null!;
    private string _level = "";

    public override float ShotAfter => 4;

    protected override void Fill()
    {
        _showsCaptions = Application.CommandLine.Contains("-captions");
        Stage.AddBackground();
        _spelling = new SpellingRow(Stage, y: -272);
        // The label stays until Show replaces it with the name of the culture.
        _culture = AddButton(-290, -345, 260, "One moment...", "#FFC94D", SwitchCulture);
        AddButton(0, -345, 260, "Captions", "#FFC94D", SwitchCaptions);
        AddButton(290, -345, 260, "Sound out", "#FFC94D", () => _spelling.SoundOut());
        _ = new Coroutine(Load);
    }

    /// <summary>
    /// Returns the label and not the plate, so that a caller can change the text later.
    /// </summary>
    private UiText AddButton(float x, float y, float width, string text, string colour, Action clicked)
    {
        var plate = Stage.AddImage(text, x, y, width, 66, InterfaceStage.Plate(colour, 20));
        plate.Kind = UiImageKind.Sliced;
        plate.SceneObject.Add<UiButton>().Clicked += clicked;
        return Stage.AddText(text, 0, 4, width, 60, 26, plate.Transform);
    }

    private IEnumerator Load()
    {
        AssetMappings.Initialize();
        // The culture is set before the asset map and the collections are loaded, so that they are
        // loaded for it. Without a refresh, nothing is loaded twice.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        yield return CurriculumAssetMap.Initialize();
        yield return CollectionManager.Initialize(
            Collection.Words | Collection.Phonics | Collection.Graphemes | Collection.Phonemes | Collection.ProgressionLevels, null);
        yield return StartSound();
        // Reads _level when the event is raised, so a change of culture rebuilds the level that is
        // shown at that time.
        CollectionManager.OnTeachingCultureContentLoaded += () => Show(_level);
        var levels = CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>().Select(static level => level.Name!).ToArray();
        // Buttons are 111 apart, so ten of them reach from -500 to 499. The label is cut to five
        // letters, but the click passes the full name.
        foreach (var (index, level) in levels.Index())
            AddButton(-500 + index * 111, 345, 100, level.Length > 5 ? level[..5] : level, "#8FD15F", () => Show(level));
        // An argument counts if it equals the name of a level exactly. Without one, the first
        // level is shown, so there must be at least one.
        Show(Application.CommandLine.FirstOrDefault(levels.Contains) ?? levels[0]);
    }

    private void Show(string level)
    {
        _level = level;
        _culture.Text = LocalisationManager.TeachingCulture == TeachingCulture.EnglishUk ? "British" : "American";
        // The old captions disappear with the old page, so SwitchCaptions must no longer reach
        // them.
        _captions.Clear();
        var previousPage = _page;
        var page = new EmptyScope();
        _page = page;
        var words = CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>().First(known => known.Name == level).AllCurriculumWords;
        var columns = ColumnsFor(words.Count);
        var cellSize = GridWidth / columns;
        foreach (var (index, word) in words.Index())
        {
            // Columns are centred around 0: with 7 columns and cells of 160, x runs from -480 to
            // 480. Rows go down from GridTop, with the first centred at 305 - 80 = 225.
            var x = (index % columns - (columns - 1) / 2f) * cellSize;
            var y = GridTop - (index / columns + 0.5f) * cellSize;
            AddCard(word!, page, x, y, cellSize / CardSize);
        }

        // The spelling row starts with the first word, so a level needs at least one.
        _spelling.Show(words[0]!, page);
        // Comes last, when the new cards exist and the spelling row already uses the new page.
        previousPage?.Delete();
    }

    /// <summary>The smallest number of columns with which all cards fit into the height of the grid.</summary>
    private static int ColumnsFor(int cards)
    {
        var columns = MinColumns;
        // Compares the number of rows times the cell size with the height. For 30 cards, 7 columns
        // need 5 × 160 = 800 and 8 need 4 × 140 = 560, both too high; 9 need 4 × 124.4 = 498,
        // which fits.
        while (MathF.Ceiling((float)cards / columns) * GridWidth / columns > GridHeight)
            columns++;
        return columns;
    }

    private void AddCard(CurriculumWord word, Scope page, float x, float y, float scale)
    {
        var card = Stage.AddImage(word.Name!, x, y, 148, 155, InterfaceStage.Plate("#FFFFFF", 20));
        card.Kind = UiImageKind.Sliced;
        card.Transform.LocalScale = new Vector3(scale);
        page.AddSceneObject(card.SceneObject);
        var caption = Stage.AddText(word.Text!, 0, -54, 146, 34, 22, card.Transform);
        // Takes over the current setting, so it stays the same from level to level.
        caption.Enabled = _showsCaptions;
        _captions.Add(caption);
        // The picture and the tap are added when the assets arrive. Until then the card shows its
        // plate and perhaps its caption, and does not react.
        CurriculumAssetMap.LoadAssets<CurriculumWordAssetMapping, WordAssets>(word, page).Arrived += assets =>
        {
            Stage.Add<UiPicture>("Picture", 0, 14, 104, 104, card.Transform).Texture = assets.Value.Texture;
            card.SceneObject.Add<UiButton>().Clicked += () =>
            {
                _spelling.Show(word, page);
                FMODEvent.PlayOneShotWithAudioClip(page, assets.Value.AudioClip!);
            };
        };
    }

    private void SwitchCaptions()
    {
        _showsCaptions = !_showsCaptions;
        foreach (var caption in _captions)
            caption.Enabled = _showsCaptions;
    }

    private static void SwitchCulture()
    {
        // Does not call Show itself. The refresh loads the other content, and the event that Load
        // subscribed to then rebuilds the page and the label of the button.
        var other = LocalisationManager.TeachingCulture == TeachingCulture.EnglishUk ? TeachingCulture.EnglishUs : TeachingCulture.EnglishUk;
        LocalisationManager.SetTeachingCulture(other, refresh: true, setByUser: false, setDevicePrefs: false);
    }
}
