/*
 * Edits spreads through the editor's assets object, saves them, and compares the text of the book
 * file on disk. Each test works on its own copy of the book in a temporary folder, so the
 * project's book stays untouched. The tests cover edits of several spreads, a file that changes
 * between loading and saving, and a spread that can't be loaded.
 */
using System;
using System.IO;
using System.Numerics;
using Client.Activities.Storybook2;
using Client.Activities.Storybook2.Tools;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Books;
using Xunit;
using Path = System.IO.Path;

namespace Tests.Books;

/// <summary>Tests how the book editor saves, with a copy of the first book.</summary>
public sealed class BookEditorAssetsTests : HostTestBase
{
    private readonly string _folder;
    private readonly string _file;
    private readonly BookEditorAssets _assets;

    public BookEditorAssetsTests() : base(new EngineOptions { Packs = [ProjectFolder.ContentPack] })
    {
        // This is static state, so it is set anew for each test, before any spread path is made.
        StorybookEditorScript.TeachingCultureString = "en-UK";
        _folder = Own(new TemporaryFolder()).Path;
        _file = Path.Combine(_folder, "books/levels/A1.book");
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        File.Copy(ProjectFolder.PathOf("content/books/levels/A1.book"), _file);
        _assets = new BookEditorAssets(_folder);
    }

    [Fact]
    public void BookEditorSavesTheEditsOfAllSpreads()
    {
        AddRegion(spread: 1, "first");
        AddRegion(spread: 2, "second");
        // Only spread 2 is passed, yet the edit of spread 1 must be written as well.
        _assets.Save(PathOf(2), Load(2));
        Assert.Null(_assets.SaveFault);
        var text = File.ReadAllText(_file);
        // Anchors are fractions of the page area, while the book has percentages: 0.1 and 0.2
        // become 10 and 20.
        Assert.Contains("region   first 10 10 20 20", text);
        Assert.Contains("region   second 10 10 20 20", text);
    }

    [Fact]
    public void BookEditorKeepsAFileThatWasChangedOutsideItAndReportsIt()
    {
        // This loads the spread, so the line appended next is one that the editor hasn't seen.
        AddRegion(spread: 1, "first");
        File.AppendAllText(_file, "# changed outside\n");
        var changed = File.ReadAllText(_file);
        _assets.Save(PathOf(1), Load(1));
        Assert.Contains("A1.book", _assets.SaveFault);
        Assert.Equal(_assets.SaveFault, Assert.Single(TakeErrors()));
        Assert.Equal(changed, File.ReadAllText(_file));
    }

    [Fact]
    public void BookEditorLeavesASpreadThatCouldNotBeLoadedAsItIs()
    {
        // Without this line the book no longer fits what spread 1 needs, so loading that spread
        // throws, while spread 2 still loads and saves.
        File.WriteAllText(_file, File.ReadAllText(_file).Replace("  region   apple\n", ""));
        AddRegion(spread: 2, "second");
        Assert.Throws<InvalidOperationException>(() => Load(1));
        _assets.Save();
        var text = File.ReadAllText(_file);
        Assert.Contains("region   second", text);
        Assert.DoesNotContain("region   apple", text);
    }

    private static string PathOf(int spread) =>
        StorybookEditorScript.GetSpreadPath(StorybookEditorScript.GetBookPath(series: 1, book: 1), spread) + "SpreadData.asset";

    private SpreadData Load(int spread) => _assets.Load<SpreadData>(PathOf(spread))!;

    /// <summary>
    /// Changes the loaded object without saving it. The tests rely on _assets returning the same
    /// object when the spread is loaded again.
    /// </summary>
    private void AddRegion(int spread, string name) =>
        Load(spread).Interactables.Add(new Storybook2InteractableData { Name = name, AnchorMin = new Vector2(0.1f), AnchorMax = new Vector2(0.2f) });
}
