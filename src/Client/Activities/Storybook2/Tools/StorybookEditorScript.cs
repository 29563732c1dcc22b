using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Storybook2.Tools;

/// <summary>The authoring tool of level books: shows one spread, whose speech bubbles and regions can be moved, added and deleted.</summary>
/// <remarks>
/// It belongs on an instance of the reading interface, and loads the English texts for it. Without <see cref="Assets"/> it shows and saves nothing.
/// </remarks>
public sealed class StorybookEditorScript : ScriptComponent
{
    /// <summary>Not used at present.</summary>
    public const string Title = "Storybook";

    private const string BooksFolder = @"Assets\Resources\Activities\Storybook2\Books\";
    private const string BookFolderFormat = @"Series{0}\Book{1}\";
    private const string SpreadFolderFormat = @"{0}Spread{1}\";
    private const string SpreadDataFile = "SpreadData.asset";
    private const string TemplateFolder = "Activities/Storybook2/Physicals/";
    private const string FitterPath = "RenderTextureCanvas/Fitter";
    private const string TextsPath = FitterPath + "/BottomContainer/HorizontalFitter/";

    private ObjectTemplate? _speechBubbleTemplate;
    private ObjectTemplate? _interactableTemplate;
    private SpreadData? _spreadData;

    public static string TeachingCultureString { get; set; } = "";

    /// <summary>The store from which books are loaded and to which they are saved; null in the program itself.</summary>
    public IStorybookEditorAssets? Assets { get; set; }

    /// <summary>The objects of the current spread's speech bubbles, in the order of their records.</summary>
    public List<SceneObject> SpeechBubbles { get; } = [];

    /// <summary>The objects of the current spread's regions, in the order of their records.</summary>
    public List<SceneObject> Interactables { get; } = [];

    public int TotalNumOfSeries { get; set; }

    public int TotalBooksInCurrentSeries { get; set; }

    public int TotalSpreadsInCurrentBook { get; set; }

    public PageData? LeftPage { get; private set; }

    public PageData? RightPage { get; private set; }

    public int CurrentSeries { get; private set; }

    public int CurrentBook { get; private set; } = 1;

    public int CurrentSpread { get; private set; } = 1;

    /// <summary>The speech bubbles and regions of the current spread.</summary>
    public SpreadData? SpreadData => _spreadData;

    /// <summary>The selected page of the toolbar.</summary>
    public int ToolbarMode { get; set; }

    private string SpreadPath => GetSpreadPath(GetBookPath(CurrentSeries, CurrentBook), CurrentSpread);

    /// <summary>Makes each line of a page a link, as the reader does.</summary>
    public static string GetPageTextWithLink(PageData pageData, string linkText) => Storybook2UI.TextWithLinks(pageData.Text, linkText);

    public static string GetBookPath(int series, int book) => $@"{BooksFolder}{TeachingCultureString}\{string.Format(BookFolderFormat, series, book)}";

    public static string GetSpreadPath(string bookPath, int spread) => string.Format(SpreadFolderFormat, bookPath, spread);

    public void LoadBooks(string teachingCultureString)
    {
        Log.Debug("LoadBooks: " + teachingCultureString);
        TeachingCultureString = teachingCultureString;
        Navigate(0);
    }

    /// <summary>Moves forwards or backwards by a number of spreads.</summary>
    public void Navigate(int direction)
    {
        CurrentSpread = Math.Clamp(CurrentSpread + direction, 1, Math.Max(1, TotalSpreadsInCurrentBook));
        Log.Debug("total number of series:" + TotalNumOfSeries);
        Log.Debug("total books in series: " + TotalBooksInCurrentSeries);
        Log.Debug("Total spreads in book: " + TotalSpreadsInCurrentBook);
        CurrentBook = Math.Clamp(CurrentBook, 0, TotalBooksInCurrentSeries);
        SetPage(CurrentSeries, CurrentBook, CurrentSpread);
    }

    /// <summary>Chooses a series and its first book; <see cref="Navigate"/> shows it.</summary>
    public void SetSeries(int seriesNumber)
    {
        CurrentSeries = seriesNumber;
        SetBook(1);
    }

    /// <summary>Chooses a book and its first spread; <see cref="Navigate"/> shows it.</summary>
    public void SetBook(int bookNumber)
    {
        CurrentBook = bookNumber;
        CurrentSpread = 1;
    }

    public void SetPage(int series, int book, int spreadNumber)
    {
        Log.Debug($"Set Page, series: {series} book: {book} spread: {spreadNumber}");
        DestroyAll(SpeechBubbles);
        DestroyAll(Interactables);
        if (Assets == null)
            return;
        var spread = LoadBookData(series, book, spreadNumber);
        SceneObject.Require(FitterPath + "/Spread").Get<UiImage>()!.Sprite = spread.Bg;
        ShowText("LeftContainer/TextLeft", LeftPage, "LeftLink");
        ShowText("RightContainer/TextRight", RightPage, "RightLink");
        _spreadData?.SpeechBubbles.ForEach(ShowSpeechBubble);
        _spreadData?.Interactables.ForEach(ShowInteractable);
    }

    /// <summary>Loads the pages, the picture and the overlays of a spread.</summary>
    public Storybook2Data LoadBookData(int series, int book, int spreadNumber)
    {
        // If the new spread cannot be loaded, the overlays of the former one must not be saved in its place.
        _spreadData = null;
        var folder = GetSpreadPath(GetBookPath(series, book), spreadNumber);
        LeftPage = LoadPage(folder, nameof(LeftPage));
        RightPage = LoadPage(folder, nameof(RightPage));
        _spreadData = Assets?.Load<SpreadData>(folder + SpreadDataFile);
        return new Storybook2Data(Assets?.Load<Sprite>(folder + "spread.png"), LeftPage ?? new PageData(), RightPage ?? new PageData())
        {
            SpreadIndex = spreadNumber - 1,
            SpreadData = _spreadData,
        };
    }

    public void AddNewSpeechBubble() => Change(static data => data.SpeechBubbles.Add(new Storybook2SpeechBubbleData()));

    public void AddNewInteractable() => Change(static data => data.Interactables.Add(new Storybook2InteractableData()));

    public void DeleteSpeechBubble(int index) => Change(data => data.SpeechBubbles.RemoveAt(index));

    public void DeleteInteractable(int index) => Change(data => data.Interactables.RemoveAt(index));

    /// <summary>Copies the texts and positions of the speech bubbles into their records.</summary>
    public void SaveSpeechBubbles()
    {
        for (var i = 0; i < SpeechBubbles.Count; i++)
        {
            var data = _spreadData!.SpeechBubbles[i];
            data.Text = SpeechBubbles[i].Require("Text").Get<UiText>()!.Text;
            (data.Rect, data.AnchorMin, data.AnchorMax) = PlaceOf(SpeechBubbles[i]);
        }
    }

    /// <summary>Copies the positions of the regions into their records.</summary>
    public void SaveInteractables()
    {
        for (var i = 0; i < Interactables.Count; i++)
        {
            var data = _spreadData!.Interactables[i];
            (data.Rect, data.AnchorMin, data.AnchorMax) = PlaceOf(Interactables[i]);
        }
    }

    /// <summary>Copies all changes into the records; <see cref="SetDirtyAndSaveAssets"/> writes these to the book.</summary>
    public void SaveAll()
    {
        SaveSpeechBubbles();
        SaveInteractables();
    }

    /// <summary>Gives the current spread an empty overlay record, and saves it, so that reloading the spread finds it.</summary>
    public void CreateSpreadData()
    {
        _spreadData = new SpreadData();
        SetDirtyAndSaveAssets();
    }

    /// <summary>Writes the current spread's speech bubbles and regions to the source of the book.</summary>
    public void SetDirtyAndSaveAssets()
    {
        if (_spreadData != null)
            Assets?.Save(SpreadPath + SpreadDataFile, _spreadData);
    }

    /// <summary>Not used at present.</summary>
    public void CloseEditor() => Transform.Parent?.SceneObject.Destroy();

    protected override void SwitchedOn() => _ = new Coroutine(static () => LocalisationManager.EngineLoad(Language.English));

    protected override void Wake()
    {
        _speechBubbleTemplate = ContentPack.Load<ObjectTemplate>(TemplateFolder + nameof(Storybook2SpeechBubble));
        _interactableTemplate = ContentPack.Load<ObjectTemplate>(TemplateFolder + nameof(Storybook2InvisibleButton));
    }

    private static void DestroyAll(List<SceneObject> sceneObjects)
    {
        sceneObjects.ForEach(static sceneObject => sceneObject.Destroy());
        sceneObjects.Clear();
    }

    private static (Rect Rect, Vector2 AnchorMin, Vector2 AnchorMax) PlaceOf(SceneObject sceneObject)
    {
        var rect = sceneObject.Get<UiRect>()!;
        rect.AnchorsToCorners();
        var position = sceneObject.Transform.LocalPosition;
        return (new Rect(position.X, position.Y, rect.Size.X, rect.Size.Y), rect.AnchorMin, rect.AnchorMax);
    }

    private PageData? LoadPage(string folder, string name)
    {
        var path = $"{folder}{name}.asset";
        var page = Assets?.Load<PageData>(path);
        if (page == null)
            Log.Error($"Couldn't load {name} data:{path}");
        return page;
    }

    private void ShowText(string path, PageData? page, string linkText) =>
        SceneObject.Require(TextsPath + path).Get<RichText>()!.Text = page == null ? "" : GetPageTextWithLink(page, linkText);

    private void ShowSpeechBubble(Storybook2SpeechBubbleData data)
    {
        var bubble = Show(_speechBubbleTemplate!, data.Rect, data.AnchorMin, data.AnchorMax);
        bubble.Add<SpeechBubbleEditorHelper>().StorybookEditor = this;
        var text = bubble.Require("Text");
        text.Get<UiText>()!.Text = data.Text;
        var picture = bubble.Require("Image");
        Storybook2Overlay.SetBubbleDirection(picture.Transform, picture.Require("TextAnchor").Transform, text.Transform, data.Direction);
        SpeechBubbles.Add(bubble);
    }

    private void ShowInteractable(Storybook2InteractableData data)
    {
        var region = Show(_interactableTemplate!, data.Rect, data.AnchorMin, data.AnchorMax);
        region.Add<StorybookInteractableHelper>().StorybookEditor = this;
        Interactables.Add(region);
    }

    private SceneObject Show(ObjectTemplate template, Rect area, Vector2 anchorMin, Vector2 anchorMax)
    {
        var sceneObject = template.Instantiate(parent: SceneObject.Require(FitterPath).Transform);
        Storybook2Overlay.Place(sceneObject.Get<UiRect>()!, area.Size, anchorMin, anchorMax);
        return sceneObject;
    }

    /// <summary>Changes the records, and rebuilds the spread so that every record has its object.</summary>
    private void Change(Action<SpreadData> change)
    {
        SaveAll();
        if (_spreadData == null)
            CreateSpreadData();
        change(_spreadData!);
        Navigate(0);
    }
}
