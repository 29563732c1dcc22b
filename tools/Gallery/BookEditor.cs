using System;
using System.Collections;
using System.Linq;
using Client.Activities.Storybook2;
using Client.Activities.Storybook2.Tools;
using GameEngine;
using Velmont.Curriculum.Data;
using WrenfoldTools.Books;

namespace Gallery;

/// <summary>The editor of level books, in which speech bubbles and regions are dragged into place and saved to the book's text file.</summary>
public sealed class BookEditor : LocalisedScene
{
    /// <summary>The parts of the reader that an author does not need.</summary>
    private static readonly string[] HiddenParts =
    [
        "ButtonsLayoutGroup",
        "RenderTextureCanvas/Fitter/TopContainer",
        "RenderTextureCanvas/Fitter/AutoPlayButton",
        "RenderTextureCanvas/Fitter/TitlePage",
    ];

    protected override IEnumerator Show()
    {
        var reader = ContentPack.Load<ObjectTemplate>("Activities/Storybook2/Physicals/Storybook2UI")!.Instantiate(parent: Stage.Canvas.Transform);
        foreach (var part in HiddenParts)
            reader.Require(part).Active = false;

        var editor = reader.Add<StorybookEditorScript>();
        var assets = new BookEditorAssets("content");
        editor.Assets = assets;
        var levels = Enum.GetValues<WrenfoldStorybookSubLevel>().Where(static level => DataOf(level) != null).ToList();
        new SceneObject("toolbar").Add<BookEditorToolbar>().Open(editor, assets, levels);
        yield break;
    }

    internal static BookData? DataOf(WrenfoldStorybookSubLevel level) =>
        ContentPack.Load<BookData>(Storybook2Data.RootDir + StorybookSubLevelHelper.FolderOf(level) + nameof(BookData));
}
